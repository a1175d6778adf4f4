import { loadAsync } from 'expo-font'

export interface Fonts {
  /** Loads font files, each under its font family name. */
  load(files: Readonly<Record<string, number>>): Promise<void>
}

export const fonts: Fonts = { load: (files) => loadAsync({ ...files }) }
