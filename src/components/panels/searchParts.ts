import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { TrayCloseButton } from '#/components/panels/trayParts'
import { LightPalette } from '#/design/palettes'
import { Accessibility, Spacing } from '#/design/tokens'

/** The page that searches and shows what there is: its search box, and tabs beneath. */
export const HomePageContainer = styled(View, { flex: 1 })

/** The search box beside the button that opens the filters. */
export const SearchContainer = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  paddingLeft: Spacing.m,
})

export const SearchInputContainer = styled(View, { flex: 1 })

export const TabContainer = styled(View, {
  flex: 1,
  backgroundColor: LightPalette.background.level1,
})

/** As high as the close button in its corner. */
export const FilterTrayHeader = styled(View, {
  width: '100%',
  minHeight: Accessibility.minHeight,
  alignItems: 'center',
  justifyContent: 'center',
})

export const FilterTrayHeaderText = styled(Text, { textAlign: 'center' })

export const FilterTrayCloseButton = TrayCloseButton
