/*
 * Lays out a titled section with an icon, and a row with a bold label for use inside it. A plain
 * string as content gets the subtle text style and is trimmed; other content is placed as it is
 * and brings its own styling.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import type { IconComponent } from '#/design/icons/icon'
import { IconSizes, Spacing } from '#/design/tokens'

type QrContentItemProps = { title: string; Icon: IconComponent; children: ReactNode }

/** A section of a code's details. */
export const QrContentItem = ({ title, Icon, children }: QrContentItemProps) => (
  <View style={styles.section}>
    <View style={styles.heading}>
      <Icon size={IconSizes.m} />
      <Text weight="bold" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </View>
    <View style={styles.content}>
      {typeof children === 'string' ? (
        <Text tone="subtle" scale="s">
          {children.trim()}
        </Text>
      ) : (
        children
      )}
    </View>
  </View>
)

/**
 * Nesting the label in the outer text lets a long value wrap as one paragraph. No space is added
 * between them, so labels end with their own, as in "Notes: ".
 */
export const QrInfoRow = ({ label, children }: { label: string; children: string }) => (
  <Text scale="s">
    <Text weight="bold" scale="s">
      {label}
    </Text>
    {children}
  </Text>
)

/**
 * The content's indent adds up the heading's left padding, the icon and the title's left margin,
 * so a change to one of these must be made there too.
 */
const styles = StyleSheet.create({
  section: { minHeight: 70, paddingVertical: Spacing.s, paddingRight: Spacing.m },
  heading: { flexDirection: 'row', alignItems: 'center', paddingLeft: Spacing.m },
  title: { flex: 1, marginLeft: Spacing.m },
  // In line with the title.
  content: { marginTop: Spacing.xs, paddingLeft: 2 * Spacing.m + IconSizes.m },
})
