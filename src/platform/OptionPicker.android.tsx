import { Picker } from '@react-native-picker/picker'
import { StyleSheet, View } from 'react-native'
import type { OptionPickerProps } from '#/platform/OptionPicker'

/** The system's list of options, opened by its own control, which lies unseen over the face. */
export function OptionPicker<Value>({
  accessibilityLabel,
  title,
  description,
  options,
  value,
  placeholder = 'Select an option',
  disabled = false,
  onChange,
  children,
}: OptionPickerProps<Value>) {
  const chosen = options.findIndex((option) => option.value === value)
  // All that the package passes on to TalkBack, which reads it in place of the choice.
  const spoken = [
    accessibilityLabel,
    options[chosen]?.label ?? placeholder,
    description?.accessibilityHint,
  ]
  return (
    <View>
      <View importantForAccessibility="no-hide-descendants">{children}</View>
      <Picker
        style={[StyleSheet.absoluteFill, styles.control]}
        accessibilityLabel={spoken.filter(Boolean).join(', ')}
        prompt={title}
        enabled={!disabled}
        selectedValue={chosen}
        onValueChange={(index) => onChange(options[index]?.value ?? null)}
      >
        <Picker.Item label={placeholder} value={-1} />
        {options.map(({ label }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two options may read the same
          <Picker.Item key={index} label={label} value={index} />
        ))}
      </Picker>
    </View>
  )
}

const styles = StyleSheet.create({
  // What is entirely clear is not there for screen readers.
  control: { width: '100%', height: '100%', opacity: 0.01 },
})
