import { StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { ModalSelector } from '#/components/form/ModalSelector'
import { Spacing } from '#/design/tokens'
import { twoDigits } from '#/fitness/clocks/digits'
import type { ClockTime } from '#/training/reference/militaryTime'

const HOURS = Array.from({ length: 12 }, (_, hour) => ({ value: hour + 1, label: `${hour + 1}` }))
const MINUTES = Array.from({ length: 60 }, (_, value) => ({ value, label: twoDigits(value) }))
const HALVES = [
  { value: 'am', label: 'AM' },
  { value: 'pm', label: 'PM' },
] as const

type TimePickerProps = ClockTime & { onTimeChanged: (time: ClockTime) => void }

/** A time on the 12-hour clock, each part of which opens its options. */
export function TimePicker({ onTimeChanged, ...time }: TimePickerProps) {
  const { hours, minutes, amPm } = time
  return (
    <View style={styles.column}>
      <Text
        scale="s"
        tone="subtle"
        weight="subheading"
        accessibilityLabel="Tap Time to Adjust Text"
      >
        Tap time to adjust
      </Text>
      <View style={styles.row}>
        <ModalSelector<number>
          accessibilityLabel="Hour"
          title="Select Hour"
          options={HOURS}
          value={hours}
          onChange={(value) => onTimeChanged({ ...time, hours: value })}
        >
          <Unit>{String(hours)}</Unit>
        </ModalSelector>
        <ModalSelector<number>
          accessibilityLabel="Minute"
          title="Select Minute"
          options={MINUTES}
          value={minutes}
          onChange={(value) => onTimeChanged({ ...time, minutes: value })}
        >
          <Unit>{twoDigits(minutes)}</Unit>
        </ModalSelector>
        <ModalSelector<ClockTime['amPm']>
          accessibilityLabel="AM or PM"
          title="AM or PM"
          hasHeader={false}
          options={HALVES}
          value={amPm}
          onChange={(value) => onTimeChanged({ ...time, amPm: value })}
        >
          <Unit>{amPm.toUpperCase()}</Unit>
        </ModalSelector>
      </View>
    </View>
  )
}

const Unit = ({ children }: { children: string }) => (
  <Text tone="contrast" weight="heading" style={styles.unit}>
    {children}
  </Text>
)

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: '90%',
    gap: Spacing.xl,
  },
  unit: { fontSize: 48 },
})
