/*
 * Draws a title through `Text`, with defaults for size, tone and weight that depend on its type.
 */
import { StyleSheet } from 'react-native'
import { Text, type TextProps } from '#/components/base/Text'

export type HeadingProps = Omit<TextProps, 'children' | 'accessibilityLabel'> & {
  children?: string
  type?: 'primary' | 'secondary'
}

/** A title: capitals on screen, the text as written for screen readers. */
export function Heading({
  children,
  type = 'primary',
  scale,
  tone,
  weight = 'heading',
  style,
  ...rest
}: HeadingProps) {
  // An empty title would otherwise still be announced, as the word "Heading" alone.
  if (!children) return null
  // `weight` counts only for primary headings; secondary ones are always "subheading".
  const primary = type === 'primary'
  return (
    <Text
      accessibilityRole="header"
      {...rest}
      accessibilityLabel={`${children} Heading`}
      scale={scale ?? (primary ? 'xl' : 'm')}
      tone={tone ?? (primary ? 'contrast' : 'subtle')}
      weight={primary ? weight : 'subheading'}
      style={[styles.capitals, style]}
    >
      {children}
    </Text>
  )
}

const styles = StyleSheet.create({ capitals: { textTransform: 'uppercase' } })
