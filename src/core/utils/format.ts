/** Puts a dash at each of these places, counted in the text without dashes, but none at its end. */
export function insertDash(text = '', ...positions: number[]): string {
  let dashed = text
  for (const [inserted, position] of positions.entries()) {
    const at = position + inserted
    if (dashed.length <= at) break
    dashed = `${dashed.slice(0, at)}-${dashed.slice(at)}`
  }
  return dashed
}

/** A time such as 09:30 from the first four digits of a text. */
export function formatTime(text?: string | null): string {
  const digits = (text || '0').replace(/[^0-9]/g, '').padStart(4, '0')
  return `${digits.slice(0, 2)}:${digits.slice(2, 4)}`
}
