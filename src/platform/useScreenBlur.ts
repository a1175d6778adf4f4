import { NavigationContext } from '@react-navigation/core'
import { use, useEffect, useEffectEvent } from 'react'

/** Calls `onBlur` when the screen loses focus, such as when a tapped notification opens another one. */
export function useScreenBlur(onBlur: () => void): void {
  const screen = use(NavigationContext)
  const blur = useEffectEvent(onBlur)
  useEffect(() => screen?.addListener('blur', () => blur()), [screen])
}
