import { useRef } from 'react'
import {
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  type TextInputInstance,
} from 'react-native'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { FocusArea } from '#/components/form/FocusArea'
import { withoutRing } from '#/components/form/HeightenedInput'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { BorderRadius, FontFamilies, FontSizes, Spacing } from '#/design/tokens'
import { TextInput } from '#/platform/TextInput'

type TagInputProps = {
  /** The names of what is picked, by their keys. */
  tags: readonly { key: string; label: string }[]
  onRemove: (key: string) => void
  text: string
  onChangeText: (text: string) => void
}

const MAX_HEIGHT = 75

/** A search field that begins with what is picked already. */
export function TagInput({ tags, onRemove, text, onChangeText }: TagInputProps) {
  const input = useRef<TextInputInstance>(null)
  const scroller = useRef<ScrollViewInstance>(null)
  const last = tags.at(-1)
  return (
    <FocusArea input={input}>
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        style={styles.box}
        contentContainerStyle={styles.content}
        onContentSizeChange={() => scroller.current?.scrollToEnd({ animated: false })}
      >
        {tags.map(({ key, label }) => (
          <Touchable
            key={key}
            accessibilityLabel={`Remove ${label}`}
            style={styles.tag}
            onPress={() => onRemove(key)}
          >
            <Text style={styles.tagText}>{`${label}\u00a0×`}</Text>
          </Touchable>
        ))}
        <TextInput
          ref={input}
          accessibilityLabel="Search Field"
          placeholder="Search"
          placeholderTextColor={LightPalette.text.subtle}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
          submitBehavior="submit"
          value={text}
          onChangeText={onChangeText}
          onKeyPress={({ nativeEvent }) => {
            if (nativeEvent.key === 'Backspace' && !text && last) onRemove(last.key)
          }}
          style={[styles.input, withoutRing]}
        />
      </ScrollView>
    </FocusArea>
  )
}

const styles = StyleSheet.create({
  box: {
    maxHeight: MAX_HEIGHT,
    borderRadius: 25,
    backgroundColor: LightPalette.background.level1,
  },
  content: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    paddingHorizontal: Spacing.s,
  },
  tag: {
    margin: Spacing.xs,
    padding: Spacing.xs,
    borderRadius: BorderRadius,
    // White can't be read on the brighter blue of the dark palette.
    backgroundColor: LightPalette.background.action,
  },
  tagText: { color: DarkPalette.text.contrast },
  input: {
    flexGrow: 1,
    minWidth: 80,
    margin: Spacing.xs,
    paddingVertical: Spacing.xs,
    color: LightPalette.text.contrast,
    fontFamily: FontFamilies.openSansRegular,
    fontSize: FontSizes.m,
  },
})
