import isEqual from 'fast-deep-equal'

type List = readonly unknown[] | null | undefined

/**
 * Joins two changed copies of a list: mine, with what others have added since `base` behind it, and
 * without what they have removed.
 */
export function mergeLists(base: List, mine: List, theirs: List): List {
  if (isEqual(mine ?? [], base ?? [])) return theirs
  if (isEqual(theirs ?? [], base ?? [])) return mine
  const isIn = (list: List) => (entry: unknown) => list?.some((one) => isEqual(one, entry)) === true
  const kept = mine?.filter((entry) => isIn(theirs)(entry) || !isIn(base)(entry)) ?? []
  const added = theirs?.filter((entry) => !isIn(base)(entry) && !isIn(kept)(entry)) ?? []
  return [...kept, ...added]
}
