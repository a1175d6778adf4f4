/**
 * Texts of failures can quote what the failing code was given. These are the forms in which people,
 * their sessions and their numbers would show up there.
 */
const forms: [form: RegExp, instead: string][] = [
  // Engines quote what they could not parse.
  [/".*"(?=.*is not valid JSON)/gs, '[text]'],
  [/(JSON Parse error: [^"]*)".*"/gs, '$1[text]'],
  [/\beyJ[\w-]*\.[\w-]+(?:\.[\w-]*)?/g, '[token]'],
  [/\bBearer\s+\S+/gi, 'Bearer [token]'],
  [/(\bhttps?:\/\/[^\s?#"')]+)[?#][^\s"')]*/gi, '$1'],
  [/\b(?:mailto|tel|sms):[^\s"')]+/gi, '[address]'],
  [/[^\s@/:"'<>()]+(?:@|%40)[\w-]+(?:\.[\w-]+)+/gi, '[e-mail]'],
  // Lines and columns of a stack follow a colon.
  [/(?<![:\d])\+?(?:\d[ ().-]*){6,}\d/g, '[number]'],
]

export const withoutPersonalData = (text: string) =>
  forms.reduce((left, [form, instead]) => left.replace(form, instead), text)

/** An address as it can be reported: names of things stay, ids of people and devices go. */
export function withoutIds(address: string) {
  const [, host = '', path = ''] = /^(\w+:\/\/[^/]*)?([^?#]*)/.exec(address) ?? []
  const parts = path
    .split('/')
    .map((part) => (/^\d+$|^(?=.*\d).{9,}$|@|%/.test(part) ? ':id' : part))
  return host + parts.join('/')
}
