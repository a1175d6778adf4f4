import type { CaretAfter } from '#/platform/caret'

export const caretAfter: CaretAfter = ({ target, nativeEvent: { text } }) =>
  (target instanceof HTMLInputElement ? target.selectionEnd : null) ?? text.length
