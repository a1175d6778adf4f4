import { Button, type ButtonProps } from '#/components/base/Button'

/** The bar that ends a form or a page. */
export function SubmitButton(props: ButtonProps) {
  return <Button appearance="rectangle" variant="floating" {...props} />
}
