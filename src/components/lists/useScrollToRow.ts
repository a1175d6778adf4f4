import { useRef } from 'react'
import type { FlatList } from 'react-native'

interface Failure {
  index: number
  averageItemLength: number
}

/** Until the rows there are drawn, in milliseconds. */
const DRAWING_TIME = 100

/**
 * Scrolls a list to a row of any height. Put `list` into the list's props. Rows far away have no
 * measured place yet, so the list first goes to where they should be.
 */
export function useScrollToRow<Item>() {
  const ref = useRef<FlatList<Item>>(null)
  const scrollToRow = (index: number) =>
    ref.current?.scrollToIndex({ index: Math.max(0, index), animated: true })

  function onScrollToIndexFailed({ index, averageItemLength }: Failure) {
    ref.current?.scrollToOffset({ offset: averageItemLength * index, animated: false })
    setTimeout(() => scrollToRow(index), DRAWING_TIME)
  }
  return { scrollToRow, list: { ref, onScrollToIndexFailed } }
}
