import { StyleSheet, View } from 'react-native'
import { Garrowan } from '#/design/icons/Garrowan'
import { Halvane } from '#/design/icons/Halvane'
import { ValdrenLogoWithText } from '#/design/icons/ValdrenLogoWithText'
import { ValdrenReserve } from '#/design/icons/ValdrenReserve'
import { animation, MovingView } from '#/platform/motion'

/** The first logo comes again at the end, so that starting over shows no jump. */
const LOGOS = [
  <ValdrenLogoWithText key="first" size={80} />,
  <Garrowan key="guard" size={50} width="100%" />,
  <ValdrenReserve key="reserve" size={50} width="100%" />,
  <Halvane key="sister" size={80} width="100%" />,
  <ValdrenLogoWithText key="again" size={80} />,
]

const REST = 3000
const SLIDE = 1000
const CYCLE = (LOGOS.length - 1) * (REST + SLIDE)

/** The logos of the service and its sisters, which slide by one after the other. */
export function ZiravUdediRozuveze() {
  return (
    <View accessible accessibilityRole="image" accessibilityLabel="Valdren" style={styles.window}>
      <MovingView style={styles.row}>
        {LOGOS.map((logo) => (
          <View key={logo.key} style={styles.item}>
            {logo}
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
    ...animation(keyframes, {
      duration: CYCLE,
      curve: [0.645, 0.045, 0.355, 1],
      repeat: 'again',
    }),
  },
  item: { width: '100%', alignItems: 'center' },
})
