import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import type { TextInputChangeEvent, TextInputInstance } from 'react-native'
import { type DigitPattern, editDigits, showDigits } from '#/components/form/digits'
import { caret } from '#/platform/caret'

type DigitsInput = {
  ref?: Ref<TextInputInstance>
  digits: string
  onChange: (digits: string) => void
}

/**
 * Props of a text input that holds bare digits and shows them by a pattern. The caret stays where
 * the user works, also when digits are pasted, filled in or deleted in the middle.
 */
export function useDigitsInput(pattern: DigitPattern, { ref, digits, onChange }: DigitsInput) {
  const input = useRef<TextInputInstance>(null)
  useImperativeHandle(ref, () => input.current as TextInputInstance)
  const typedAt = useRef<number>(undefined)
  const lastText = useRef('')
  const [edit, setEdit] = useState<{ caret: number }>()
  // An input whose text is replaced puts its caret somewhere else.
  useLayoutEffect(() => {
    if (edit && input.current) caret.place(input.current, edit.caret)
  }, [edit])
  return {
    ref: input,
    value: showDigits(pattern, digits),
    // Called before `onChangeText`, with the position of the caret.
    onChange: (event: TextInputChangeEvent) => {
      typedAt.current = caret.after(event)
    },
    onChangeText: (text: string) => {
      const at = typedAt.current ?? text.length
      const edited = editDigits(pattern, digits, text, at, lastText.current)
      typedAt.current = undefined
      lastText.current = text
      if (showDigits(pattern, edited.digits) !== text) setEdit({ caret: edited.caret })
      // Also when `digits` are the same: they are out of date if two keys were pressed since the last drawing.
      onChange(edited.digits)
    },
  }
}
