/**
 * One selector a key, made when it is first read and kept, so that each keeps its own memory:
 *
 *     const selectTotal = createSelectorFactory((type) => createSelector(…))
 *     useSelector(selectTotal.events)
 */
export function createSelectorFactory<S>(make: (key: string) => S): Readonly<Record<string, S>> {
  const made = new Map<string, S>()
  return new Proxy<Record<string, S>>(
    {},
    {
      get(_, key) {
        const name = String(key)
        const selector = made.get(name) ?? make(name)
        made.set(name, selector)
        return selector
      },
    },
  )
}
