import { useEffect, useState } from 'react'

/** In milliseconds. */
const SPINNER_DELAY = 250

/** Delays a loading indicator: for short waits it would only flicker. */
export function useIsLongWait() {
  const [isLong, setIsLong] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), SPINNER_DELAY)
    return () => clearTimeout(timer)
  }, [])
  return isLong
}
