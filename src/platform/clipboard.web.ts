import type { Clipboard } from '#/platform/clipboard'

export const clipboard: Clipboard = { set: (text) => navigator.clipboard.writeText(text) }
