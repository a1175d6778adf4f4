import type { Clipboard } from './clipboard'

export const clipboard: Clipboard = { set: (text) => navigator.clipboard.writeText(text) }
