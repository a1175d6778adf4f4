/*
 * Draws toasts as a stack of cards that slide up into place and sink away when their toast leaves
 * the list. The deck turns the newest-first list into an index that is 0 for the oldest, and this
 * sets how far a card is raised. A press hands the toast back to the caller, who owns the list: a
 * card stays until the caller takes its toast out.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { Keyframe } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Touchable } from '#/components/base/Touchable'
import { Notification } from '#/components/toasts/Notification'
import type { ToastNotification } from '#/core/common/actions'
import { LightPalette } from '#/design/palettes'
import { BorderRadius } from '#/design/tokens'
import { screenReader } from '#/platform/screenReader'

type Toast = ToastNotification & { key: string }

type NotificationsProps = {
  /** Newest first, as the store's selector gives them. */
  items?: readonly Toast[]
  onPress?: (toast: Toast) => void
}

/**
 * The deck of toasts at the bottom of the view around it, the oldest in front. It takes no touches but
 * those on its cards.
 */
export function Notifications({ items = [], onPress }: NotificationsProps) {
  // Later siblings are drawn over earlier ones, so newest-first order puts the oldest on top. With
  // three toasts the newest gets index 3 - 1 - 0 = 2 and sits 20 higher than the oldest, which has
  // index 0.
  return (
    <Animated.View pointerEvents="box-none" style={styles.deck}>
      {items.map((toast, position) => (
        <Card
          key={toast.key}
          toast={toast}
          index={items.length - 1 - position}
          onPress={() => onPress?.(toast)}
        />
      ))}
    </Animated.View>
  )
}

type CardProps = { toast: Toast; index: number; onPress: () => void }

function Card({ toast, index, onPress }: CardProps) {
  const { title, description, type } = toast
  const { bottom } = useSafeAreaInsets()

  // Depends on the words alone, so a card that moves to a new index is not announced again.
  useEffect(() => {
    screenReader.announceToast(title ? `${title}. ${description}` : description)
  }, [title, description])

  // The safe-area inset is padding inside the card, so the background reaches the deck's lower
  // edge while the text stays above the inset.
  return (
    <Animated.View
      entering={rise}
      exiting={sink}
      style={[
        styles.card,
        { bottom: index * STEP, backgroundColor: LightPalette.background[type] },
      ]}
    >
      <Touchable
        accessibilityHint="Closes this message"
        onPress={onPress}
        style={{ paddingBottom: bottom }}
      >
        <Notification title={title} description={description} index={index} />
      </Touchable>
    </Animated.View>
  )
}

/** How far each card looks out behind the one before it. */
const STEP = 10

const shown = { opacity: 1, transform: [{ translateY: 0 }] }
const gone = { opacity: 0, transform: [{ translateY: 150 }] }
const rise = new Keyframe({ from: gone, to: shown }).duration(250)
const sink = new Keyframe({ from: shown, to: gone }).duration(250)

const styles = StyleSheet.create({
  deck: { flex: 1 },
  card: {
    position: 'absolute',
    left: '4%',
    width: '92%',
    overflow: 'hidden',
    borderTopLeftRadius: BorderRadius,
    borderTopRightRadius: BorderRadius,
  },
})
