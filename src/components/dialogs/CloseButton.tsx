/*
 * Draws a cross inside a CornerButton.
 */
import type { ButtonProps } from '#/components/base/Button'
import { CornerButton } from '#/components/base/CornerButton'
import { Close } from '#/design/icons/Close'

type CloseButtonProps = ButtonProps & { size: number; color: string }

/** The cross in the corner of a dialog. */
export function CloseButton({ size, color, ...rest }: CloseButtonProps) {
  // `rest` follows the label, so a caller can replace 'Close'; `size` and `color` go to the cross
  // alone.
  return (
    <CornerButton accessibilityLabel="Close" {...rest}>
      <Close size={size} color={color} />
    </CornerButton>
  )
}
