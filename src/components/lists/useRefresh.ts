import { useState } from 'react'
import type { Load } from '#/core/requests/useLoad'

/**
 * The props of a list's `ThemedRefreshControl`. Above rows, only a pull shows the spinner, not a reload
 * that the user didn't start: on iPhones it moves the rows.
 */
export function useRefresh({ state, isLoading, reload }: Load) {
  const [isPulled, setIsPulled] = useState(false)
  const [wasLoading, setWasLoading] = useState(isLoading)
  if (wasLoading !== isLoading) {
    setWasLoading(isLoading)
    if (!isLoading) setIsPulled(false)
  }
  return {
    refreshing: isLoading && (isPulled || state !== 'loaded'),
    onRefresh() {
      setIsPulled(true)
      reload()
    },
  }
}
