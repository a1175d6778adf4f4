import type { ButtonVariant } from '#/components/base/buttonVariants'
import { Spinner } from '#/components/base/Spinner'
import { colorOf, LightPalette } from '#/design/palettes'

/** Turns in a button while its press is being worked on. */
export function ButtonSpinner({ variant, testID }: { variant: ButtonVariant; testID?: string }) {
  const { buttonText } = LightPalette
  // The fill of a floating button is the colour of the other variants' spinner: there it is white.
  const name = variant === 'floating' ? 'primary' : variant
  return (
    <Spinner
      aria-hidden
      size="small"
      testID={testID}
      color={colorOf(buttonText, name) ?? buttonText.secondary}
    />
  )
}
