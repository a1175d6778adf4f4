import type { TextInputChangeEvent, TextInputInstance } from 'react-native'

export interface Caret {
  /** The position of a text input's caret after a change; the end of the text when unknown. */
  after(event: TextInputChangeEvent): number
  place(input: TextInputInstance, at: number): void
}

export const caret: Caret = {
  after: ({ nativeEvent: { selection, text } }) => selection?.end ?? text.length,
  place: (input, at) => input.setSelection(at, at),
}
