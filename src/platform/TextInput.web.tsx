import type { Ref } from 'react'
import {
  TextInput as PlainTextInput,
  type TextInputInstance,
  type TextInputProps,
} from 'react-native'
import { keyboard } from '#/platform/keyboard'

type Props = TextInputProps & { ref?: Ref<TextInputInstance> }

/**
 * The return key puts the keyboard away where there is one on the screen. The toolkit would give up
 * the focus in any case, and with it the place of whoever goes on by keyboard.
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
