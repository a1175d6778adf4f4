/*
 * Draws a filled or an empty box beside its label from the `checked` prop; it keeps no state, so
 * the owner must pass the new value after a press.
 */
import {
  accessibleCheckboxLabel,
  LabelledBox,
  type LabelledBoxProps,
} from '#/components/form/checkboxParts'
import { FilledCheckbox } from '#/design/icons/FilledCheckbox'
import { UncheckedBox } from '#/design/icons/UncheckedBox'
import type { TextTone } from '#/design/palettes'
import { IconSizes } from '#/design/tokens'

export type PlainCheckboxProps = Omit<LabelledBoxProps, 'children' | 'large'> & {
  checked?: boolean
  /** The colour of the empty box. */
  boxTone?: TextTone
  size?: number
}

/** A box that is ticked or not, outside forms. */
export function PlainCheckbox({
  checked = false,
  boxTone = 'default',
  size = IconSizes.m,
  disabled = false,
  style,
  ...rest
}: PlainCheckboxProps) {
  // `rest` may replace `aria-checked`, but not `disabled`, which follows it.
  // `accessibleCheckboxLabel` comes last and wins over the caller's `style`.
  return (
    <LabelledBox
      aria-checked={checked}
      {...rest}
      disabled={disabled}
      style={[style, accessibleCheckboxLabel]}
    >
      {checked ? (
        <FilledCheckbox size={size} />
      ) : (
        <UncheckedBox size={size} tone={disabled ? 'nonessential' : boxTone} />
      )}
    </LabelledBox>
  )
}
