import type { Ref } from 'react'
import {
  TextInput as PlainTextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
} from 'react-native'
import { keyboard } from '#/platform/keyboard'
import { onChangeDigits } from '#/platform/numberPad'

type Props = TextInputProps & { ref?: Ref<TextInputInstance> }

/** A field of several lines is as high as its text, as on phones. */
const growing = { fieldSizing: 'content' } as TextStyle

/**
 * The return key closes the on-screen keyboard. React Native Web would blur the field even without
 * one, and keyboard users would lose their place in the form.
 */
export function TextInput({ submitBehavior, onSubmitEditing, style, ...rest }: Props) {
  return (
    <PlainTextInput
      blurOnSubmit={false}
      {...rest}
      onChangeText={onChangeDigits(rest)}
      style={[rest.multiline && growing, style]}
      onSubmitEditing={(event) => {
        if (submitBehavior !== 'submit') keyboard.dismiss()
        onSubmitEditing?.(event)
      }}
    />
  )
}
