import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { themedStyles } from '#/design/theme'
import { Spacing } from '#/design/tokens'

/** Between two rows. */
export const ListItemDivider = styled(View, (palette) => ({
  borderBottomWidth: 1,
  borderBottomColor: palette.background.accent,
}))

/** Between two sections. */
export const ListItemSectionDivider = styled(View, (palette) => ({
  borderBottomWidth: Spacing.m,
  borderBottomColor: palette.background.accent,
}))

/** The dot that marks what has not been read. */
export const UnreadIndicator = styled(View, (palette) => ({
  width: 12,
  height: 12,
  borderRadius: 6,
  backgroundColor: palette.background.action,
}))

/** For the content of a list on the base surface. */
export const listContentStyles = themedStyles((palette) => ({
  backgroundColor: palette.background.level0,
}))
