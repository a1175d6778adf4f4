import { useEffect, useState } from 'react'
import { keyboard } from '#/platform/keyboard'

/** Whether the on-screen keyboard is open; false until it opens or closes after mounting. */
export function useIsKeyboardVisible() {
  const [isVisible, setIsVisible] = useState(false)
  useEffect(() => keyboard.watch((height) => setIsVisible(height > 0)), [])
  return isVisible
}
