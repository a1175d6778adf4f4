import { useEffect, useEffectEvent } from 'react'
import { NavigationService } from '#/core/navigation/NavigationService'

const screenInView = () => NavigationService.getCurrentRoute()?.key

/** Calls when another screen has come into view, such as that of a notification. */
export function useScreenChange(onChange: () => void): void {
  const change = useEffectEvent(onChange)
  useEffect(() => {
    const first = screenInView()
    return NavigationService.navigationRef.addListener('state', () => {
      if (screenInView() !== first) change()
    })
  }, [])
}
