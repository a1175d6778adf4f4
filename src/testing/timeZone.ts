import { runInThisContext } from 'node:vm'

/** The process itself: tests see a copy, whose environment moves no clock. */
const { env }: typeof process = runInThisContext('process')

/** Puts the device into a time zone of the IANA database; without one, into the computer's own. */
export function setTimeZone(zone?: string) {
  if (zone === undefined) delete env.TZ
  else env.TZ = zone
}

/** Puts the device into a time zone for what is run. */
export function inTimeZone<T>(zone: string, run: () => T) {
  const former = env.TZ
  setTimeZone(zone)
  try {
    return run()
  } finally {
    setTimeZone(former)
  }
}
