import { StackActions } from '@react-navigation/core'
import type { ParamsOfRoute } from '#/core/navigation/params'
import type { RouteName } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'

/** Opens the page of what a form has made in place of the form: back leads to the list. */
export function replaceForm<R extends RouteName>(
  { navigation, route }: Pick<ScreenProps, 'navigation' | 'route'>,
  name: R,
  params: ParamsOfRoute<R>,
) {
  navigation.dispatch({
    ...StackActions.replace(name, params as object),
    source: route.key,
    target: navigation.getState().key,
  })
}
