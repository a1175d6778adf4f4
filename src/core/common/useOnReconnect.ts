/*
 * Compares the online state with the one from the previous effect run, so mounting while online
 * calls nothing; a change from offline to online does.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import { useSelector } from 'react-redux'
import { selectIsOnline } from '#/core/common/selectors'

/** Calls `onReconnect` each time the network is back. */
export function useOnReconnect(onReconnect: () => void) {
  const isOnline = useSelector(selectIsOnline)
  const wasOnline = useRef(isOnline)
  const reconnect = useEffectEvent(onReconnect)
  useEffect(() => {
    if (isOnline && !wasOnline.current) reconnect()
    wasOnline.current = isOnline
  }, [isOnline])
}
