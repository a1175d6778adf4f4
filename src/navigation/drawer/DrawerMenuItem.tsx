import { StyleSheet, useWindowDimensions } from 'react-native'
import { Text } from '#/components/base/Text'
import { ListItem, type ListItemProps } from '#/components/lists/ListItem'
import type { IconComponent } from '#/design/icons/icon'
import { Spacing } from '#/design/tokens'

/** How far the titles follow a large font of the device. */
const LARGEST = 1.5
/** The width of a screen whose menu just holds the longest word at its normal size. */
const WORD = 240

type DrawerMenuItemProps = Omit<ListItemProps, 'icon'> & { icon: IconComponent; title: string }

export function DrawerMenuItem({ icon: Icon, title, ...rest }: DrawerMenuItemProps) {
  const largest = Math.min(useWindowDimensions().width / WORD, LARGEST)
  return (
    <ListItem
      thumbnail={<Icon size={20} tone="default" />}
      noActionMargin
      accessibilityLabel={`Drawer Menu ${title} Option`}
      style={styles.row}
      {...rest}
    >
      <Text weight="subheading" scale="l" numberOfLines={2} maxFontSizeMultiplier={largest}>
        {title}
      </Text>
    </ListItem>
  )
}

const styles = StyleSheet.create({ row: { minHeight: Spacing.xxl } })
