import isEqual from 'fast-deep-equal'

type List = readonly unknown[] | null | undefined

/**
 * Three-way merge of a list: my entries without those removed in `theirs`, then the entries added there
 * since `base`. Entries of `previous` were mine at some time and are not added again.
 */
export function mergeLists(base: List, mine: List, theirs: List, previous: List = []): List {
  if (isEqual(mine ?? [], base ?? [])) return theirs
  if (isEqual(theirs ?? [], base ?? [])) return mine
  const isIn = (list: List) => (entry: unknown) => list?.some((one) => isEqual(one, entry)) === true
  const kept = mine?.filter((entry) => isIn(theirs)(entry) || !isIn(base)(entry)) ?? []
  const added =
    theirs?.filter((entry) => ![base, kept, previous].some((list) => isIn(list)(entry))) ?? []
  return [...kept, ...added]
}
