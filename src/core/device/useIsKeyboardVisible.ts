import { useEffect, useState } from 'react'
import { keyboard } from '#/platform/keyboard'

/** Whether the keyboard covers a part of the screen, as far as seen since the component is shown. */
export function useIsKeyboardVisible() {
  const [isVisible, setIsVisible] = useState(false)
  useEffect(() => keyboard.watch((height) => setIsVisible(height > 0)), [])
  return isVisible
}
