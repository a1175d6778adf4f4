import { useId } from 'react'
import { StyleSheet, View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable, type TouchableProps } from '#/components/base/Touchable'
import { type FieldError, firstError, getErrorMessage } from '#/components/form/errors'
import { describedBy } from '#/components/form/Label'
import { InputWrapper } from '#/components/form/parts'
import { Accessibility, FontSizes, Spacing } from '#/design/tokens'

type LabelSize = { large?: boolean }

/** The text beside a box. It takes the rest of the row. */
const CheckboxLabelText = styled(Text, (_, { large }: LabelSize) => ({
  flex: 1,
  marginLeft: large ? Spacing.m : Spacing.xs,
  fontSize: large ? FontSizes.m : FontSizes.s,
}))

/** A form checkbox in a field row of its own. */
export const CheckboxInputWrapper = styled(InputWrapper, { flexDirection: 'row' })

/** Holds a title over a checkbox. */
export const CheckboxWrapper = styled(View, { width: '100%', marginTop: Spacing.m })
export const CheckboxTitle = styled(Text, { fontSize: FontSizes.s, textTransform: 'uppercase' })

const CheckboxRow = styled(View, {
  flexDirection: 'row',
  flexShrink: 1,
  alignItems: 'center',
})

type CheckboxLabelProps = LabelSize & {
  label?: string
  /** Shows the label as it is written. */
  lowercase?: boolean
  error?: FieldError
}

export type LabelledBoxProps = Omit<TouchableProps, 'onPress'> &
  CheckboxLabelProps & { onPress?: () => void }

/** A checkbox with its label. */
export function LabelledBox({
  label = '',
  lowercase,
  large,
  error,
  onPress,
  style,
  ...rest
}: LabelledBoxProps) {
  const labelId = useId()
  return (
    <CheckboxRow>
      <Touchable
        accessibilityRole="checkbox"
        accessibilityLabel={label || undefined}
        {...describedBy(labelId, label, error)}
        {...rest}
        onPress={() => onPress?.()}
        style={[style, accessibleCheckbox]}
      />
      {label || error ? (
        // Takes touches as well, but screen readers and keyboards find one control.
        <Touchable
          accessible={false}
          tabIndex={-1}
          disabled={rest.disabled}
          onPress={() => onPress?.()}
          style={styles.label}
        >
          <CheckboxLabel
            id={labelId}
            label={label}
            lowercase={lowercase}
            large={large}
            error={error}
          />
        </Touchable>
      ) : null}
    </CheckboxRow>
  )
}

/** The label of a checkbox, or its error. */
function CheckboxLabel({
  id,
  label = '',
  lowercase,
  error,
  large,
}: CheckboxLabelProps & { id: string }) {
  const wrong = firstError(error)
  const text = wrong ? getErrorMessage(label, wrong) : label
  if (!text) return null
  return (
    <CheckboxLabelText
      id={id}
      large={large}
      tone={wrong && 'negative'}
      accessibilityLiveRegion="polite"
      style={(wrong || !lowercase) && styles.capitals}
    >
      {text}
    </CheckboxLabelText>
  )
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', flexShrink: 1, flexGrow: 1 },
  capitals: { textTransform: 'uppercase' },
})

/** The part of a checkbox that is pressed. */
export const { accessibleCheckbox, accessibleCheckboxLabel, groupLabel } = StyleSheet.create({
  accessibleCheckbox: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: Spacing.m,
  },
  accessibleCheckboxLabel: { minWidth: Accessibility.minWidth },
  /** For a label above a group of checkboxes. */
  groupLabel: { marginBottom: -Spacing.m },
})
