import { Appearance as SystemAppearance } from 'react-native'

export type ColorScheme = 'light' | 'dark'

/** The look that the user chose for the whole device. */
export interface Appearance {
  scheme(): ColorScheme
  watch(listener: (scheme: ColorScheme) => void): () => void
}

const plain = (scheme: string | null | undefined): ColorScheme =>
  scheme === 'dark' ? 'dark' : 'light'

export const appearance: Appearance = {
  scheme: () => plain(SystemAppearance.getColorScheme()),
  watch(listener) {
    const subscription = SystemAppearance.addChangeListener(({ colorScheme }) =>
      listener(plain(colorScheme)),
    )
    return () => subscription.remove()
  },
}
