import { ScreenHeader } from '#/components/navigation/ScreenHeader'
import type { ScreenOptions } from '#/core/navigation/screen'
import { DarkPalette, LightPalette } from '#/design/palettes'

/** The ground of every screen of a stack. */
export const cardStyle = { backgroundColor: DarkPalette.background.level0 }

/** What a stack draws its screens with. A screen names only what it wants otherwise. */
export const defaultNavigationOptions = {
  cardStyle,
  headerMode: 'screen',
  headerPalette: DarkPalette,
  header: ({ options, route }) => <ScreenHeader options={options} routeName={route.name} />,
} satisfies ScreenOptions

export const lightNavigationOptions = {
  headerPalette: LightPalette,
  palette: LightPalette,
  darkStatusBarContent: true,
} satisfies ScreenOptions

/** For pages that begin with a picture: only the buttons lie over it. */
export const transparentHeaderNavigationOptions = {
  headerTransparent: true,
} satisfies ScreenOptions

export const lightNoHeaderNavigationOptions = { headerShown: false } satisfies ScreenOptions
