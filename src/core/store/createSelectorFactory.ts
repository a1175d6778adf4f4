/**
 * Creates one memoised selector per key on first use, so that keys don't evict each other's cache:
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
