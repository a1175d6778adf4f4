import type { Ref } from 'react'
import { FlatList, type FlatListProps, StyleSheet } from 'react-native'
import { keepRows } from '#/components/lists/keepRows'
import { renderScrollComponent } from '#/components/lists/scrollComponent'
import { useTheme } from '#/design/theme'
import { Spacing } from '#/design/tokens'

export type LevelProps = {
  /** 0 lies on the base surface, any other on the layer above it. */
  level?: number
}

/** How many screens of rows exist at a time: enough to scroll fast, few enough for an old phone. */
export const WINDOW_SIZE = 9

/** The account tab rises out of the tab bar and would cover the start of the last row. */
export const listEnd = StyleSheet.create({ clear: { paddingBottom: Spacing.l } }).clear

export type PrimaryFlatListProps<Item> = FlatListProps<Item> &
  LevelProps & { ref?: Ref<FlatList<Item>> }

export function PrimaryFlatList<Item>({
  level,
  renderItem,
  style,
  contentContainerStyle,
  ...rest
}: PrimaryFlatListProps<Item>) {
  const { level0, level1 } = useTheme().background
  return (
    <FlatList
      windowSize={WINDOW_SIZE}
      renderScrollComponent={renderScrollComponent}
      keyboardShouldPersistTaps="handled"
      {...rest}
      renderItem={renderItem && keepRows(renderItem)}
      style={[{ backgroundColor: level === 0 ? level0 : level1 }, style]}
      contentContainerStyle={[listEnd, contentContainerStyle]}
    />
  )
}
