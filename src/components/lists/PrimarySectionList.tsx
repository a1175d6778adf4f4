/*
 * Gives `SectionList` the window size, scroll component, end padding and memoised rows that
 * `PrimaryFlatList` has.
 */
import type { Ref } from 'react'
import { SectionList, type SectionListProps } from 'react-native'
import { keepRows } from '#/components/lists/keepRows'
import { type LevelProps, listEnd, WINDOW_SIZE } from '#/components/lists/PrimaryFlatList'
import { renderScrollComponent } from '#/components/lists/scrollComponent'
import { useTheme } from '#/design/theme'

export type PrimarySectionListProps<Item, Section> = SectionListProps<Item, Section> &
  LevelProps & { ref?: Ref<SectionList<Item, Section>> }

export function PrimarySectionList<Item, Section>({
  level,
  renderItem,
  style,
  contentContainerStyle,
  ...rest
}: PrimarySectionListProps<Item, Section>) {
  // A list without a `level` gets `level1` too.
  const { level0, level1 } = useTheme().background
  // Props before `rest` are defaults that a caller may replace. `keepRows` compares the caller's
  // `renderItem`, so a function made anew on each render draws all mounted rows again.
  return (
    <SectionList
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
