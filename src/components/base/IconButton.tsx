/*
 * Lays out its children in a row within a `ButtonWrapper`, or shows a spinner in their place while
 * loading.
 */
import { Children } from 'react'
import { StyleSheet } from 'react-native'
import type { ButtonProps } from '#/components/base/Button'
import { ButtonSpinner } from '#/components/base/ButtonSpinner'
import { ButtonText } from '#/components/base/ButtonText'
import { ButtonWrapper } from '#/components/base/ButtonWrapper'

/** A button with an icon and a label side by side. */
export function IconButton({
  children,
  tone,
  variant = 'primary',
  disabled = false,
  loading = false,
  onPress,
  style,
  ...rest
}: Omit<ButtonProps, 'subtext'>) {
  // Strings among the children are wrapped in `ButtonText`, because React Native can't draw bare
  // strings in a view. Other children, such as icons, pass through unchanged and take no `tone` or
  // `variant` from here.
  return (
    <ButtonWrapper
      aria-busy={loading || undefined}
      {...rest}
      variant={variant}
      disabled={disabled}
      onPress={disabled ? undefined : () => onPress?.()}
      style={[styles.row, style]}
    >
      {loading ? (
        <ButtonSpinner variant={variant} testID="icon-button-loading-indicator" />
      ) : (
        Children.map(children, (child) =>
          typeof child === 'string' ? (
            <ButtonText tone={tone} variant={variant} disabled={disabled}>
              {child}
            </ButtonText>
          ) : (
            child
          ),
        )
      )}
    </ButtonWrapper>
  )
}

/**
 * Replaces the frame's column direction and its minimum sizes, as the wrapper applies this style
 * after its own.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', minWidth: 48, minHeight: 48 } })
