/*
 * Fills an overlay with a list of options that narrows while the user types, and reports the pick
 * or the cancel to the caller. The outer component owns the overlay, the padding around the screen
 * edges and the initial focus. The inner one owns the typed text, so typing renders only the panel
 * again. On every render the list is worked out anew from `items` and that text, and nothing
 * filtered is stored. Neither component closes itself: the caller must unmount it after `onChoose`
 * or `onCancel`.
 */
import { useEffect, useRef, useState } from 'react'
import { FlatList, type HostInstance, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Button } from '#/components/base/Button'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { Overlay } from '#/components/dialogs/Overlay'
import { InputBoxText } from '#/components/form/parts'
import { searchFor } from '#/core/utils/textSearch'
import { DarkPalette } from '#/design/palettes'
import { ThemeProvider, useTheme } from '#/design/theme'
import { Accessibility, BorderRadius, Spacing } from '#/design/tokens'
import { keyboard } from '#/platform/keyboard'
import type { Option } from '#/platform/OptionPicker'

export type SearchableOption<Value> = Option<Value> & {
  /** Unique among the options, and the field's value once chosen. */
  key: string
  /** A second text that the filter looks into. */
  searchKey?: string
}

type OptionSearchProps<Value> = {
  label: string
  items: readonly SearchableOption<Value>[]
  /** The key of the chosen option. */
  current: unknown
  placeholder?: string
  /**
   * Receives the option's `value`, whereas `current` is compared with its `key`.
   */
  onChoose: (value: Value) => void
  onCancel: () => void
}

/** A whole screen of options with a box to filter them. */
export function OptionSearch<Value>({ label, onCancel, ...list }: OptionSearchProps<Value>) {
  const screen = useRef<HostInstance>(null)
  const { top, bottom } = useSafeAreaInsets()
  // The inset counts only once it outgrows the normal padding: with `top` at 0 the choice is
  // between `Spacing.xl` and `Spacing.s` alone. These sides override the `padding` of
  // `styles.screen`.
  const room = {
    paddingTop: Math.max(Spacing.xl, top + Spacing.s),
    paddingBottom: Math.max(Spacing.xl, bottom + Spacing.s),
  }
  // All options first: a focused filter would bring up the keyboard.
  useEffect(() => {
    // The empty dependency list runs this once, after mounting. Run on later renders, it would
    // take the focus from the filter while the user types.
    keyboard.dismiss()
    screen.current?.focus()
  }, [])
  // The backdrop is nearly black in every theme, so the Cancel button gets the dark palette, while
  // the options keep the theme around them.
  return (
    <Overlay label={label} onClose={onCancel}>
      <View ref={screen} tabIndex={-1} style={[styles.screen, room]}>
        <Options<Value> {...list} />
        <ThemeProvider palette={DarkPalette}>
          <Button variant="secondary" onPress={onCancel} style={styles.cancel}>
            Cancel
          </Button>
        </ThemeProvider>
      </View>
    </Overlay>
  )
}

function Options<Value>({
  items,
  current,
  placeholder = 'Type to search...',
  onChoose,
}: Omit<OptionSearchProps<Value>, 'label' | 'onCancel'>) {
  const palette = useTheme()
  const [typed, setTyped] = useState('')
  // The array that `typed` belongs to. It is compared by identity, so an equal list in a new array
  // also empties the box; callers should pass the same array while the options stay the same.
  const [filtered, setFiltered] = useState(items)
  // Other options make an old filter meaningless.
  if (filtered !== items) {
    // Setting state while rendering makes React render again before it shows anything, so new
    // options never appear under the old text. This line also ends the repetition, as the
    // condition is false on the next pass.
    setFiltered(items)
    setTyped('')
  }
  return (
    <Panel>
      <InputBoxText
        accessibilityLabel={placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        placeholder={placeholder}
        placeholderTextColor={palette.text.subtle}
        value={typed}
        onChangeText={setTyped}
        style={[styles.filter, { borderBottomColor: palette.background.accent }]}
      />
      <FlatList
        data={matching(items, typed)}
        keyExtractor={({ key }) => key}
        keyboardDismissMode="on-drag"
        // The first tap closes the keyboard, which hides half of the options.
        keyboardShouldPersistTaps="never"
        ListEmptyComponent={<Text style={styles.none}>No matches</Text>}
        renderItem={({ item }) => (
          <Touchable
            aria-current={item.key === current}
            accessibilityState={{ selected: item.key === current }}
            onPress={() => onChoose(item.value)}
            style={styles.option}
          >
            <Text weight={item.key === current ? 'bold' : 'regular'}>{item.label}</Text>
          </Touchable>
        )}
      />
    </Panel>
  )
}

/**
 * Keeps the order of `items` and returns the same objects, so callers get their full item type
 * back. An item stays when either of its texts matches.
 */
export function matching<Item extends { label: string; searchKey?: string }>(
  items: readonly Item[],
  typed: string,
): readonly Item[] {
  const matches = searchFor(typed)
  return items.filter(({ label, searchKey }) => matches(label) || matches(searchKey))
}

/**
 * The hidden overflow clips the scrolling rows at the rounded corners.
 */
const Panel = styled(View, ({ background }) => ({
  flex: 1,
  overflow: 'hidden',
  borderRadius: BorderRadius,
  backgroundColor: background.level0,
}))

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    gap: Spacing.m,
    padding: Spacing.xl,
    backgroundColor: 'rgba(0, 0, 0, 0.85)',
    outlineWidth: 0,
  },
  filter: {
    marginHorizontal: 0,
    paddingHorizontal: Spacing.m,
    borderRadius: 0,
    borderBottomWidth: 1,
  },
  option: {
    justifyContent: 'center',
    minHeight: Accessibility.minHeight,
    paddingHorizontal: Spacing.m,
    paddingVertical: Spacing.s,
  },
  none: { padding: Spacing.m, textAlign: 'center' },
  cancel: { alignSelf: 'center', width: 'auto', paddingHorizontal: Spacing.l },
})
