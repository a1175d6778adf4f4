import { StyleSheet } from 'react-native'
import { Heading, type HeadingProps } from '#/components/base/Heading'
import { InfoTooltip } from '#/components/form/InfoTooltip'
import { Spacing } from '#/design/tokens'
import { SectionHeadingWithIconContainer } from '#/profile/layout'

type FormHeadingProps = Pick<HeadingProps, 'scale'> & {
  children: string
  /** Shown as a tooltip behind an info button. */
  tooltipText?: string
}

/** Heading of a group of fields. */
export function FormHeading({ children, scale = 's', tooltipText }: FormHeadingProps) {
  return (
    <SectionHeadingWithIconContainer style={styles.strip}>
      <Heading scale={scale}>{children}</Heading>
      {tooltipText ? <InfoTooltip tooltipText={tooltipText} /> : null}
    </SectionHeadingWithIconContainer>
  )
}

const styles = StyleSheet.create({ strip: { padding: Spacing.m } })
