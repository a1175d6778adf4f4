import { Alert as SystemAlert } from 'react-native'
import { whenActive } from '#/platform/whenActive'

export interface AlertButton {
  text: string
  style?: 'cancel' | 'destructive'
  /** The button that the system marks as the likely answer. */
  isPreferred?: boolean
}

export interface AlertContent {
  title: string
  message?: string
  buttons: readonly AlertButton[]
}

export interface Alert {
  /** The index of the pressed button, or null when the dialog went away without one. */
  show(content: AlertContent): Promise<number | null>
}

export const alert: Alert = {
  async show({ title, message, buttons }) {
    await whenActive()
    return new Promise((resolve) => {
      SystemAlert.alert(
        title,
        message,
        buttons.map((button, index) => ({ ...button, onPress: () => resolve(index) })),
        { cancelable: true, onDismiss: () => resolve(null) },
      )
    })
  },
}
