import type { NavigationProp, NavigationState, ParamListBase } from '@react-navigation/core'
import type { ReactNode } from 'react'
import type { ParamsOfRoute } from '#/core/navigation/params'
import type { RouteName } from '#/core/navigation/routes'
import type { Palette } from '#/design/palettes'

/** Header and transition options of a screen: its `navigationOptions`, or later `setOptions`. */
export interface ScreenOptions {
  /** The palette of the screen below its header, dark by default. Modals set their own. */
  palette?: Palette
  /** For a screen whose top is light: the status bar's time and icons become dark. */
  darkStatusBarContent?: boolean
  /** A text behind " | " gets a line of its own. Without a title there is the route's name. */
  title?: string
  headerShown?: boolean
  /** Draws the header. Stacks bring one. */
  header?: (props: { options: ScreenOptions; route: { name: string } }) => ReactNode
  /** The header belongs to its screen and moves with it. */
  headerMode?: 'screen'
  /** The header lies over the content, without a ground or a title of its own. */
  headerTransparent?: boolean
  headerPalette?: Palette
  /** In place of the back button. */
  headerLeft?: () => ReactNode
  headerRight?: () => ReactNode
  /** Whether a swipe from the edge leads back. */
  gestureEnabled?: boolean
  /** A modal lets the screen beneath show through. */
  presentation?: 'card' | 'transparentModal'
  /** The screen opens at once instead of sliding in. Browsers open all screens so. */
  animation?: 'none'
  cardStyle?: { backgroundColor: string }
  /** The screen is still loading: browsers keep the previous one visible. */
  isOpening?: boolean
}

export type ScreenNavigation = NavigationProp<
  ParamListBase,
  string,
  undefined,
  NavigationState,
  ScreenOptions
>

/** The props of a screen's component. */
export interface ScreenProps<R extends RouteName = RouteName> {
  route: { key: string; name: R; params: ParamsOfRoute<R> }
  navigation: ScreenNavigation
}

type OptionsOf<Props> = ScreenOptions | ((props: Props) => ScreenOptions)

/** A screen's component, which brings its own header along. */
export type Screen<R extends RouteName = RouteName> = ((props: ScreenProps<R>) => ReactNode) & {
  navigationOptions?: OptionsOf<ScreenProps<R>>
  /** Names what the screen shows. A push brings a copy that shows the same to the front. */
  getId?: (props: Pick<ScreenProps<R>['route'], 'params'>) => string
}

/** A screen of any route, for code that only passes screens on. */
export type AnyScreen = ((props: never) => ReactNode) & {
  navigationOptions?: OptionsOf<never>
  getId?: (props: never) => string
}
