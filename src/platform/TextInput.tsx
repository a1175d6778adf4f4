import type { Ref } from 'react'
import {
  TextInput as PlainTextInput,
  type TextInputInstance,
  type TextInputProps,
} from 'react-native'
import { onChangeDigits } from '#/platform/numberPad'

type Props = TextInputProps & { ref?: Ref<TextInputInstance> }

/** What a person types into. */
export const TextInput = (props: Props) => (
  <PlainTextInput {...props} onChangeText={onChangeDigits(props)} />
)
