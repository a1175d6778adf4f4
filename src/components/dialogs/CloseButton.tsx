import { Button, type ButtonProps } from '#/components/base/Button'
import { Close } from '#/design/icons/Close'

type CloseButtonProps = ButtonProps & { size: number; color: string }

/** The cross in the corner of a dialog. */
export function CloseButton({ size, color, ...rest }: CloseButtonProps) {
  return (
    <Button
      appearance="rectangle"
      variant="ghost"
      width={60}
      height={60}
      accessibilityLabel="Close"
      {...rest}
    >
      <Close size={size} color={color} />
    </Button>
  )
}
