/*
 * Draws a pressable frame with a label, an optional second line or the caller's own content.
 * `ButtonWrapper` gets the variant for its surface, and the text parts share the same look.
 */
import { ButtonSpinner } from '#/components/base/ButtonSpinner'
import { ButtonSubtext } from '#/components/base/ButtonSubtext'
import { ButtonText, type ButtonTextProps } from '#/components/base/ButtonText'
import { ButtonWrapper, type ButtonWrapperProps } from '#/components/base/ButtonWrapper'

export type ButtonProps = Omit<ButtonWrapperProps, 'children' | 'onPress' | 'disabled'> & {
  /** The label, or content of the caller's own. */
  children?: React.ReactNode
  /** A second line under the label. */
  subtext?: string
  tone?: ButtonTextProps['tone']
  disabled?: boolean
  /** Shows a spinner in place of the content and ignores presses. */
  loading?: boolean
  /**
   * Called without the press event.
   */
  onPress?: () => void
}

export function Button({
  children,
  subtext,
  tone,
  variant = 'primary',
  disabled = false,
  loading = false,
  onPress,
  ...rest
}: ButtonProps) {
  // Only a string counts as a label. Other content is drawn as it is, and `subtext` is then left
  // out. While loading, the spinner replaces the text, so the label is handed to screen readers
  // instead.
  const label = typeof children === 'string' ? children : undefined
  const look = { tone, variant, disabled }
  return (
    <ButtonWrapper
      accessibilityLabel={loading ? label : undefined}
      aria-busy={loading || undefined}
      {...rest}
      variant={variant}
      disabled={disabled}
      onPress={loading || disabled ? undefined : () => onPress?.()}
    >
      {loading ? (
        <ButtonSpinner variant={variant} />
      ) : label ? (
        <>
          <ButtonText {...look}>{label}</ButtonText>
          {subtext ? <ButtonSubtext {...look}>{subtext}</ButtonSubtext> : null}
        </>
      ) : (
        children
      )}
    </ButtonWrapper>
  )
}
