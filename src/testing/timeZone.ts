import { runInThisContext } from 'node:vm'

/** The process itself: tests see a copy, whose environment moves no clock. */
const { env }: typeof process = runInThisContext('process')

/** Puts the device into a time zone of the IANA database for what is run. */
export function inTimeZone<T>(zone: string, run: () => T) {
  const former = env.TZ
  env.TZ = zone
  try {
    return run()
  } finally {
    if (former === undefined) delete env.TZ
    else env.TZ = former
  }
}
