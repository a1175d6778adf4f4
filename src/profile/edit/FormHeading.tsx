import { StyleSheet, View } from 'react-native'
import { Heading, type HeadingProps } from '#/components/base/Heading'
import { getInfoIcon, IconTooltip } from '#/components/form/IconTooltip'
import { Spacing } from '#/design/tokens'
import { SectionHeadingWithIconContainer } from '#/profile/layout'

type FormHeadingProps = Pick<HeadingProps, 'scale'> & {
  children: string
  /** Offers an explanation behind an info button. */
  tooltipText?: string
}

/** Begins a group of fields. */
export function FormHeading({ children, scale = 's', tooltipText }: FormHeadingProps) {
  return (
    <SectionHeadingWithIconContainer style={styles.strip}>
      <Heading scale={scale}>{children}</Heading>
      {tooltipText ? (
        <View style={styles.button}>
          <IconTooltip
            icon={getInfoIcon()}
            tooltipText={tooltipText}
            accessibilityLabel="Info Tooltip"
          />
        </View>
      ) : null}
    </SectionHeadingWithIconContainer>
  )
}

const styles = StyleSheet.create({
  strip: { padding: Spacing.m },
  // The button is larger than the line of text that it stands in.
  button: { marginVertical: -Spacing.m },
})
