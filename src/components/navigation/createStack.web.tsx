import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { covered } from '#/components/navigation/covered'
import type { Stack } from '#/components/navigation/createStack'
import type { ScreenOptions } from '#/core/navigation/screen'

type Props = { initialRouteName?: string; screenOptions?: ScreenOptions; children: ReactNode }

const showsThrough = ({ presentation, isOpening }: ScreenOptions = {}) =>
  presentation === 'transparentModal' || isOpening

/** Pages in a browser change at once, which takes a fraction of what moving cards need. */
function StackNavigator(props: Props) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props)
  const { routes, index } = state
  const lowestInView = routes.findLastIndex(({ key }) => !showsThrough(descriptors[key]?.options))

  return (
    <NavigationContent>
      <View style={styles.content}>
        {routes.map((route, place) => {
          const { options = {}, render } = descriptors[route.key] ?? {}
          return (
            <View
              key={route.key}
              {...covered(place !== index)}
              style={[
                StyleSheet.absoluteFill,
                !options.isOpening && options.cardStyle,
                place < lowestInView && styles.away,
              ]}
            >
              {options.headerShown === false ? null : options.header?.({ options, route })}
              <View style={styles.content}>{render?.()}</View>
            </View>
          )
        })}
      </View>
    </NavigationContent>
  )
}

const styles = StyleSheet.create({ away: { display: 'none' }, content: { flex: 1 } })

export const createStack = createNavigatorFactory(StackNavigator) as unknown as () => Stack
