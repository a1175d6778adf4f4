export const LEAD_IN_MS = 5000
const SECOND_MS = 1000

/** A countdown at one moment. Everything is worked out from the clock, so a late tick loses no time. */
export interface Countdown {
  readonly phase: 'ready' | 'leadIn' | 'running' | 'paused' | 'completed'
  /** The start of this phase, moved forward by its pauses. */
  readonly startedAt: number
  /** Milliseconds of this phase, as of the last tick. */
  readonly elapsed: number
}

export const READY: Countdown = { phase: 'ready', startedAt: 0, elapsed: 0 }

export const start = (time: number, hasLeadIn: boolean): Countdown => ({
  phase: hasLeadIn ? 'leadIn' : 'running',
  startedAt: time,
  elapsed: 0,
})

/** A lead-in can't be paused: it ends, and starts over at the next start. */
export function pause(countdown: Countdown, time: number): Countdown {
  if (countdown.phase === 'leadIn') return READY
  if (countdown.phase !== 'running') return countdown
  return { ...countdown, phase: 'paused', elapsed: time - countdown.startedAt }
}

export const resume = (countdown: Countdown, time: number): Countdown =>
  countdown.phase === 'paused'
    ? { ...countdown, phase: 'running', startedAt: time - countdown.elapsed }
    : countdown

/** `length` is that of the run, in milliseconds. */
export function tick(countdown: Countdown, time: number, length: number): Countdown {
  const elapsed = time - countdown.startedAt
  // The phone's clock was set back: without going on from the last tick, the run would take longer.
  if (elapsed < countdown.elapsed)
    return tick({ ...countdown, startedAt: time - countdown.elapsed }, time, length)
  if (countdown.phase === 'leadIn') {
    if (elapsed < LEAD_IN_MS) return { ...countdown, elapsed }
    return tick(start(countdown.startedAt + LEAD_IN_MS, false), time, length)
  }
  if (countdown.phase !== 'running') return countdown
  if (elapsed < length) return { ...countdown, elapsed }
  return { ...countdown, phase: 'completed', elapsed: length }
}

export const untilPhaseEnds = ({ phase, elapsed }: Countdown, length: number): number =>
  (phase === 'leadIn' ? LEAD_IN_MS : length) - elapsed

/** How long the shown second lasts. */
export const untilNextTick = (countdown: Countdown, length: number): number =>
  untilPhaseEnds(countdown, length) % SECOND_MS || SECOND_MS
