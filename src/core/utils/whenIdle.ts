/** The longest delay while the app is busy, in milliseconds. */
const TIMEOUT = 1000

/** Runs low-priority work when the app is idle, or in the next tick where the platform can't tell. */
export function whenIdle(work: () => void) {
  if (typeof requestIdleCallback === 'function') requestIdleCallback(work, { timeout: TIMEOUT })
  else setTimeout(work)
}

/** Resolves when the app is idle: await it before loading what a page doesn't need at first. */
export const idle = () => new Promise<void>(whenIdle)
