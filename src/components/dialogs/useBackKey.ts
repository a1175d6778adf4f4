import { useEffect, useEffectEvent } from 'react'
import { backKey } from '#/platform/backKey'

/** While the component is drawn and `enabled`, the back key does this and nothing else. */
export function useBackKey(onPress: () => void, enabled = true): void {
  const press = useEffectEvent(onPress)
  useEffect(() => {
    if (!enabled) return
    return backKey.watch(() => {
      press()
      return true
    })
  }, [enabled])
}
