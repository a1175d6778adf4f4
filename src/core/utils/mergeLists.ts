import isEqual from 'fast-deep-equal'

type List = readonly unknown[] | null | undefined

/**
 * Joins two changed copies of a list: mine, with what others have added since `base` behind it, and
 * without what they have removed. What was `once` in mine is no addition of theirs.
 */
export function mergeLists(base: List, mine: List, theirs: List, once: List = []): List {
  if (isEqual(mine ?? [], base ?? [])) return theirs
  if (isEqual(theirs ?? [], base ?? [])) return mine
  const isIn = (list: List) => (entry: unknown) => list?.some((one) => isEqual(one, entry)) === true
  const kept = mine?.filter((entry) => isIn(theirs)(entry) || !isIn(base)(entry)) ?? []
  const added =
    theirs?.filter((entry) => ![base, kept, once].some((list) => isIn(list)(entry))) ?? []
  return [...kept, ...added]
}
