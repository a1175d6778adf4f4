/** "1 star", "2 stars". */
export const counted = (count: number | string, noun: string) =>
  `${count} ${noun}${Number(count) === 1 ? '' : 's'}`

/** The first character, not code unit: half of an emoji can't be shown or percent-encoded. */
export const firstCharacter = (text?: string | null) => [...(text ?? '')][0] ?? ''

/** Inserts dashes at these positions of the text without dashes, but not at its end. */
export function insertDash(text = '', ...positions: number[]): string {
  let dashed = text
  for (const [inserted, position] of positions.entries()) {
    const at = position + inserted
    if (dashed.length <= at) break
    dashed = `${dashed.slice(0, at)}-${dashed.slice(at)}`
  }
  return dashed
}

/** "2105550134" as "210-555-0134". A number that was entered in another form stays as it is. */
export const formatPhoneNumber = (number = '') =>
  /^\d{10}$/.test(number) ? insertDash(number, 3, 6) : number

/** Formats the first four digits of a text as a time: 09:30. */
export function formatTime(text?: string | null): string {
  const digits = (text || '0').replace(/[^0-9]/g, '').padStart(4, '0')
  return `${digits.slice(0, 2)}:${digits.slice(2, 4)}`
}

/** For `tel:` and `sms:` links: the comma makes the phone pause before it dials the extension. */
export const cleanPhoneNumber = (number: string) =>
  number.replace(/ext/i, ',').replace(/[^\d,]/g, '')
