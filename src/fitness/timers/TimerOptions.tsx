import { Pressable, View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { VNSwitch } from '#/components/form/VNSwitch'
import { Spacing } from '#/design/tokens'
import type { TimerSettings } from '#/fitness/timers/slice'

const TimerOption = styled(View, ({ background }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  padding: Spacing.m,
  borderBottomWidth: 1,
  borderBottomColor: background.level1,
}))

const options = [
  { key: 'fiveSecDelay', label: '5 SEC DELAY', name: '5 Sec Delay' },
  { key: 'beepWhenStarted', label: 'BEEP WHEN STARTED', name: 'Beep When Started' },
  { key: 'beepWhenFinished', label: 'BEEP WHEN FINISHED', name: 'Beep When Finished' },
  { key: 'vibrate', label: 'VIBRATE WHEN FINISHED', name: 'Vibrate When Finished' },
] as const

type TimerOptionsProps = {
  settings: TimerSettings
  onChange: (key: keyof TimerSettings, value: boolean) => void
}

/** The switches of a timer. A tap anywhere on a row flips its switch. */
export const TimerOptions = ({ settings, onChange }: TimerOptionsProps) =>
  options.map(({ key, label, name }) => {
    const isOn = settings[key] ?? false
    return (
      <Pressable key={key} accessible={false} tabIndex={-1} onPress={() => onChange(key, !isOn)}>
        <TimerOption>
          <Text scale="s" tone="subtle" weight="subheading" accessibilityLabel={`${name} Text`}>
            {label}
          </Text>
          <VNSwitch
            accessibilityLabel={`${name} Toggle`}
            value={isOn}
            onValueChange={(value) => onChange(key, value)}
          />
        </TimerOption>
      </Pressable>
    )
  })
