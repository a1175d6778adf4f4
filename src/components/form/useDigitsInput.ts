import { useRef, useState } from 'react'
import type { TextInputChangeEvent } from 'react-native'
import { type DigitPattern, editDigits, showDigits } from '#/components/form/digits'
import { caretAfter } from '#/platform/caret'

/**
 * Props of a text input that holds bare digits and shows them by a pattern. The caret stays where
 * the user works, also when digits are pasted, filled in or deleted in the middle.
 */
export function useDigitsInput(
  pattern: DigitPattern,
  digits: string,
  onChange: (digits: string) => void,
) {
  const caret = useRef<number>(undefined)
  const [selection, setSelection] = useState<{ start: number; end: number }>()
  const value = showDigits(pattern, digits)
  return {
    value,
    selection,
    // Comes first, and knows where the caret is.
    onChange: (event: TextInputChangeEvent) => {
      caret.current = caretAfter(event)
    },
    onChangeText: (text: string) => {
      const edited = editDigits(pattern, digits, text, caret.current ?? text.length)
      caret.current = undefined
      // An input whose text is replaced puts its caret at the end.
      const moved = showDigits(pattern, edited.digits) !== text
      setSelection(moved ? { start: edited.caret, end: edited.caret } : undefined)
      if (edited.digits !== digits) onChange(edited.digits)
    },
    // From here on the caret is the user's again.
    onSelectionChange: () => setSelection(undefined),
  }
}
