/** Browsers have no intervals; each page is a place to rest. */
export const snapProps = (_itemWidth: number) => ({ pagingEnabled: true })
