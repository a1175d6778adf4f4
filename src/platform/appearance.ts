import { Appearance as SystemAppearance } from 'react-native'

type ColorScheme = 'light' | 'dark'

/** The look that the user chose for the whole device. */
interface Appearance {
  scheme(): ColorScheme
  watch(listener: (scheme: ColorScheme) => void): () => void
}

const toColorScheme = (scheme: string | null | undefined): ColorScheme =>
  scheme === 'dark' ? 'dark' : 'light'

export const appearance: Appearance = {
  scheme: () => toColorScheme(SystemAppearance.getColorScheme()),
  watch(listener) {
    const subscription = SystemAppearance.addChangeListener(({ colorScheme }) =>
      listener(toColorScheme(colorScheme)),
    )
    return () => subscription.remove()
  },
}
