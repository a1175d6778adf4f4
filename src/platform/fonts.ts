import { loadAsync } from 'expo-font'

export interface Fonts {
  /** Loads font files, each under the family name that texts ask for it by. */
  load(files: Readonly<Record<string, number>>): Promise<void>
}

export const fonts: Fonts = { load: (files) => loadAsync({ ...files }) }
