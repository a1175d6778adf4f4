import type { Breadcrumb, ErrorEvent, TransactionEvent } from '@sentry/react-native'

/**
 * Patterns of personal data, which error messages can contain because engines and libraries quote the
 * input that failed.
 */
const patterns: [pattern: RegExp, replacement: string | ((found: string) => string)][] = [
  // JSON.parse quotes its input.
  [/^([^"]*)".*"(?=[^"]*is not valid JSON)/s, '$1[text]'],
  [/(JSON Parse error: [^"]*)".*"/gs, '$1[text]'],
  [/\beyJ[\w-]*\.[\w-]+(?:\.[\w-]*)?/g, '[token]'],
  [/\bBearer\s+\S+/gi, 'Bearer [token]'],
  [/\bhttps?:\/\/[^\s"')]+/gi, withoutIds],
  [/\b(?:mailto|tel|sms):[^\s"')]+/gi, '[address]'],
  // From the start of a word only: a match tried at each letter takes minutes for a long text.
  [/(?<![^\s@/:"'<>()])[^\s@/:"'<>()]+(?:@|%40)[\w-]+(?:\.[\w-]+)+/gi, '[e-mail]'],
  // Not the line and column numbers of a stack trace, which follow a colon.
  [/(?<![:\d])\+?(?:\d[ ().-]*){6,}\d/g, '[number]'],
]

export const withoutPersonalData = (text: string) =>
  patterns.reduce(
    (result, [pattern, replacement]) => result.replace(pattern, replacement as string),
    text,
  )

/** Replaces ids and names of files in a URL's path by ":id" and removes its query. */
export function withoutIds(address: string) {
  const [, host = '', path = ''] = /^(\w+:\/\/[^/?#]*)?([^?#]*)/.exec(address) ?? []
  // The names of our services have no digits, but for versions like "-v2", and no dots. Those of our
  // scripts say which screen was loaded.
  const isKept = (part: string) => /^[\w-]+\.js$/.test(part) || !/\d(?<!\bv\d)|@|%|\.\w/.test(part)
  const parts = path.split('/').map((part) => (isKept(part) ? part : ':id'))
  return host + parts.join('/')
}

/** A text, or an address with or without its host. */
const clean = (text: string) =>
  /^(\w+:\/\/|[/?#])/.test(text) ? withoutIds(text) : withoutPersonalData(text)

const cleanValues = <T extends object>(values: T) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      typeof value === 'string' ? clean(value) : value,
    ]),
  ) as T

/** A breadcrumb is a note of what happened before an error, such as the address of a request. */
export const cleanBreadcrumb = ({ data, ...breadcrumb }: Breadcrumb): Breadcrumb => ({
  ...breadcrumb,
  data: data && cleanValues(data),
})

export function cleanError({ exception, message, extra, ...event }: ErrorEvent): ErrorEvent {
  // The client adds the contents of objects that are thrown or rejected with.
  const { __serialized__: _, ...details } = extra ?? {}
  return {
    ...event,
    // Feedback, which alone has this level, stays as people wrote it to us.
    message: event.level === 'info' ? message : message && withoutPersonalData(message),
    exception: exception && {
      values: exception.values?.map(({ value, ...rest }) => ({
        ...rest,
        value: value && withoutPersonalData(value),
      })),
    },
    extra: details,
  }
}

export function cleanTrace({ contexts, spans, ...event }: TransactionEvent): TransactionEvent {
  const { trace } = contexts ?? {}
  return {
    ...event,
    contexts: { ...contexts, trace: trace && { ...trace, data: cleanValues(trace.data ?? {}) } },
    spans: spans?.map((span) => ({
      ...span,
      description: span.description && clean(span.description),
      data: cleanValues(span.data),
    })),
  }
}
