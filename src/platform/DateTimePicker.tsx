import SystemPicker from 'react-native-modal-datetime-picker'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { appearance } from '#/platform/appearance'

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

const EDGE = 10

/** The system's own date picker, over the screen, in the device's light or dark look. */
export function DateTimePicker(props: DateTimePickerProps) {
  const { bottom } = useSafeAreaInsets()
  return (
    <SystemPicker
      {...props}
      isDarkModeEnabled={appearance.scheme() === 'dark'}
      modalStyleIOS={{ marginBottom: Math.max(EDGE, bottom) }}
    />
  )
}
