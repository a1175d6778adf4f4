import SystemPicker from 'react-native-modal-datetime-picker'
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

/** The system's own date picker, over the screen, in the device's light or dark look. */
export function DateTimePicker(props: DateTimePickerProps) {
  return <SystemPicker {...props} isDarkModeEnabled={appearance.scheme() === 'dark'} />
}
