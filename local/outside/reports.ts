import { unchecked } from '../server/check.ts'
import { anyone, post } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { json, type Service } from '../server/service.ts'
import { journal } from '../store/journal.ts'

interface Frame {
  function?: string
  filename?: string
  lineno?: number
  colno?: number
}

interface Exception {
  type: string
  value: string
  stacktrace?: { frames?: Frame[] }
}

/** An error or a message; times are in seconds. */
interface ErrorEvent {
  timestamp: number
  level: string
  message?: string
  exception?: { values: Exception[] }
  extra?: object
  environment?: string
  release?: string
  contexts?: { app?: { app_start_time?: string } }
  transaction?: string
  user?: object
  tags?: object
  fingerprint?: string[]
}

interface Span {
  op?: string
  start_timestamp: number
  timestamp: number
}

/** A screen or a touch, and what followed. */
interface Trace extends Span {
  transaction: string
  contexts: { trace: { op: string } }
  spans?: Span[]
}

type Item =
  | { type: 'event'; payload: ErrorEvent }
  | { type: 'transaction'; payload: Trace }
  | { type: 'session'; payload: { status: string } }

/**
 * Reads what the client of error reporting sends: a line of JSON about the whole, and then each item
 * after a line about it, which may say how many bytes the item has.
 */
function readEnvelope(bytes: Buffer): Item[] {
  let start = 0
  const take = (length?: number) => {
    const line = bytes.indexOf('\n', start)
    const end = length === undefined ? (line < 0 ? bytes.length : line) : start + length
    const part = bytes.subarray(start, end).toString()
    start = end + 1
    return part
  }
  try {
    JSON.parse(take())
    const items: Item[] = []
    while (start < bytes.length) {
      const { type, length } = JSON.parse(take())
      const content = take(length)
      if (type !== 'attachment') items.push({ type, payload: JSON.parse(content) })
    }
    return items
  } catch {
    throw new HttpError(400, 'The body is no envelope')
  }
}

/** What `/control/reports` gives of an event. */
function toReport({ exception, transaction: screen, ...event }: ErrorEvent) {
  // The last one was caught; those before it are its causes.
  const { type, value, stacktrace } = exception?.values.at(-1) ?? {}
  const frames = stacktrace?.frames
    ?.toReversed()
    .map(
      (frame) =>
        `    at ${frame.function ?? '?'} (${frame.filename}:${frame.lineno}:${frame.colno})`,
    )
  return {
    at: new Date(event.timestamp * 1000).toISOString(),
    level: event.level,
    type,
    message: value ?? event.message,
    stack: frames?.join('\n'),
    details: event.extra,
    environment: event.environment,
    release: event.release?.replace(/^.*@/, ''),
    run: event.contexts?.app?.app_start_time,
    screen,
    user: event.user ?? null,
    tags: event.tags,
    fingerprint: event.fingerprint,
  }
}

const duration = ({ start_timestamp, timestamp }: Span) =>
  `${Math.round((timestamp - start_timestamp) * 1000)} ms`

/** The line about an item in the terminal. */
function describe({ type, payload }: Item): string | undefined {
  if (type === 'event') {
    const { level, screen, type: kind, message } = toReport(payload)
    return `[${level} on ${screen ?? 'no screen'}] ${kind ? `${kind}: ` : ''}${message}`
  }
  if (type === 'transaction') {
    const display = payload.spans?.find(({ op }) => op === 'ui.load.initial_display')
    const shown = display ? `, first display after ${duration(display)}` : ''
    return `[trace of ${payload.transaction}] ${payload.contexts.trace.op}: ${duration(payload)}${shown}`
  }
  if (type === 'session') return `[run of the app] ${payload.status}`
  return undefined
}

/** The error-reporting service. */
export const reports: Service = {
  prefix: '/reports',
  read: readEnvelope,
  wrap: () => json(200, {}),
  endpoints: [
    post('/api/:project/envelope/', anyone, unchecked, ({ body }) => {
      for (const item of (body ?? []) as Item[]) {
        if (item.type === 'event') journal.add('report', toReport(item.payload))
        const line = describe(item)
        if (line) console.log(line)
      }
    }),
  ],
}
