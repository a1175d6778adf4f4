import { StyleSheet, View, type ViewProps } from 'react-native'
import { Text } from '#/components/base/Text'

export const twoDigits = (number: number) => String(number).padStart(2, '0')

/** "01:05", or "01:00:00" from an hour on, for what is left in milliseconds. */
export function countdownText(left: number) {
  const seconds = Math.max(0, Math.ceil(left / 1000) || 0)
  const hours = Math.floor(seconds / 3600)
  const parts = [Math.floor(seconds / 60) % 60, seconds % 60]
  return (hours > 0 ? [hours, ...parts] : parts).map(twoDigits).join(':')
}

/** "01:05.23" for a time in milliseconds. */
export const stopwatchText = (elapsed: number) =>
  `${twoDigits(Math.floor(elapsed / 60_000))}:${twoDigits(Math.floor(elapsed / 1000) % 60)}` +
  `.${twoDigits(Math.floor(elapsed / 10) % 100)}`

/**
 * The time of a clock in large digits. Each has a cell of its own, so that the others keep their places
 * while it changes.
 */
export const ClockDigits = ({ children, ...rest }: ViewProps & { children: string }) => (
  <View
    accessible
    accessibilityRole="timer"
    accessibilityValue={{ text: children }}
    {...rest}
    style={styles.row}
  >
    {children.split('').map((character, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a digit is identified by its place
      <Character key={place}>{character}</Character>
    ))}
  </View>
)

/** A component of its own, so that only the digits that change are rendered again. */
const Character = ({ children }: { children: string }) => (
  <Text
    tone="contrast"
    weight="heading"
    allowFontScaling={false}
    style={[styles.character, /\d/.test(children) ? styles.digit : styles.separator]}
  >
    {children}
  </Text>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  character: { fontSize: 48, textAlign: 'center' },
  digit: { width: 26 },
  separator: { width: 14 },
})
