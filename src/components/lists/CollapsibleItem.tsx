/*
 * Draws a row that folds its content out and in. A press flips one state, which turns the arrow
 * and sets off the animation of `useOpening`. Its value between 0 and 1 scales the measured height
 * of the content, and the view around the content clips the rest. The content stays mounted until
 * the closing animation has ended.
 */
import { decodeHTML } from 'entities'
import { type ComponentRef, type ReactNode, type RefObject, useRef, useState } from 'react'
import { type ScrollView, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { Button } from '#/components/base/Button'
import { type FontScale, Text } from '#/components/base/Text'
import { Touchable, type TouchableProps } from '#/components/base/Touchable'
import { useOpening } from '#/components/layout/useOpening'
import { AngleDown } from '#/design/icons/AngleDown'
import { AngleUp } from '#/design/icons/AngleUp'
import { HorizontalEllipses } from '#/design/icons/HorizontalEllipses'
import { colorOf, withOpacity } from '#/design/palettes'
import { useTheme } from '#/design/theme'
import { IconSizes, Spacing } from '#/design/tokens'

type CollapsibleItemProps = Omit<TouchableProps, 'children'> & {
  /** May hold character references, as the content service writes them. */
  title?: string
  titleScale?: FontScale
  /** Shown after the title. */
  titleComponent?: ReactNode
  /**
   * True unless given: the title component then shows only while the item is folded.
   */
  hideTitleComponentExpanded?: boolean
  /** Whether it starts expanded; later only presses change it. */
  expanded?: boolean
  /** The layer that it lies on. */
  level?: number
  /**
   * When given, a button follows the header. It lies outside the header's touch area, so pressing
   * it doesn't fold the item.
   */
  onOptionsPressed?: () => void
  /** The page around it, which brings the item to its top once that has expanded. */
  scrollRef?: RefObject<ComponentRef<typeof ScrollView> | null>
  children?: ReactNode
}

/** A row that unfolds its content. What is folded away does not exist. */
export function CollapsibleItem({
  title,
  titleScale = 'm',
  titleComponent,
  hideTitleComponentExpanded = true,
  expanded: startsExpanded = false,
  level = 0,
  onOptionsPressed,
  scrollRef,
  children,
  ...rest
}: CollapsibleItemProps) {
  const { background, text } = useTheme()
  const [expanded, setExpanded] = useState(startsExpanded)
  const item = useRef<ComponentRef<typeof View>>(null)
  // An item that starts expanded runs no animation at first, so it doesn't scroll the page when it
  // appears.
  const { opening, present } = useOpening(expanded, scrollToItem)
  // The content's full height, set by its `onLayout`; 0 until that has run.
  const height = useSharedValue(0)
  // Halfway through, content of 300 gets a height of 150. Fully open it is `auto`, so content that
  // grows later isn't cut off, and an item that starts expanded needs no measurement first.
  const unfold = useAnimatedStyle(() => ({
    height: opening.get() === 1 ? 'auto' : height.get() * opening.get(),
  }))

  function scrollToItem() {
    const scroll = scrollRef?.current
    const page = scroll?.getInnerViewRef()
    // This runs after closing too, when the page must stay where it is.
    if (!expanded || !page) return
    // Measured against the scrolled content and not the window, so the result is the offset to
    // scroll to, wherever the page stands now.
    item.current?.measureLayout(page, (x, y) => scroll?.scrollTo({ x, y, animated: true }))
  }

  const surface = { backgroundColor: colorOf(background, `level${level}`) }
  // The line below takes the next level's colour: an item on level 0 has a `level1` line.
  const rule = { borderBottomColor: colorOf(background, `level${level + 1}`) }
  const Angle = expanded ? AngleUp : AngleDown
  return (
    <View ref={item} style={[styles.item, rule]}>
      <View style={[styles.row, surface]}>
        <Touchable
          activeOpacity={1}
          underlayColor={withOpacity(text.contrast, 0.15)}
          aria-expanded={expanded}
          onPress={() => setExpanded(!expanded)}
          {...rest}
          style={[styles.header, !onOptionsPressed && styles.indent]}
        >
          {title ? (
            <View style={styles.title}>
              <Text scale={titleScale} tone="contrast" weight="heading">
                {decodeHTML(title)}
              </Text>
            </View>
          ) : null}
          {(!expanded || !hideTitleComponentExpanded) && titleComponent}
          <Angle size={14} tone="subtle" style={styles.angle} />
        </Touchable>
        {onOptionsPressed && (
          <Button
            variant="ghost"
            appearance="rectangle"
            width={50}
            accessibilityLabel="Options"
            onPress={onOptionsPressed}
          >
            <HorizontalEllipses size={IconSizes.m} tone="subtle" />
          </Button>
        )}
      </View>
      {present && (
        <Animated.View style={[styles.fold, unfold]}>
          <View
            onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
            style={[styles.content, surface]}
          >
            {children}
          </View>
        </Animated.View>
      )}
    </View>
  )
}

/**
 * The padding belongs to `content` and not to `fold`, so the measured height includes it.
 */
const styles = StyleSheet.create({
  item: { borderBottomWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  header: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  indent: { paddingRight: Spacing.m },
  title: { flex: 1, padding: Spacing.m },
  angle: { marginLeft: Spacing.s },
  fold: { overflow: 'hidden' },
  content: { paddingHorizontal: Spacing.m, paddingBottom: Spacing.m },
})
