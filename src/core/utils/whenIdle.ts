/** Waiting any longer for a quiet moment would be noticed, in milliseconds. */
const LIMIT = 1000

/** Does what can wait once there is nothing else to do, or next where nobody can tell. */
export function whenIdle(work: () => void) {
  if (typeof requestIdleCallback === 'function') requestIdleCallback(work, { timeout: LIMIT })
  else setTimeout(work)
}

/** The same as a wait: for what a page asks for but can be drawn without. */
export const idle = () => new Promise<void>(whenIdle)
