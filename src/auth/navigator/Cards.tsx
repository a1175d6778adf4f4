import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTakeFocus } from '#/components/dialogs/useTakeFocus'
import { accessibilityElementsHidden } from '#/core/utils/accessibility'
import { keyboard } from '#/platform/keyboard'
import { animation, MovingView, transition } from '#/platform/motion'

export interface Card {
  key: string
  content: ReactNode
}

const DURATION = 300

/**
 * Screens on each other, of which the top one shows. It rises into view while the one below sinks
 * and fades; going back is the reverse.
 */
export function Cards({ cards }: { cards: Card[] }) {
  const leaving = useLeaving(cards)
  const top = cards.at(-1)?.key
  return [...cards, ...leaving].map(({ key, content }) => (
    <CardView key={key} isTop={key === top} isFirst={cards.length === 1 && !leaving.length}>
      {content}
    </CardView>
  ))
}

/** Cards that are sliding out, as they were drawn last. */
function useLeaving(cards: Card[]) {
  const [{ present, leaving }, setStage] = useState({ present: cards, leaving: [] as Card[] })
  const isIn = (list: Card[]) => (card: Card) => list.some(({ key }) => key === card.key)
  if (cards.length !== present.length || !cards.every(isIn(present)))
    setStage({ present: cards, leaving: present.filter((card) => !isIn(cards)(card)) })

  useEffect(() => {
    if (!leaving.length) return
    const timer = setTimeout(() => setStage((stage) => ({ ...stage, leaving: [] })), DURATION)
    return () => clearTimeout(timer)
  }, [leaving])

  return leaving
}

type CardViewProps = { isTop: boolean; isFirst: boolean; children: ReactNode }

function CardView({ isTop, isFirst, children }: CardViewProps) {
  const frame = useRef<ComponentRef<typeof View>>(null)
  // No animation for the first screen.
  const [isStill] = useState(isFirst)
  useTakeFocus(frame, isTop)
  useEffect(() => {
    if (!isTop) keyboard.dismiss()
  }, [isTop])
  return (
    <View
      ref={frame}
      tabIndex={-1}
      pointerEvents={isTop ? 'auto' : 'none'}
      {...accessibilityElementsHidden(!isTop)}
      style={styles.frame}
    >
      <MovingView style={[styles.card, !isStill && styles.rising, !isTop && styles.sunk]}>
        {children}
      </MovingView>
    </View>
  )
}

const sunk = { opacity: 0, transform: [{ translateY: '25%' }] } as const

const styles = StyleSheet.create({
  // Cuts off a sunk card. Browsers bring a focused field into view by moving whatever reaches beyond
  // the screen, and never move it back.
  frame: { ...StyleSheet.absoluteFill, overflow: 'hidden', outlineWidth: 0 },
  card: {
    flex: 1,
    opacity: 1,
    transform: [{ translateY: '0%' }],
    ...transition({ duration: DURATION }),
  },
  rising: animation({ from: sunk }, { duration: DURATION }),
  sunk,
})
