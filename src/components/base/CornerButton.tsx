import { Button, type ButtonProps } from '#/components/base/Button'

/** A button in a corner of the screen that shows an icon alone. */
export function CornerButton(props: ButtonProps) {
  return <Button appearance="rectangle" variant="ghost" width={60} height={60} {...props} />
}
