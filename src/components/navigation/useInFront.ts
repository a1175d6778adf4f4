import { NavigationContext } from '@react-navigation/core'
import { use, useEffect, useEffectEvent, useRef } from 'react'
import { NavigationService } from '#/core/navigation/NavigationService'

/**
 * Keeps what a page does later, after a response, a dialog or a countdown, from acting on another screen
 * that the user has gone to meanwhile. The page is in front while it is focused and the side menu closed.
 */
export function useInFront() {
  const screen = use(NavigationContext)
  const waiting = useRef<() => void>(undefined)
  const isInFront = () => screen?.isFocused() !== false && !NavigationService.isMenuOpen()

  function openWaiting() {
    const open = waiting.current
    if (!open || !isInFront()) return
    waiting.current = undefined
    open()
  }
  const onStateChange = useEffectEvent(openWaiting)
  useEffect(() => NavigationService.navigationRef.addListener('state', () => onStateChange()), [])

  return {
    /** Opens another screen at once while the page is in front, otherwise when the user returns to it. */
    openInFront(open: () => void) {
      waiting.current = open
      openWaiting()
    },
    /** Resolves to the answer of a dialog, or to undefined when the page is no longer in front. */
    async answerInFront<Answer>(dialog: Promise<Answer>) {
      const answer = await dialog
      return isInFront() ? answer : undefined
    },
  }
}
