/*
 * Drives useItemInFront with made-up layout and scroll events and checks what it asks of the list.
 * Their order matters: a scroll event for the wider row comes before the new content width.
 */
import { renderHook } from '@testing-library/react-native'
import type { FlatList } from 'react-native'
import { useItemInFront } from '#/components/media/useItemInFront'

const COUNT = 8

async function start(at: number) {
  const scrollToOffset = jest.fn()
  const list = { current: { scrollToOffset } as unknown as FlatList }
  const { result } = await renderHook(() => useItemInFront(list, at, COUNT))
  type ScrollEvent = Parameters<typeof result.current.onScroll>[0]
  return {
    scrollToOffset,
    layOut: (itemWidth: number) => result.current.onContentSizeChange(COUNT * itemWidth),
    scroll(x: number, itemWidth: number, rowWidth: number) {
      const contentOffset = { x, y: 0 }
      const contentSize = { width: COUNT * itemWidth, height: 300 }
      const layoutMeasurement = { width: rowWidth, height: 300 }
      const nativeEvent = { contentOffset, contentSize, layoutMeasurement }
      result.current.onScroll({ nativeEvent } as ScrollEvent)
    },
  }
}

test('the item in front stays there on a wider screen, which first shows the end of the row', async () => {
  const row = await start(0)
  row.layOut(336)
  // The last offset, 8 * 336 - 360 = 2328, is as far as this row scrolls, just short of item 7's
  // own start at 2352.
  for (const x of [2000, 2200, 2328]) row.scroll(x, 336, 360)
  expect(row.scrollToOffset).not.toHaveBeenCalled()

  // The row is already 800 wide while its items still measure 336, so the offset of 1888 falls
  // between items 5 and 6, yet item 7 must be kept.
  row.scroll(8 * 336 - 800, 336, 800)
  row.layOut(776)
  expect(row.scrollToOffset).toHaveBeenCalledWith({ offset: 7 * 776, animated: false })
  row.scroll(8 * 776 - 800, 776, 800)

  row.layOut(336)
  expect(row.scrollToOffset).toHaveBeenLastCalledWith({ offset: 7 * 336, animated: false })
})
