import { cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react'
import { Platform, StyleSheet, View, type ViewProps } from 'react-native'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { ListItemSection, type SectionContent } from '#/components/lists/ListItemSection'
import { UnreadIndicator } from '#/components/lists/listParts'
import { type ActionSheetOptions, showActionSheet } from '#/components/sheets/showActionSheet'
import { counted } from '#/core/utils/format'
import { AngleRight } from '#/design/icons/AngleRight'
import { HorizontalEllipses } from '#/design/icons/HorizontalEllipses'
import type { IconProps } from '#/design/icons/icon'
import { type BackgroundName, colorOf } from '#/design/palettes'
import { useTheme } from '#/design/theme'
import { IconSizes, Spacing } from '#/design/tokens'

type Icon = ReactElement<IconProps>

export type ListItemProps = Omit<ViewProps, 'children'> & {
  /** The left side; `children` replace its title. */
  primary?: SectionContent
  children?: ReactNode
  /** The right side. */
  secondary?: SectionContent
  /** How many messages are unread; above 0 it replaces the primary detail. */
  badgeCount?: number
  icon?: Icon | ((props: { size: number }) => ReactNode)
  /** Drawn before everything else. */
  thumbnail?: ReactNode
  description?: string
  descriptionNode?: ReactNode
  onPress?: () => void
  /** The row's action sheet; the row then ends in the button that opens it. */
  actions?: ActionSheetOptions
  showActionIcon?: boolean
  actionIcon?: Icon
  noActionMargin?: boolean
  actionIconLeftSpacing?: { marginLeft: number }
  noContentIndent?: boolean
  background?: BackgroundName
}

/** The row of nearly every list. What is not listed above goes to its content block. */
export function ListItem({
  primary,
  children,
  secondary,
  badgeCount = 0,
  icon,
  thumbnail,
  description,
  descriptionNode,
  onPress,
  actions,
  showActionIcon = true,
  actionIcon = <AngleRight size={IconSizes.s} />,
  noActionMargin,
  actionIconLeftSpacing,
  noContentIndent,
  background,
  style,
  ...rest
}: ListItemProps) {
  const palette = useTheme()
  const left: SectionContent = { ...primary, title: children ?? primary?.title }
  if (badgeCount > 0) {
    left.detail = counted(badgeCount, 'New Message')
    left.detailIcon = <UnreadIndicator />
  }
  const hasRight = secondary && (secondary.title || secondary.detail || secondary.detailIcon)

  const line = [styles.row, { backgroundColor: colorOf(palette.background, background) }]
  const content = (
    <>
      {thumbnail}
      <View
        accessible
        {...(onPress && pressable(onPress))}
        {...rest}
        style={[styles.content, !noContentIndent && styles.indent, style]}
      >
        {icon && sized(icon)}
        <View style={[styles.primary, !hasRight && styles.last]}>
          <ListItemSection {...left} />
        </View>
        {hasRight && (
          <View style={styles.secondary}>
            <ListItemSection {...secondary} />
          </View>
        )}
      </View>
      {actions ? (
        <Touchable
          accessibilityLabel="View actions"
          underlayColor={palette.background.accent}
          style={styles.actions}
          onPress={() => showActionSheet(actions)}
        >
          <HorizontalEllipses size={IconSizes.m} tone="nonessential" />
        </Touchable>
      ) : onPress && showActionIcon ? (
        cloneElement(actionIcon, {
          tone: 'nonessential',
          style: !noActionMargin && [styles.last, actionIconLeftSpacing],
        })
      ) : onPress || hasRight ? (
        <View style={styles.last} />
      ) : null}
    </>
  )
  // Lists are long, so a row that has nothing below it is made of no more views than it needs.
  const hasMore = Boolean(descriptionNode || description)
  const parts = hasMore ? (
    <>
      <View style={line}>{content}</View>
      {descriptionNode ? <View style={styles.descriptionNode}>{descriptionNode}</View> : null}
      {description ? <Text style={styles.description}>{description}</Text> : null}
    </>
  ) : (
    content
  )
  return onPress ? (
    <Touchable
      accessible={false}
      tabIndex={-1}
      underlayColor={palette.background.accent}
      style={!hasMore && line}
      onPress={onPress}
    >
      {parts}
    </Touchable>
  ) : (
    <View style={!hasMore && line}>{parts}</View>
  )
}

/**
 * The whole row takes touches, but its content block alone is the button that screen readers and
 * keyboards find: beside it there may be another.
 */
function pressable(onPress: () => void) {
  const accessibilityRole = 'button' as const
  // VoiceOver would offer "activate" as one more action of each row.
  if (Platform.OS === 'ios') return { accessibilityRole, onAccessibilityTap: onPress }
  const accessibilityActions = [{ name: 'activate' }]
  return { accessibilityRole, accessibilityActions, onAccessibilityAction: onPress }
}

function sized(icon: NonNullable<ListItemProps['icon']>): ReactNode {
  if (typeof icon === 'function') return icon({ size: IconSizes.l })
  return isValidElement(icon) ? cloneElement(icon, { size: IconSizes.l }) : icon
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.m,
    minHeight: 70,
    paddingVertical: Spacing.s,
  },
  indent: { paddingLeft: Spacing.m },
  primary: { flex: 1 },
  last: { marginRight: Spacing.m },
  secondary: { alignItems: 'flex-end' },
  actions: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingLeft: Spacing.s,
    paddingRight: Spacing.m,
  },
  descriptionNode: { alignItems: 'center', paddingLeft: Spacing.m },
  description: { padding: Spacing.s },
})
