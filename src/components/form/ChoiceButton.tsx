import type { ReactNode } from 'react'
import { Platform } from 'react-native'
import { Touchable, type TouchableProps } from '#/components/base/Touchable'
import type { FieldError } from '#/components/form/errors'
import { describedBy } from '#/components/form/Label'
import { focusRing } from '#/components/form/parts'
import { useTheme } from '#/design/theme'

type ChoiceButtonProps = Omit<TouchableProps, 'children'> & {
  label: string
  /** The `id` of the field's label. */
  labelId: string
  error?: FieldError
  /** What is chosen. */
  text: string | undefined
  children: ReactNode
}

/** Opens something to choose from. Screen readers also read the choice and the error. */
export function ChoiceButton({ label, labelId, error, text, style, ...rest }: ChoiceButtonProps) {
  const palette = useTheme()
  return (
    <Touchable
      // iPhones know no combo boxes: VoiceOver would read one as plain text.
      accessibilityRole={Platform.OS === 'ios' ? 'button' : 'combobox'}
      accessibilityLabel={label}
      accessibilityValue={{ text }}
      {...describedBy(labelId, label, error, rest.accessibilityLabel)}
      {...rest}
      style={[style, focusRing(palette)]}
    />
  )
}
