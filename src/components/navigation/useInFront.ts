import { NavigationContext } from '@react-navigation/core'
import { use, useEffect, useEffectEvent, useRef } from 'react'
import { useDispatch } from 'react-redux'
import type { Action } from 'redux'
import { NavigationService } from '#/core/navigation/NavigationService'

/**
 * Keeps what a page does later, after a response, a dialog or a countdown, from acting on another screen
 * that the user has gone to meanwhile. The page is in front while it is focused and the side menu closed.
 */
export function useInFront() {
  const dispatch = useDispatch()
  const screen = use(NavigationContext)
  const waiting = useRef<Action>(undefined)
  const isInFront = () => screen?.isFocused() !== false && !NavigationService.isMenuOpen()

  function openWaiting() {
    const change = waiting.current
    if (!change || !isInFront()) return
    waiting.current = undefined
    dispatch(change)
  }
  const onStateChange = useEffectEvent(openWaiting)
  useEffect(() => NavigationService.navigationRef.addListener('state', () => onStateChange()), [])

  return {
    /** Dispatches a change of screen at once while the page is in front, else when the user returns to it. */
    openInFront(change: Action) {
      waiting.current = change
      openWaiting()
    },
    /** The answer to a dialog, or undefined when the page is no longer in front. */
    async answerInFront<Answer>(dialog: Promise<Answer>) {
      const answer = await dialog
      return isInFront() ? answer : undefined
    },
  }
}
