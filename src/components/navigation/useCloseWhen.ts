import { useEffect, useEffectEvent } from 'react'
import { useInFront } from '#/components/navigation/useInFront'
import { goBack } from '#/core/navigation/requests'

/** Closes the screen once it has nothing left to show. Beneath another screen, it waits for the way back. */
export function useCloseWhen(isDone: boolean) {
  const { openInFront } = useInFront()
  const close = useEffectEvent(() => openInFront(goBack()))
  useEffect(() => {
    if (isDone) close()
  }, [isDone])
}
