import { NavigationContext } from '@react-navigation/core'
import { use, useEffect, useEffectEvent } from 'react'
import { backKey } from '#/platform/backKey'

/** While the component is drawn, on the screen in view, the back key does this and nothing else. */
export function useBackKey(onPress: () => void): void {
  const screen = use(NavigationContext)
  const press = useEffectEvent(() => {
    if (screen && !screen.isFocused()) return false
    onPress()
    return true
  })
  useEffect(() => backKey.watch(() => press()), [])
}
