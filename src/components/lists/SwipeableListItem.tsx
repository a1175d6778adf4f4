import {
  type ComponentRef,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets'
import { Touchable } from '#/components/base/Touchable'
import { useTakeFocus } from '#/components/dialogs/useTakeFocus'
import { SidewaysDragArea } from '#/components/layout/SidewaysDragArea'
import { accessibilityElementsHidden } from '#/core/utils/accessibility'
import { useTheme } from '#/design/theme'
import { Accessibility, Spacing } from '#/design/tokens'

export interface SwipeableRow {
  /** Covers the actions again. */
  close(): void
}

type SwipeableListItemProps = {
  ref?: Ref<SwipeableRow>
  /** With the colour that shows behind the row while it moves. */
  containerStyle?: StyleProp<ViewStyle>
  renderRightActions: () => ReactNode
  children: ReactNode
}

/** How far a finger moves sideways before the row follows it; until then the list may scroll. */
const SLOP = 10
/** In seconds. A released row opens or closes as if it had moved on at its speed for this long. */
const TOSS = 0.05

/**
 * A row that is swiped or dragged aside to reveal `renderRightActions`. For keyboards and screen
 * readers a button behind the row does the same.
 *
 * Long lists mount many rows per second, and few are ever swiped. The gesture has to be there when a
 * finger comes down, but the actions are mounted while the first swipe moves the row.
 */
export function SwipeableListItem({
  ref,
  containerStyle,
  renderRightActions,
  children,
}: SwipeableListItemProps) {
  const { background } = useTheme()
  const actions = useRef<ComponentRef<typeof View>>(null)
  const [hasActions, setHasActions] = useState(false)
  const [isOpen, setIsOpen] = useState(false)
  const offset = useSharedValue(0)
  /** The width of the actions is 0 until they are laid out. */
  const side = useSharedValue({ width: 0, isOpen: false })
  useTakeFocus(actions, isOpen)

  function settle(opens: boolean, velocity = 0) {
    'worklet'
    const { width } = side.get()
    side.set({ width, isOpen: opens })
    // A quick first swipe ends before the width is known: the row then opens with it.
    if (opens && !width) return
    offset.set(withSpring(opens ? -width : 0, { velocity, overshootClamping: true }))
  }
  function setWidth(width: number) {
    'worklet'
    const { isOpen } = side.get()
    side.set({ width, isOpen })
    if (isOpen) settle(true)
  }
  function show(opens: boolean) {
    if (opens) setHasActions(true)
    setIsOpen(opens)
    scheduleOnUI(settle, opens)
  }
  useImperativeHandle(ref, () => ({ close: () => show(false) }))

  const pan = usePanGesture({
    activeOffsetX: [-SLOP, SLOP],
    // On Android a list that scrolls would stop as soon as its finger strays sideways.
    failOffsetY: [-SLOP, SLOP],
    onActivate() {
      'worklet'
      scheduleOnRN(setHasActions, true)
    },
    onUpdate({ changeX }) {
      'worklet'
      const { width } = side.get()
      offset.set(Math.min(0, Math.max(-width || -Infinity, offset.get() + changeX)))
    },
    onDeactivate({ velocityX }) {
      'worklet'
      const { width } = side.get()
      const half = (width || Accessibility.minWidth) / 2
      const opens = offset.get() + velocityX * TOSS < -half
      settle(opens, velocityX)
      scheduleOnRN(setIsOpen, opens)
    },
  })
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }))

  return (
    <SidewaysDragArea>
      <View
        onKeyDown={({ nativeEvent }) => {
          if (isOpen && nativeEvent.key === 'Escape') show(false)
        }}
      >
        <GestureDetector gesture={pan} touchAction="pan-y">
          <View style={[styles.row, containerStyle]}>
            {hasActions && (
              <View
                ref={actions}
                tabIndex={-1}
                {...accessibilityElementsHidden(!isOpen)}
                onLayout={({ nativeEvent }) => scheduleOnUI(setWidth, nativeEvent.layout.width)}
                style={styles.actions}
              >
                {renderRightActions()}
              </View>
            )}
            {/* Covers the actions until the row is swiped. */}
            <Animated.View style={[{ backgroundColor: background.level0 }, moved]}>
              {children}
              {isOpen && (
                <Touchable
                  accessible={false}
                  tabIndex={-1}
                  onPress={() => show(false)}
                  style={StyleSheet.absoluteFill}
                />
              )}
            </Animated.View>
          </View>
        </GestureDetector>
        <Touchable
          accessibilityLabel="View actions"
          aria-expanded={isOpen}
          // An iPhone's screen reader would tap the row, which takes all touches here.
          onAccessibilityTap={() => show(!isOpen)}
          onPress={() => show(!isOpen)}
          style={styles.toggle}
        />
      </View>
    </SidewaysDragArea>
  )
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  actions: { position: 'absolute', top: 0, right: 0, bottom: 0, flexDirection: 'row' },
  toggle: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: Spacing.xl,
    pointerEvents: 'none',
  },
})
