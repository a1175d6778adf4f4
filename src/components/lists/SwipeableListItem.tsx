import { type ComponentRef, type Ref, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Swipeable, {
  type SwipeableMethods,
  type SwipeableProps,
} from 'react-native-gesture-handler/ReanimatedSwipeable'
import { styled } from '#/components/base/styled'
import { Touchable } from '#/components/base/Touchable'
import { useTakeFocus } from '#/components/dialogs/useTakeFocus'
import { SidewaysDragArea } from '#/components/layout/SidewaysDragArea'
import { accessibilityElementsHidden } from '#/core/utils/accessibility'
import { Spacing } from '#/design/tokens'

type SwipeableListItemProps = SwipeableProps & {
  /** Its `close()` covers the actions again. */
  ref?: Ref<SwipeableMethods>
}

/**
 * A row that is swiped or dragged aside to reveal `renderRightActions`. For keyboards and screen
 * readers a button behind the row does the same.
 */
export function SwipeableListItem({
  ref,
  children,
  renderRightActions,
  onSwipeableWillOpen,
  onSwipeableWillClose,
  ...rest
}: SwipeableListItemProps) {
  const row = useRef<SwipeableMethods>(null)
  const actions = useRef<ComponentRef<typeof View>>(null)
  const [isOpen, setIsOpen] = useState(false)
  useImperativeHandle(ref, () => row.current as SwipeableMethods)
  useTakeFocus(actions, isOpen)

  const toggle = () => (isOpen ? row.current?.close() : row.current?.openRight())
  return (
    <SidewaysDragArea>
      <View
        onKeyDown={({ nativeEvent }) => {
          if (isOpen && nativeEvent.key === 'Escape') row.current?.close()
        }}
      >
        <Swipeable
          overshootRight={false}
          {...rest}
          ref={row}
          renderRightActions={(...given) => (
            <View
              ref={actions}
              tabIndex={-1}
              {...accessibilityElementsHidden(!isOpen)}
              style={styles.actions}
            >
              {renderRightActions?.(...given)}
            </View>
          )}
          onSwipeableWillOpen={(direction) => {
            setIsOpen(true)
            onSwipeableWillOpen?.(direction)
          }}
          onSwipeableWillClose={(direction) => {
            setIsOpen(false)
            onSwipeableWillClose?.(direction)
          }}
        >
          <RowContent>{children}</RowContent>
        </Swipeable>
        <Touchable
          accessibilityLabel="View actions"
          aria-expanded={isOpen}
          // A screen reader's tap would land on the row, which takes all touches here.
          accessibilityActions={[{ name: 'activate' }]}
          onAccessibilityAction={toggle}
          onPress={toggle}
          style={styles.toggle}
        />
      </View>
    </SidewaysDragArea>
  )
}

/** Covers the actions until the row is swiped. */
const RowContent = styled(View, ({ background }) => ({ backgroundColor: background.level0 }))

const styles = StyleSheet.create({
  actions: { flexDirection: 'row' },
  toggle: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: Spacing.xl,
    pointerEvents: 'none',
  },
})
