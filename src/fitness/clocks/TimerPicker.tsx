/*
 * Shows hours, minutes and seconds side by side, each opening a list to pick from. It holds no
 * state: the time comes in as props, and a choice goes out through onTimeChanged as a complete new
 * time. The owner must pass that back for the digits to change.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { ModalSelector } from '#/components/form/ModalSelector'
import { Spacing } from '#/design/tokens'
import { twoDigits } from '#/fitness/clocks/digits'

export type PickedTime = Readonly<Record<'hours' | 'minutes' | 'seconds', number>>

/**
 * Zero counts too, so optionsUpTo(23) gives 24 options, 0 to 23.
 */
const optionsUpTo = (last: number) =>
  Array.from({ length: last + 1 }, (_, value) => ({ value, label: String(value) }))

/**
 * Each key names the field of PickedTime that its selector reads and replaces.
 */
const units = [
  { key: 'hours', name: 'Hours', mark: 'HR', options: optionsUpTo(23) },
  { key: 'minutes', name: 'Minutes', mark: 'MIN', options: optionsUpTo(59) },
  { key: 'seconds', name: 'Seconds', mark: 'SEC', options: optionsUpTo(59) },
] as const

type TimerPickerProps = PickedTime & { onTimeChanged: (time: PickedTime) => void }

export function TimerPicker({ hours, minutes, seconds, onTimeChanged }: TimerPickerProps) {
  // TimerComponent gives the digits that replace the picker this same third of the window.
  const { height } = useWindowDimensions()
  // Picking 5 seconds at 1:00:00 passes on { hours: 1, minutes: 0, seconds: 5 }.
  const time = { hours, minutes, seconds }
  return (
    <View style={[styles.row, { height: height / 3 }]}>
      {units.map(({ key, name, mark, options }) => (
        <ModalSelector<number>
          key={key}
          accessibilityLabel={name}
          title={`Select ${name}`}
          options={options}
          value={time[key]}
          onChange={(value) => onTimeChanged({ ...time, [key]: value })}
        >
          <View style={styles.unit}>
            <Text scale="xxl" tone="contrast" weight="heading">
              {twoDigits(time[key])}
            </Text>
            <Text scale="s" weight="heading" style={styles.mark}>
              {mark}
            </Text>
          </View>
        </ModalSelector>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    gap: Spacing.l,
    maxWidth: '90%',
  },
  unit: { flexDirection: 'row', alignItems: 'flex-end', paddingVertical: Spacing.m },
  mark: { marginBottom: 5, marginLeft: Spacing.xxs },
})
