type Sorted = { readonly sort: string }

/** The incoming records replace held ones with the same `sort`. */
export function mergeBySort<T extends Sorted>(
  held: readonly T[],
  incoming: readonly T[],
): readonly T[] {
  if (incoming.length === 0) return held
  const bySort = new Map(incoming.map((one) => [one.sort, one]))
  return [...held.filter(({ sort }) => !bySort.has(sort)), ...bySort.values()]
}
