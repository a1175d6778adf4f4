/**
 * How a row of cards comes to rest: with one of them in the middle. Android would count `snapToInterval` from
 * the start of the row, where centred cards don't rest, and short swipes would spring back.
 */
export const snapProps = (count: number, itemWidth: number, rowWidth: number) => ({
  snapToOffsets: Array.from(
    { length: count },
    (_, index) => index * itemWidth - (rowWidth - itemWidth) / 2,
  ),
})
