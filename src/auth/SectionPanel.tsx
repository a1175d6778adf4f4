import { StyleSheet, useWindowDimensions, type ViewProps } from 'react-native'
import { Button, type ButtonProps } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { FormFailure } from '#/components/form/FormFailure'
import { Panel, PanelFooter, PanelHead } from '#/components/panels/Panel'
import { Spacing } from '#/design/tokens'

type SectionPanelProps = ViewProps & {
  title: string
  /** Shown in a banner below the title. */
  error?: unknown
}

/** The card of an auth screen, usually with a form. */
export function SectionPanel({ title, error, style, children, ...rest }: SectionPanelProps) {
  const { height } = useWindowDimensions()
  return (
    <Panel {...rest} style={[styles.panel, { minHeight: height * 0.4 }, style]}>
      <PanelHead>
        <Heading type="secondary" style={styles.title}>
          {title}
        </Heading>
      </PanelHead>
      <FormFailure>{error ? String(error) : undefined}</FormFailure>
      {children}
    </Panel>
  )
}

/** The button in the card's footer. */
export function PanelButton(props: ButtonProps) {
  return (
    <PanelFooter>
      <Button appearance="roundedBottom" {...props} />
    </PanelFooter>
  )
}

const styles = StyleSheet.create({
  panel: { marginBottom: Spacing.m },
  title: { textAlign: 'center' },
})
