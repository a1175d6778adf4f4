import { useFocusEffect } from '@react-navigation/core'
import { useCallback } from 'react'

interface Query {
  refetch: (options: { cancelRefetch: boolean }) => unknown
  /** False while the query has nothing to ask for: `refetch` would run all the same. */
  isEnabled: boolean
}

/** Fetches again what a screen shows each time the user comes back to it. */
export function useRefetchOnFocus({ refetch, isEnabled }: Query) {
  useFocusEffect(
    useCallback(() => {
      // The first focus finds the fetch of the mount still running.
      if (isEnabled) void refetch({ cancelRefetch: false })
    }, [refetch, isEnabled]),
  )
}
