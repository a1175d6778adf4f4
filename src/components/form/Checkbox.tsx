import {
  CheckboxInputWrapper,
  CheckboxTitle,
  CheckboxWrapper,
  LabelledBox,
} from '#/components/form/checkboxParts'
import type { FieldAdapterProps } from '#/components/form/fields'
import type { PlainCheckboxProps } from '#/components/form/PlainCheckbox'
import { CheckedBox } from '#/design/icons/CheckedBox'
import { PartialCheckedBox } from '#/design/icons/PartialCheckedBox'
import { UncheckedBox } from '#/design/icons/UncheckedBox'
import { IconSizes, Spacing } from '#/design/tokens'

type CheckboxProps = Omit<PlainCheckboxProps, 'boxTone'> & {
  /** Indeterminate: some, but not all, of the items are checked. */
  partialChecked?: boolean
  /** A larger label. */
  large?: boolean
  /** Shown above the box. */
  title?: string
}

/** The box alone is narrow for a thumb. */
const besideBox = { left: Spacing.s, right: Spacing.s }

/** A box that is ticked, partly ticked or empty. */
export function Checkbox({
  checked = false,
  partialChecked = false,
  title = '',
  size = IconSizes.m,
  disabled = false,
  ...rest
}: CheckboxProps) {
  const Box = checked ? CheckedBox : partialChecked ? PartialCheckedBox : UncheckedBox
  const row = (
    <LabelledBox
      accessibilityLabel={rest.label || title || undefined}
      aria-checked={checked || (partialChecked ? 'mixed' : false)}
      {...rest}
      disabled={disabled}
      hitSlop={besideBox}
    >
      <Box size={size} tone={disabled ? 'nonessential' : 'default'} />
    </LabelledBox>
  )
  if (!title) return row
  return (
    <CheckboxWrapper>
      <CheckboxTitle>{title}</CheckboxTitle>
      {row}
    </CheckboxWrapper>
  )
}

type RenderCheckboxProps = FieldAdapterProps<unknown> &
  Omit<CheckboxProps, 'checked' | 'error'> & {
    /** Puts the box into a field row of its own. */
    wrapped?: boolean
    noUnderline?: boolean
  }

/** The checkbox of a form. A caller's `onPress` finds the new value already in the form. */
export function RenderCheckbox({
  input,
  meta,
  wrapped,
  noUnderline,
  onPress,
  ...rest
}: RenderCheckboxProps) {
  const box = (
    <Checkbox
      {...rest}
      checked={Boolean(input.value)}
      error={meta.touched ? meta.error : undefined}
      onPress={() => {
        input.onChange(!input.value)
        onPress?.()
      }}
    />
  )
  if (!wrapped) return box
  return <CheckboxInputWrapper noUnderline={noUnderline}>{box}</CheckboxInputWrapper>
}
