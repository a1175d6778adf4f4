import { useId } from 'react'
import { Touchable, type TouchableProps } from '#/components/base/Touchable'
import {
  accessibleCheckbox,
  accessibleCheckboxLabel,
  CheckboxLabel,
  CheckboxRow,
} from '#/components/form/checkboxParts'
import type { FieldError } from '#/components/form/errors'
import { describedBy } from '#/components/form/Label'
import { FilledCheckbox } from '#/design/icons/FilledCheckbox'
import { UncheckedBox } from '#/design/icons/UncheckedBox'
import type { TextTone } from '#/design/palettes'
import { IconSizes } from '#/design/tokens'

export type PlainCheckboxProps = Omit<TouchableProps, 'children' | 'onPress'> & {
  checked?: boolean
  onPress?: () => void
  label?: string
  /** Shows the label as it is written. */
  lowercase?: boolean
  error?: FieldError
  /** The colour of the empty box. */
  boxTone?: TextTone
  size?: number
}

/** A box that is ticked or not, outside forms. */
export function PlainCheckbox({
  checked = false,
  onPress,
  label = '',
  lowercase,
  error,
  boxTone = 'default',
  size = IconSizes.m,
  disabled = false,
  style,
  ...rest
}: PlainCheckboxProps) {
  const labelId = useId()
  return (
    <CheckboxRow>
      <Touchable
        accessibilityRole="checkbox"
        accessibilityLabel={label || undefined}
        aria-checked={checked}
        {...describedBy(labelId, label, error)}
        {...rest}
        disabled={disabled}
        onPress={() => onPress?.()}
        style={[style, accessibleCheckbox, accessibleCheckboxLabel]}
      >
        {checked ? (
          <FilledCheckbox size={size} />
        ) : (
          <UncheckedBox size={size} tone={disabled ? 'nonessential' : boxTone} />
        )}
      </Touchable>
      <CheckboxLabel id={labelId} label={label} lowercase={lowercase} error={error} />
    </CheckboxRow>
  )
}
