import { type ButtonVariant, buttonLooks } from '#/components/base/buttonVariants'
import { Spinner } from '#/components/base/Spinner'
import { LightPalette } from '#/design/palettes'

/** Turns in a button while its press is being worked on: white on a fill, else in the action colour. */
export function ButtonSpinner({ variant, testID }: { variant: ButtonVariant; testID?: string }) {
  const { primary, secondary } = LightPalette.buttonText
  const color = buttonLooks[variant].fill ? primary : secondary
  return <Spinner aria-hidden size="small" testID={testID} color={color} />
}
