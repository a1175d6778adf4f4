import type { Ref } from 'react'
import {
  TextInput as PlainTextInput,
  type TextInputInstance,
  type TextInputProps,
} from 'react-native'
import { keyboard } from '#/platform/keyboard'

type Props = TextInputProps & { ref?: Ref<TextInputInstance> }

/**
 * The return key closes the on-screen keyboard. React Native Web would blur the field even without
 * one, and keyboard users would lose their place in the form.
 */
export function TextInput({ submitBehavior, onSubmitEditing, ...rest }: Props) {
  return (
    <PlainTextInput
      blurOnSubmit={false}
      {...rest}
      onSubmitEditing={(event) => {
        if (submitBehavior !== 'submit') keyboard.dismiss()
        onSubmitEditing?.(event)
      }}
    />
  )
}
