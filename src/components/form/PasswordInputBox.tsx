/*
 * Draws a labelled password input with an optional show/hide button and, in forms that set a new
 * password, a row of rule markers. It works alone with plain props, or takes `input` and `meta`
 * from a form field. Errors take two routes: `meta.error` feeds the markers and the accessibility
 * props, while the label gets the `error` prop or, without one, only what the markers cannot
 * express. Two generated ids tie the label and the markers to the input.
 */
import { type Ref, useId, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, type TextInputInstance, type TextInputProps } from 'react-native'
import { Touchable } from '#/components/base/Touchable'
import { type FieldError, firstError, VALIDATION_TYPES } from '#/components/form/errors'
import { FocusArea } from '#/components/form/FocusArea'
import { type FieldAdapterProps, type FieldMeta, textBinding } from '#/components/form/fields'
import { describedBy, Label, type LabelProps } from '#/components/form/Label'
import { describedByRules, PasswordSubValidation } from '#/components/form/PasswordSubValidation'
import { InputBoxText, InputWrapper, TextVisibilityWrapper } from '#/components/form/parts'
import { Hide } from '#/design/icons/Hide'
import { Show } from '#/design/icons/Show'
import type { TextTone } from '#/design/palettes'
import { useTheme } from '#/design/theme'
import { Accessibility, IconSizes } from '#/design/tokens'

export type PasswordInputBoxProps = LabelProps &
  Omit<TextInputProps, 'id'> &
  Partial<FieldAdapterProps> & {
    ref?: Ref<TextInputInstance>
    tone?: TextTone
    /** Offers to show what is entered. */
    toggleVisibility?: boolean
    /** Shows which rules for a new password are met, in the forms that set one. */
    complexity?: boolean
    /** The id of the form around the field. */
    formName?: string
  }

/**
 * Compared exactly, including case. The default `formName` of '' is not in the list, so
 * `complexity` alone shows no markers, though it still asks for `new-password` autofill.
 */
const FORMS_WITH_RULES = ['createAccount', 'UPDATE_PASSWORD', 'CHANGE_PASSWORD', 'RESET_PASSWORD']

/** A labelled input for a password: through `RenderInputBox`, or itself the component of a field. */
export function PasswordInputBox({
  ref,
  label,
  error,
  tooltipText,
  tooltipPlacement,
  readOnly,
  toggleVisibility,
  complexity,
  formName = '',
  input: field,
  meta = {},
  testID,
  style,
  ...rest
}: PasswordInputBoxProps) {
  const input = useRef<TextInputInstance>(null)
  // `FocusArea` needs a ref of its own here, so the caller's ref is pointed at the same input
  // instead of being attached to it.
  useImperativeHandle(ref, () => input.current as TextInputInstance)
  const labelId = useId()
  const rulesId = useId()
  const [passwordVisible, setPasswordVisible] = useState(false)
  const { text } = useTheme()
  const withRules = complexity && FORMS_WITH_RULES.includes(formName)
  // An `error` from the caller wins. The fallback matters when the field is used directly as a
  // form component, since then only `meta` carries the error.
  const shownError = error ?? beyondRules(meta)
  // The icon shows what a press will do, not the present state: `Hide` while the password is
  // readable.
  const Eye = passwordVisible ? Hide : Show
  // The order of the spreads on the input matters: later ones win, so `rest` can replace the form
  // binding and the defaults above it. `style` is taken out of `rest` so that it is merged with
  // `fill` rather than replacing it.
  return (
    <FocusArea input={input}>
      <InputWrapper testID={testID}>
        <Label
          id={labelId}
          label={label}
          error={shownError}
          tooltipText={tooltipText}
          tooltipPlacement={tooltipPlacement}
        />
        <TextVisibilityWrapper>
          <InputBoxText
            ref={input}
            editable={!readOnly}
            secureTextEntry={!passwordVisible}
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete={complexity ? 'new-password' : 'current-password'}
            underlineColorAndroid="transparent"
            placeholderTextColor={text.subtle}
            accessibilityLabel={label}
            {...describedByRules(withRules ? rulesId : undefined, meta)}
            {...describedBy(labelId, label, shownError)}
            {...(field && textBinding(field))}
            {...rest}
            style={[styles.fill, style]}
          />
          {toggleVisibility ? (
            <Touchable
              accessibilityLabel={passwordVisible ? 'Hide password' : 'Show password'}
              onPress={() => setPasswordVisible(!passwordVisible)}
              style={styles.eye}
            >
              <Eye size={IconSizes.m} />
            </Touchable>
          ) : null}
        </TextVisibilityWrapper>
        {withRules ? <PasswordSubValidation id={rulesId} meta={meta} error={meta.error} /> : null}
      </InputWrapper>
    </FocusArea>
  )
}

/** The markers say which rules fail. That the old password came again, only the label can say. */
function beyondRules({ dirty, error }: FieldMeta): FieldError | undefined {
  // An untouched `meta` of {} gives undefined. For a changed field whose first error is
  // NOT_MATCHES, the whole `error` is returned; if the first is MIN_LENGTH, the result is
  // undefined.
  return dirty && firstError(error)?.type === VALIDATION_TYPES.NOT_MATCHES ? error : undefined
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  eye: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: Accessibility.minWidth,
    minHeight: Accessibility.minHeight,
  },
})
