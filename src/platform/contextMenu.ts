import type { AccessibilityActionEvent } from 'react-native'

export interface MenuItem {
  label: string
  onPress: () => void
}

/**
 * Props that open an element's menu as its long press does, for screen readers, mice and keyboards.
 * `items` are what can be pressed within the element: on phones a screen reader finds them only there.
 */
export const contextMenu = (onOpen: () => void, items: readonly MenuItem[] = []) => ({
  accessibilityActions: [
    { name: 'longpress', label: 'More options' },
    ...items.map(({ label }) => ({ name: label, label })),
  ],
  onAccessibilityAction({ nativeEvent: { actionName } }: AccessibilityActionEvent) {
    if (actionName === 'longpress') onOpen()
    else items.find(({ label }) => label === actionName)?.onPress()
  },
})
