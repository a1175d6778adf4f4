/** Browsers have no offsets; each card is a place to rest. */
export const snapProps = () => ({ pagingEnabled: true })
