import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { whenIdle } from '#/core/utils/whenIdle'
import { Garrowan } from '#/design/icons/Garrowan'
import { Halvane } from '#/design/icons/Halvane'
import { ValdrenLogoWithText } from '#/design/icons/ValdrenLogoWithText'
import { ValdrenReserve } from '#/design/icons/ValdrenReserve'
import { animation, MovingView } from '#/platform/motion'

/**
 * The first logo comes again at the end, so that starting over shows no jump. Functions, so that phones
 * run an icon's module only when it is drawn.
 */
const LOGOS: [key: string, draw: () => ReactNode][] = [
  ['first', () => <ValdrenLogoWithText size={80} />],
  ['guard', () => <Garrowan size={50} width="100%" />],
  ['reserve', () => <ValdrenReserve size={50} width="100%" />],
  ['sister', () => <Halvane size={80} width="100%" />],
  ['again', () => <ValdrenLogoWithText size={80} />],
]

const REST = 3000
const SLIDE = 1000
const CYCLE = (LOGOS.length - 1) * (REST + SLIDE)

/** The logos of the service and its sisters, which slide by one after the other. */
export function ZiravUdediRozuveze() {
  // The app opens on this page with one logo: the others are out of view until they slide in.
  const [isComplete, setIsComplete] = useState(false)
  useEffect(() => whenIdle(() => setIsComplete(true)), [])
  const logos = isComplete ? LOGOS : LOGOS.slice(0, 1)
  return (
    <View accessible accessibilityRole="image" accessibilityLabel="Valdren" style={styles.window}>
      <MovingView style={[styles.row, isComplete && styles.sliding]}>
        {logos.map(([key, draw]) => (
          <View key={key} style={styles.item}>
            {draw()}
          </View>
        ))}
      </MovingView>
    </View>
  )
}

/** Each logo rests for a while, then the next one takes its place. */
const keyframes = Object.fromEntries(
  LOGOS.flatMap((_, index) => {
    const place = { transform: [{ translateX: `${-100 * index}%` }] }
    const arrival = index * (REST + SLIDE)
    return [arrival, arrival + REST]
      .filter((time) => time <= CYCLE)
      .map((time) => [`${(100 * time) / CYCLE}%`, place] as const)
  }),
)

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
  },
  sliding: animation(keyframes, {
    duration: CYCLE,
    curve: [0.645, 0.045, 0.355, 1],
    repeat: 'again',
  }),
  item: { width: '100%', alignItems: 'center' },
})
