import { useIsFocused } from '@react-navigation/core'
import { useSyncExternalStore } from 'react'
import { lifecycle } from '#/platform/lifecycle'

/** Whether the user sees this screen: no other one covers it, and the app is in the foreground. */
export function useIsVisible() {
  const isActive = useSyncExternalStore(lifecycle.watch, lifecycle.state) === 'active'
  return useIsFocused() && isActive
}
