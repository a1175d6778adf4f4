import { OpenSans_400Regular } from '@expo-google-fonts/open-sans/400Regular'
import { OpenSans_700Bold } from '@expo-google-fonts/open-sans/700Bold'
import { SairaSemiCondensed_400Regular } from '@expo-google-fonts/saira-semi-condensed/400Regular'
import { SairaSemiCondensed_700Bold } from '@expo-google-fonts/saira-semi-condensed/700Bold'
import { FontFamilies } from '#/design/tokens'

/** The font file of each family name, to be loaded before the first screen. */
export const fonts = {
  [FontFamilies.openSansRegular]: OpenSans_400Regular,
  [FontFamilies.openSansBold]: OpenSans_700Bold,
  [FontFamilies.stratum2Bold]: SairaSemiCondensed_700Bold,
  [FontFamilies.stratum2Regular]: SairaSemiCondensed_400Regular,
}
