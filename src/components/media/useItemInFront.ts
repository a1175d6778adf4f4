import { type RefObject, useRef } from 'react'
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/**
 * The props of a row with `count` items of one width that keep the same item in front when the screen is
 * turned or unfolded, and the items become wider or narrower.
 */
export function useItemInFront<Item>(
  list: RefObject<FlatList<Item> | null>,
  start: number,
  count: number,
) {
  const inFront = useRef(start)
  const sizes = useRef('')
  const content = useRef({ width: 0, count: 0 })
  return {
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
      const before = sizes.current
      sizes.current = `${contentSize.width} ${layoutMeasurement.width}`
      // The first event with other sizes is no scrolling: the end of the row has come nearer.
      if (sizes.current !== before) return
      inFront.current = Math.round((contentOffset.x / contentSize.width) * count)
    },
    // Only now can the row scroll as far as its new items reach.
    onContentSizeChange(width: number) {
      const before = content.current
      content.current = { width, count }
      // A point for each item comes from rounding.
      if (count !== before.count || Math.abs(width - before.width) <= count) return
      const offset = (inFront.current / count) * width
      list.current?.scrollToOffset({ offset, animated: false })
    },
  }
}
