/** Browsers have no intervals; each page is a place to rest. */
export const snapping = (_itemWidth: number) => ({ pagingEnabled: true })
