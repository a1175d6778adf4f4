import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type NavigationProp,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/core'
import type { ComponentType, ReactNode } from 'react'
import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AuthHeader } from '#/auth/navigator/AuthHeader'
import { Backdrop } from '#/auth/navigator/Backdrop'
import { Cards } from '#/auth/navigator/Cards'
import { ContentHeightContext } from '#/auth/navigator/contentHeight'
import { DarkPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'

type State = StackNavigationState<ParamListBase>
type Props = DefaultNavigatorOptions<
  ParamListBase,
  undefined,
  State,
  object,
  EventMapBase,
  NavigationProp<ParamListBase>
>

/** Draws every screen over one moving background, with the product's name above its content. */
function AuthNavigator(props: Props) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder<
    State,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    object,
    EventMapBase
  >(StackRouter, props)
  const [heights, setHeights] = useState<Record<string, number>>({})
  const { height } = useWindowDimensions()
  const { top } = useSafeAreaInsets()
  const measured = heights[state.routes[state.index]?.name ?? '']
  // The title keeps its position until the next screen's height has been measured.
  const [shown, setShown] = useState(0)
  if (measured !== undefined && measured !== shown) setShown(measured)

  return (
    <NavigationContent>
      <ThemeProvider palette={DarkPalette}>
        <ContentHeightContext
          value={(route, measured) => setHeights((known) => ({ ...known, [route]: measured }))}
        >
          <View style={styles.page}>
            <Backdrop />
            <AuthHeader space={height - top - shown} />
            <Cards
              cards={state.routes.map(({ key }) => ({ key, content: descriptors[key]?.render() }))}
            />
          </View>
        </ContentHeightContext>
      </ThemeProvider>
    </NavigationContent>
  )
}

interface AuthStack {
  Navigator: ComponentType<{ initialRouteName: string; children: ReactNode }>
  Screen: ComponentType<{ name: string; component: ComponentType }>
}

export const createAuthStack = createNavigatorFactory(AuthNavigator) as unknown as () => AuthStack

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: DarkPalette.background.level0 },
})
