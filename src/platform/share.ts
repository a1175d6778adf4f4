import { Share as SystemShare } from 'react-native'

export interface ShareContent {
  message: string
  title?: string
}

export interface ShareOptions {
  /** The heading of the sheet, where the system shows one. */
  dialogTitle?: string
  /** The subject, when the user shares by e-mail. */
  subject?: string
}

export interface Share {
  /** Opens the share sheet and resolves to what the user did. Rejects when it can't open. */
  open(content: ShareContent, options?: ShareOptions): Promise<'shared' | 'dismissed'>
  /** The same for a file on the device. */
  openFile(uri: string, options?: ShareOptions & { mimeType?: string }): Promise<void>
}

export const share: Share = {
  async open(content, options) {
    const { action } = await SystemShare.share(content, options)
    return action === SystemShare.dismissedAction ? 'dismissed' : 'shared'
  },
  async openFile(uri, options) {
    const { shareAsync } = await import('expo-sharing')
    await shareAsync(uri, { dialogTitle: options?.dialogTitle, mimeType: options?.mimeType })
  },
}
