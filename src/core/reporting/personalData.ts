/**
 * Patterns of personal data, which error messages can contain because engines and libraries quote the
 * input that failed.
 */
const patterns: [pattern: RegExp, replacement: string][] = [
  // JSON.parse quotes its input.
  [/^([^"]*)".*"(?=[^"]*is not valid JSON)/s, '$1[text]'],
  [/(JSON Parse error: [^"]*)".*"/gs, '$1[text]'],
  [/\beyJ[\w-]*\.[\w-]+(?:\.[\w-]*)?/g, '[token]'],
  [/\bBearer\s+\S+/gi, 'Bearer [token]'],
  [/(\bhttps?:\/\/[^\s?#"')]+)[?#][^\s"')]*/gi, '$1'],
  [/\b(?:mailto|tel|sms):[^\s"')]+/gi, '[address]'],
  // From the start of a word only: a match tried at each letter takes minutes for a long text.
  [/(?<![^\s@/:"'<>()])[^\s@/:"'<>()]+(?:@|%40)[\w-]+(?:\.[\w-]+)+/gi, '[e-mail]'],
  // Not the line and column numbers of a stack trace, which follow a colon.
  [/(?<![:\d])\+?(?:\d[ ().-]*){6,}\d/g, '[number]'],
]

export const withoutPersonalData = (text: string) =>
  patterns.reduce((result, [pattern, replacement]) => result.replace(pattern, replacement), text)

/** Replaces the ids in a URL's path by ":id" and removes its query. */
export function withoutIds(address: string) {
  const [, host = '', path = ''] = /^(\w+:\/\/[^/]*)?([^?#]*)/.exec(address) ?? []
  const parts = path
    .split('/')
    .map((part) => (/^\d+$|^(?=.*\d).{9,}$|@|%/.test(part) ? ':id' : part))
  return host + parts.join('/')
}
