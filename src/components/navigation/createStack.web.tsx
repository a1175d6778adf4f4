import {
  createNavigatorFactory,
  NavigationProvider,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/core'
import { type ReactNode, useLayoutEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Stack } from '#/components/navigation/createStack'
import type { ScreenOptions } from '#/core/navigation/screen'
import { accessibilityElementsHidden } from '#/core/utils/accessibility'

type Props = { initialRouteName?: string; screenOptions?: ScreenOptions; children: ReactNode }

const showsThrough = ({ presentation, isOpening }: ScreenOptions = {}) =>
  presentation === 'transparentModal' || isOpening

/** Pages in a browser change at once, which takes a fraction of what moving cards need. */
function StackNavigator(props: Props) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props)
  const { routes, index } = state
  const lowestInView = routes.findLastIndex(({ key }) => !showsThrough(descriptors[key]?.options))
  const keepCard = useFocusOf(routes[index]?.key)

  return (
    <NavigationContent>
      <View style={styles.content}>
        {routes.map((route, place) => {
          const { options = {}, render, navigation } = descriptors[route.key] ?? {}
          return (
            <View
              key={route.key}
              ref={(card) => keepCard(route.key, card)}
              tabIndex={-1}
              {...accessibilityElementsHidden(place !== index)}
              style={[
                StyleSheet.absoluteFill,
                styles.card,
                !options.isOpening && options.cardStyle,
                place < lowestInView && styles.away,
              ]}
            >
              {options.headerShown === false || !navigation ? null : (
                <NavigationProvider route={route} navigation={navigation}>
                  <View pointerEvents="box-none" style={options.headerTransparent && styles.over}>
                    {options.header?.({ options, route })}
                  </View>
                </NavigationProvider>
              )}
              <View style={styles.content}>{render?.()}</View>
            </View>
          )
        })}
      </View>
    </NavigationContent>
  )
}

/**
 * Moves the focus into the card that opens, and restores it when the user goes back.
 */
function useFocusOf(shown: string | undefined) {
  const cards = useRef(new Map<string, HTMLElement>())
  const left = useRef(new Map<string, Element | null>())
  const isFirst = useRef(true)

  useLayoutEffect(() => {
    if (!shown) return
    const card = cards.current.get(shown)
    const last = left.current.get(shown)
    const isStart = isFirst.current && isAtRest(document.activeElement)
    if (!isStart && card && !card.contains(document.activeElement)) {
      const target = last instanceof HTMLElement && card.contains(last) ? last : card
      target.focus({ preventScroll: true })
    }
    isFirst.current = false
    // Elements of closed cards would keep their whole pages in memory.
    for (const key of left.current.keys()) if (!cards.current.has(key)) left.current.delete(key)
    return () => void left.current.set(shown, document.activeElement)
  }, [shown])

  return (key: string, card: unknown) => {
    // In a browser a view is its element.
    if (card) cards.current.set(key, card as HTMLElement)
    else cards.current.delete(key)
  }
}

/** Nothing has the focus yet, or the tab that was pressed to open this screen. */
const isAtRest = (focused: Element | null) =>
  !focused || focused === document.body || focused.closest('[role=tablist]') !== null

const styles = StyleSheet.create({
  card: { outlineWidth: 0 },
  away: { display: 'none' },
  content: { flex: 1 },
  over: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
})

export const createStack = createNavigatorFactory(StackNavigator) as unknown as () => Stack
