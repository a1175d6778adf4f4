import { useFocusEffect } from '@react-navigation/core'
import { useCallback } from 'react'

/** Fetches again what a screen shows each time the user comes back to it. */
export function useRefetchOnFocus(refetch: (options: { cancelRefetch: boolean }) => unknown) {
  useFocusEffect(
    useCallback(() => {
      // The first focus finds the fetch of the mount still running.
      void refetch({ cancelRefetch: false })
    }, [refetch]),
  )
}
