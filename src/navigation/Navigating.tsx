import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { LoadingView } from '#/components/base/LoadingView'
import { Shield } from '#/components/base/Shield'
import { selectIsLoading } from '#/core/common/selectors'
import { useIsLongWait } from '#/core/utils/useIsLongWait'
import { backKey } from '#/platform/backKey'

/** In milliseconds. An upload can take longer, and must not lock the user out. */
const LONGEST_COVER = 60_000

/** Blocks touches while a global load runs. The back key leaves a page whose answer takes long. */
export function Navigating() {
  return useSelector(selectIsLoading) ? <Cover /> : null
}

function Cover() {
  const isLongWait = useIsLongWait()
  const [isDismissed, setIsDismissed] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsDismissed(true), LONGEST_COVER)
    return () => clearTimeout(timer)
  }, [])
  useEffect(
    () =>
      backKey.watch(() => {
        if (isLongWait) setIsDismissed(true)
        // Passed on to the page, unless a second press would interrupt a short navigation.
        return !isLongWait
      }),
    [isLongWait],
  )
  if (isDismissed) return null
  return isLongWait ? (
    <LoadingView accessibilityLabel="Navigating" />
  ) : (
    <Shield accessibilityLabel="Navigating" style={StyleSheet.absoluteFill} />
  )
}
