const { setTimeout: start } = globalThis

/** In milliseconds. No test waits as long in real time. */
const LONG = 30_000

// Node runs until its last timer has ended: the worker of a finished test would have to be killed.
const startTimer: typeof start = Object.assign((...args: Parameters<typeof start>) => {
  const timer = start(...args)
  const [, delay = 0] = args
  return delay > LONG ? timer.unref() : timer
}, start)
globalThis.setTimeout = startTimer
