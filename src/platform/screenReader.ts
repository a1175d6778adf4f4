import { AccessibilityInfo, Platform } from 'react-native'

export const screenReader = {
  /** Calls the listener with whether a screen reader runs, at once and after each change. */
  watch(listener: (isRunning: boolean) => void): () => void {
    void AccessibilityInfo.isScreenReaderEnabled().then(listener)
    const changes = AccessibilityInfo.addEventListener('screenReaderChanged', listener)
    return () => changes.remove()
  },

  /**
   * Reads a text on iPhones, after what is being read. Android and browsers read live regions, and
   * would read the text twice.
   */
  announce(text: string): void {
    if (text && Platform.OS === 'ios')
      AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })
  },

  /**
   * Reads a toast on phones, which have no live region for it. With a lower priority, iPhones would break
   * off for the screen that opens at the same time.
   */
  announceToast(text: string): void {
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true, priority: 'high' })
  },

  /**
   * Props with a label that only phones read, in place of the element's content. Browsers read the
   * content, and allow a label only together with a role.
   */
  contentLabel: (label: string): { accessibilityLabel?: string } => ({ accessibilityLabel: label }),
}
