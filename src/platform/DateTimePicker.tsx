import SystemPicker from '@react-native-community/datetimepicker'
import { useState } from 'react'
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { appearance } from '#/platform/appearance'
import { clampDate } from '#/platform/dateRange'
import { useScreenBlur } from '#/platform/useScreenBlur'

export interface DateTimePickerProps {
  isVisible: boolean
  mode?: 'date' | 'datetime'
  /** The date that the picker opens on; now when absent. */
  date?: Date
  minimumDate?: Date
  maximumDate?: Date
  /** Such as "en_GB"; the device's own when absent. */
  locale?: string
  is24Hour?: boolean
  onConfirm(date: Date): void
  onCancel(): void
}

/** The system's date wheels at the lower edge of the screen, in the device's light or dark look. */
export function DateTimePicker({ isVisible, ...rest }: DateTimePickerProps) {
  return (
    <Modal
      transparent
      visible={isVisible}
      animationType="slide"
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={rest.onCancel}
    >
      <Wheels {...rest} />
    </Modal>
  )
}

/** Mounted anew by each opening, so that it starts from the date of that moment. */
function Wheels({
  mode = 'date',
  date,
  minimumDate,
  maximumDate,
  locale,
  onConfirm,
  onCancel,
}: Omit<DateTimePickerProps, 'isVisible'>) {
  useScreenBlur(onCancel)
  const { bottom } = useSafeAreaInsets()
  const [picked, setPicked] = useState(() =>
    clampDate(date ?? new Date(), minimumDate, maximumDate),
  )
  const scheme = appearance.scheme()
  const { panel, action } = colors[scheme]
  return (
    <>
      <Pressable accessible={false} style={styles.rest} onPress={onCancel} />
      <View
        accessibilityViewIsModal
        style={{ paddingBottom: bottom, backgroundColor: panel }}
        onAccessibilityEscape={onCancel}
      >
        <View style={styles.bar}>
          <Pressable accessibilityRole="button" hitSlop={12} onPress={onCancel}>
            <Text style={[styles.button, { color: action }]}>Cancel</Text>
          </Pressable>
          <Pressable accessibilityRole="button" hitSlop={12} onPress={() => onConfirm(picked)}>
            <Text style={[styles.button, styles.confirm, { color: action }]}>Done</Text>
          </Pressable>
        </View>
        <SystemPicker
          display="spinner"
          themeVariant={scheme}
          mode={mode}
          value={picked}
          minimumDate={minimumDate}
          maximumDate={maximumDate}
          locale={locale}
          onValueChange={(_, next) => setPicked(next)}
          style={styles.wheels}
        />
      </View>
    </>
  )
}

const colors = {
  light: { panel: '#ffffff', action: '#0a78b4' },
  dark: { panel: '#26313c', action: '#0faffa' },
}

const styles = StyleSheet.create({
  rest: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  bar: { flexDirection: 'row', justifyContent: 'space-between', padding: 16 },
  button: { fontSize: 17 },
  confirm: { fontWeight: '600' },
  wheels: { alignSelf: 'center' },
})
