/** Puts a list into random order, in place; every order is equally likely. */
export function shuffle(list: unknown[]): void {
  for (let last = list.length - 1; last > 0; last--) {
    const other = Math.floor(Math.random() * (last + 1))
    ;[list[last], list[other]] = [list[other], list[last]]
  }
}

export function shuffled<T>(list: readonly T[]): T[] {
  const copy = [...list]
  shuffle(copy)
  return copy
}
