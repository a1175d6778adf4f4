/** A copy of the list in random order. */
export function shuffle<T>(list: readonly T[]): T[] {
  const shuffled = [...list]
  for (let last = shuffled.length - 1; last > 0; last--) {
    const picked = Math.floor(Math.random() * (last + 1))
    ;[shuffled[last], shuffled[picked]] = [shuffled[picked] as T, shuffled[last] as T]
  }
  return shuffled
}
