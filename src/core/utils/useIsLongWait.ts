import { useEffect, useState } from 'react'

/** In milliseconds. */
const WORTH_SHOWING = 250

/** Whether a wait has become worth showing: most are over before anybody could see them. */
export function useIsLongWait() {
  const [isLong, setIsLong] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), WORTH_SHOWING)
    return () => clearTimeout(timer)
  }, [])
  return isLong
}
