import {
  NavigationContext,
  type NavigationProp,
  type NavigationState,
  useIsFocused,
  useNavigation,
  useNavigationState,
  useRoute,
} from '@react-navigation/core'
import { type ComponentType, useContext } from 'react'
import { withProps } from '#/core/utils/withProps'

// For callers outside this repository. New code uses the hooks directly.

/** Injects the route of the screen around the component. */
export const withRoute = withProps(() => ({ route: useRoute() }))

/** Gives a component the navigator around it, which must be there. */
export const withNavigation = withProps(() => ({
  navigation: useNavigation<NavigationProp<Record<string, object | undefined>>>(),
}))

/** The same for components that can also be outside all navigators. */
export const withNavigationContext = withProps(() => ({
  navigation: useContext(NavigationContext),
}))

/** Adds the prop `isFocused`: whether the screen around the component is focused. */
export const withNavigationFocus = withProps(() => ({ isFocused: useIsFocused() }))

/** Injects what `selector` returns for the state of the surrounding navigator. */
export const withNavigationState = <Props extends object, Selected extends object>(
  Component: ComponentType<Props>,
  selector: (state: NavigationState) => Selected,
) => withProps(() => useNavigationState(selector))(Component)
