/** How a row of pages comes to rest: with one of them in the middle. */
export const snapProps = (itemWidth: number) => ({
  snapToInterval: itemWidth,
  snapToAlignment: 'center' as const,
})
