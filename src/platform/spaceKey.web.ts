import type { GestureResponderEvent } from 'react-native'
import type { SpaceKey } from '#/platform/spaceKey'

/** Buttons handle the space bar natively, and links don't react to it. */
const ROLES = ['checkbox', 'combobox', 'radio', 'switch', 'tab']

export const spaceKey: SpaceKey = ({ role, accessibilityRole = '', disabled, onPress }) => {
  if (disabled || !onPress || !ROLES.includes(role ?? accessibilityRole)) return undefined
  return {
    onKeyDown(event) {
      if (event.nativeEvent.key !== ' ') return
      event.preventDefault()
      // There is no touch event to pass.
      onPress(event as unknown as GestureResponderEvent)
    },
  }
}
