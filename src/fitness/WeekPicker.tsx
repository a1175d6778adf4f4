/*
 * Draws a row of week tabs in the dark palette and reports the one that is pressed. The choice
 * itself belongs to the caller: a press goes out through onSelect, and the mark moves only when
 * selected comes back changed. Tab sizes are calculated from the font scale instead of measured,
 * so the list can open near the selected week at once.
 */
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { sideways } from '#/components/layout/sideways'
import { LARGEST_IN_BARS } from '#/components/navigation/sizes'
import { DarkPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { WeekSelector } from '#/training/kit/containers'

type WeekPickerProps = {
  /** The number of weeks. */
  weeks: number
  /** Counted from 1. */
  selected: number
  /**
   * Gets the week counted from 1, and is also called when the selected week is pressed again.
   */
  onSelect: (week: number) => void
}

/** The room for a label at the font's normal size. */
const LABEL = { width: 72, height: Spacing.l }

/** A strip of weeks to choose from. */
export function WeekPicker({ weeks, selected, onSelect }: WeekPickerProps) {
  // Capped at the same limit as the label's maxFontSizeMultiplier, so the box and its text stop
  // growing together.
  const fontScale = Math.min(useWindowDimensions().fontScale, LARGEST_IN_BARS)
  // At a scale of 1 this is 72 + 2 * 16 = 104. getItemLayout relies on each tab having exactly
  // this width: with week 5 selected the list opens at index 3, offset 312, which leaves week 4 in
  // view before it.
  const width = LABEL.width * fontScale + 2 * Spacing.m
  const maxHeight = LABEL.height * fontScale + 2 * Spacing.m
  return (
    <ThemeProvider palette={DarkPalette}>
      <FlatList
        {...sideways}
        role="tablist"
        data={Array.from({ length: weeks }, (_, index) => index + 1)}
        extraData={selected}
        keyExtractor={String}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        initialScrollIndex={Math.max(0, selected - 2)}
        style={[styles.strip, { maxHeight }]}
        renderItem={({ item: week }) => (
          <Touchable
            role="tab"
            aria-selected={week === selected}
            onPress={() => onSelect(week)}
            style={[styles.week, { width }]}
          >
            <WeekSelector>
              <Text
                scale="l"
                weight="heading"
                numberOfLines={1}
                maxFontSizeMultiplier={LARGEST_IN_BARS}
                tone={week === selected ? 'utility' : 'nonessential'}
              >
                {`Week ${week}`}
              </Text>
            </WeekSelector>
          </Touchable>
        )}
      />
    </ThemeProvider>
  )
}

/**
 * Made at module level, where no hook can run, so the ground names DarkPalette directly and has to
 * match the palette given to the provider.
 */
const styles = StyleSheet.create({
  strip: {
    flexGrow: 0,
    flexShrink: 0,
    backgroundColor: DarkPalette.background.level0,
  },
  week: { alignItems: 'center' },
})
