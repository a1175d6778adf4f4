import { Dimensions, StyleSheet } from 'react-native'
import { Text } from '#/components/base/Text'
import { ListItem, type ListItemProps } from '#/components/lists/ListItem'
import type { IconComponent } from '#/design/icons/icon'
import { Spacing } from '#/design/tokens'

/** The width of a screen whose menu just holds the longest word at its normal size. */
const WORD = 240
/** How far the titles follow a large font of the device. */
const LARGEST = Math.min(Dimensions.get('window').width / WORD, 1.5)

type DrawerMenuItemProps = Omit<ListItemProps, 'icon'> & { icon: IconComponent; title: string }

export function DrawerMenuItem({ icon: Icon, title, ...rest }: DrawerMenuItemProps) {
  return (
    <ListItem
      thumbnail={<Icon size={20} tone="default" />}
      noActionMargin
      accessibilityLabel={`Drawer Menu ${title} Option`}
      style={styles.row}
      {...rest}
    >
      <Text weight="subheading" scale="l" numberOfLines={2} maxFontSizeMultiplier={LARGEST}>
        {title}
      </Text>
    </ListItem>
  )
}

const styles = StyleSheet.create({ row: { minHeight: Spacing.xxl } })
