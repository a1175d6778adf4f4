import type { Alert } from './alert'
import { showAlert } from './browserDialog'

export const alert: Alert = { show: showAlert }
