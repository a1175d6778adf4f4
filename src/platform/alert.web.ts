import type { Alert } from '#/platform/alert'
import { showAlert } from '#/platform/browserDialog'

export const alert: Alert = { show: showAlert }
