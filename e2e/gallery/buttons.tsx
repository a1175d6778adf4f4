/*
 * Supplies the gallery's examples of buttons as a map from a name to a component that takes no
 * required props. Variants and SaveQr hold the markup that several entries share, and the entries
 * hand them flags such as disabled or loading, which travel on by prop spreading. Nothing here
 * keeps state, and the buttons have no press handlers, so what is drawn depends on the props
 * alone.
 */
import { Button, type ButtonProps } from '#/components/base/Button'
import { buttonVariants } from '#/components/base/buttonVariants'
import { IconButton } from '#/components/base/IconButton'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Margin } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { Download } from '#/design/icons/Download'
import { Share } from '#/design/icons/Share'
import type { Examples } from './examples.ts'
import { Column, Row } from './layout.tsx'

/**
 * Draws one button for each entry of buttonVariants, so a variant added there shows up in the
 * plain, disabled and loading examples at once. The caller's props are spread before variant, so
 * the variant from the list wins over one passed in.
 */
const Variants = (props: ButtonProps) => (
  <Column>
    {buttonVariants.map((variant) => (
      <Button key={variant} {...props} variant={variant}>{`${variant} button`}</Button>
    ))}
  </Column>
)

/**
 * The const assertion keeps the literal types; as a plain string array the entries could not be
 * checked against the tones that Button accepts.
 */
const tones = ['contrast', 'default', 'subtle', 'action'] as const

/**
 * Props are spread last here, the reverse of Variants, so a caller can replace the variant, the
 * width or the label as well as add a flag.
 */
const SaveQr = (props: ButtonProps) => (
  <IconButton variant="ghost-bold" width="auto" accessibilityLabel="Save QR" {...props}>
    <Download size={24} tone="action" style={Margin.right.s} />
    <Text scale="s" weight="bold" tone="action">
      Save QR
    </Text>
  </IconButton>
)

/**
 * The tones entry runs through false and then true, and through the four tones for each: eight
 * buttons, the enabled ones first. A tone serves as key twice, which is allowed because the two
 * inner arrays are separate key scopes for React.
 */
export const buttons: Examples = {
  Button: Variants,
  'Button, disabled': () => <Variants disabled />,
  'Button, loading': () => <Variants loading />,
  'Button, tones': () => (
    <Row style={{ padding: 16 }}>
      {[false, true].map((disabled) =>
        tones.map((tone) => (
          <Button
            key={tone}
            variant="ghost-bold"
            width="auto"
            tone={tone}
            disabled={disabled}
            style={Margin.right.s}
          >
            {tone}
          </Button>
        )),
      )}
    </Row>
  ),
  'Button, shapes': () => (
    <Column>
      <Button>A long label stands on two lines on a small screen</Button>
      <Button appearance="rectangle" subtext="With a second line">
        Rectangle
      </Button>
      <Button appearance="roundedBottom">Rounded bottom</Button>
      <Row>
        <Button appearance="round" accessibilityLabel="Share">
          <Share size={20} tone="utility" />
        </Button>
        <Button appearance="rectangle" width={60} height={60} accessibilityLabel="Share">
          <Share size={24} tone="utility" />
        </Button>
      </Row>
    </Column>
  ),
  // The second SaveQr differs from the first by its loading flag alone, so the two can be compared
  // side by side.
  IconButton: () => (
    <Row style={{ padding: 16 }}>
      <SaveQr />
      <SaveQr loading />
      <IconButton width="auto" style={{ paddingHorizontal: 16 }}>
        <Share size={24} tone="utility" style={Margin.right.s} />
        Share
      </IconButton>
      <IconButton width="auto" disabled style={{ paddingHorizontal: 16 }}>
        Not now
      </IconButton>
    </Row>
  ),
  SubmitButton: () => (
    <Column>
      <SubmitButton>Send Application</SubmitButton>
      <SubmitButton disabled>Send Application</SubmitButton>
      <SubmitButton loading>Send Application</SubmitButton>
      <SubmitButton variant="ghost">Skip</SubmitButton>
    </Column>
  ),
}
