import { StyleSheet } from 'react-native'
import { Text } from '#/components/base/Text'
import { ListItem, type ListItemProps } from '#/components/lists/ListItem'
import type { IconComponent } from '#/design/icons/icon'
import { Spacing } from '#/design/tokens'

/** How far the titles follow a large font of the device: a narrow menu has to hold the longest word. */
const LARGEST = 1.5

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
