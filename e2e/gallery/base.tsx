import { Button } from '#/components/base/Button'
import { buttonVariants } from '#/components/base/buttonVariants'
import { Heading } from '#/components/base/Heading'
import { IconButton } from '#/components/base/IconButton'
import { LoadingView } from '#/components/base/LoadingView'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Margin } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { Download } from '#/design/icons/Download'
import { Share } from '#/design/icons/Share'
import type { Examples } from './examples.ts'
import { Column, Row } from './layout.tsx'

const scales = ['xxs', 'xs', 's', 'm', 'l', 'xl', 'xxl'] as const
const tones = ['contrast', 'subtle', 'nonessential', 'action', 'positive', 'negative'] as const

export const base: Examples = {
  Text: () => (
    <Column>
      <Row>
        {scales.map((scale) => (
          <Text key={scale} scale={scale}>
            {scale}
          </Text>
        ))}
      </Row>
      <Text weight="heading">Heading face</Text>
      <Text weight="subheading">Subheading face</Text>
      <Text weight="bold">Bold body face</Text>
      <Row>
        {tones.map((tone) => (
          <Text key={tone} tone={tone}>
            {tone}
          </Text>
        ))}
      </Row>
      <Text tone="action" onPress={() => undefined}>
        A link in a text
      </Text>
    </Column>
  ),
  Heading: () => (
    <Column>
      <Heading>Connections</Heading>
      <Heading type="secondary">Your recruiter</Heading>
    </Column>
  ),
  Button: () => (
    <Column>
      {buttonVariants.map((variant) => (
        <Button key={variant} variant={variant}>{`${variant} button`}</Button>
      ))}
    </Column>
  ),
  'Button, disabled': () => (
    <Column>
      {buttonVariants.map((variant) => (
        <Button key={variant} variant={variant} disabled>{`${variant} button`}</Button>
      ))}
    </Column>
  ),
  'Button, loading': () => (
    <Column>
      {buttonVariants.map((variant) => (
        <Button key={variant} variant={variant} loading>{`${variant} button`}</Button>
      ))}
    </Column>
  ),
  'Button, shapes': () => (
    <Column>
      <Button>A long label stands on two lines on a small screen</Button>
      <Button appearance="rectangle">Rectangle</Button>
      <Button appearance="roundedBottom">Rounded bottom</Button>
      <Row>
        <Button appearance="round" accessibilityLabel="Share">
          <Share size={20} tone="utility" />
        </Button>
        <IconButton variant="ghost-bold" width="auto">
          <Download size={24} tone="action" style={Margin.right.s} />
          <Text scale="s" weight="bold" tone="action">
            Save QR
          </Text>
        </IconButton>
      </Row>
      <SubmitButton>Send Application</SubmitButton>
    </Column>
  ),
  LoadingView: () => (
    <Column>
      <Text>Something is on its way to the page below this layer.</Text>
      <Button>Covered</Button>
      <LoadingView accessibilityLabel="Navigating" />
    </Column>
  ),
}
