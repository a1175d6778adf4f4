import { type ReactNode, useId } from 'react'
import { View } from 'react-native'
import { Touchable, type TouchableProps } from '#/components/base/Touchable'
import type { FieldError } from '#/components/form/errors'
import { describedBy } from '#/components/form/Label'

type ChoiceButtonProps = Omit<TouchableProps, 'children'> & {
  label: string
  /** The `id` of the field's label. */
  labelId: string
  error?: FieldError
  /** What is chosen. */
  text: string | undefined
  children: ReactNode
}

/** Opens something to choose from. Screen readers also hear what is chosen, and what is wrong. */
export function ChoiceButton({
  label,
  labelId,
  error,
  text,
  children,
  ...rest
}: ChoiceButtonProps) {
  const choiceId = useId()
  const description = describedBy(labelId, label, error)
  return (
    <Touchable
      accessibilityLabel={label}
      accessibilityValue={{ text }}
      {...description}
      aria-describedby={description ? `${choiceId} ${labelId}` : choiceId}
      {...rest}
    >
      <View id={choiceId}>{children}</View>
    </Touchable>
  )
}
