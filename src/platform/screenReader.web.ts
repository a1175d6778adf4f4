import type { screenReader as phoneReader } from '#/platform/screenReader'

export const screenReader: typeof phoneReader = {
  watch: () => () => undefined,
  announce: () => undefined,
  announceToast: () => undefined,
  contentLabel: () => ({}),
}
