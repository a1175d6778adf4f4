import type { TextInputChangeEvent } from 'react-native'

/** Where the caret of a text input stands after a change; behind the text when nobody knows. */
export type CaretAfter = (event: TextInputChangeEvent) => number

export const caretAfter: CaretAfter = ({ nativeEvent: { selection, text } }) =>
  selection?.end ?? text.length
