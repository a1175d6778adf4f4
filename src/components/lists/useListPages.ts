import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/** In visible lengths: the next page is loaded this far ahead of the end. */
const END_THRESHOLD = 0.5

/** New rows are drawn in steps, which follow each other faster than this. */
const DRAWING_MS = 200

interface ListPages {
  loadNextPage?: () => void
  /** Whether there is a next page. */
  hasMore?: boolean
  /** Whether any page is loading. */
  isLoading?: boolean
  rowCount?: number
  /** With fewer rows than this, a list that gains focus loads a page without being scrolled. */
  minRows?: number
  /** Continues to load pages until there are `minRows`, and not only one each time it gains focus. */
  keepsFilling?: boolean
  /** Another one for each search, which may request a page for the same number of rows again. */
  searchKey?: string
}

/**
 * Decides when a list loads, and returns the props that its FlatList needs for that.
 *
 * A page is requested once for the same rows. When it failed, or brought nothing new, it is requested
 * again only after the screen has regained focus, the user has left the end of the list and come back,
 * or a new search: a list that retries on every change of its state requests pages in an endless loop
 * while the service is down.
 */
export function useListPages({
  loadNextPage,
  hasMore = false,
  isLoading = false,
  rowCount = 0,
  minRows = 0,
  keepsFilling = false,
  searchKey = '',
}: ListPages) {
  const isFocused = useIsFocused()
  const wasFocused = useRef(false)
  /** The search and its rows for which a page has been requested. */
  const requested = useRef<string>(null)
  /** The list has gained focus during a search for another one, and loads its page after that. */
  const isPageDue = useRef(false)

  function requestPage() {
    const rows = `${rowCount} ${searchKey}`
    // A list that is hidden has no height, which its FlatList reports as an end.
    if (!isFocused || !hasMore || isLoading || requested.current === rows) return
    requested.current = rows
    loadNextPage?.()
  }

  // A FlatList often doesn't report its end when its first rows appear. Where these fit on the screen
  // nobody can scroll, and the next page would never load.
  const heights = useRef({ list: 0, content: 0 })
  /** The height of the rows while they fill too little of the list, otherwise 0. */
  const [shortHeight, setShortHeight] = useState(0)
  // Either can be measured first.
  function measure(measured: Partial<typeof heights.current>) {
    const { list, content } = Object.assign(heights.current, measured)
    setShortHeight(content - list < list * END_THRESHOLD ? content : 0)
  }
  const fillScreen = useEffectEvent(() => {
    if (rowCount > 0) requestPage()
  })
  useEffect(() => {
    // On phones a hidden list is measured too, and not again when it comes into view.
    if (!shortHeight || !isFocused || isLoading) return
    const timer = setTimeout(() => fillScreen(), DRAWING_MS)
    return () => clearTimeout(timer)
  }, [shortHeight, isFocused, isLoading])

  useEffect(() => {
    const hasGainedFocus = isFocused && !wasFocused.current
    wasFocused.current = isFocused
    if (!isFocused) return

    if (hasGainedFocus) {
      requested.current = null
      isPageDue.current = true
    }
    if ((isPageDue.current || keepsFilling) && rowCount < minRows) requestPage()
    if (!isLoading) isPageDue.current = false
  })

  return {
    onEndReached: requestPage,
    onEndReachedThreshold: END_THRESHOLD,
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      measure({ list: nativeEvent.layout.height })
    },
    onContentSizeChange(_: number, height: number) {
      measure({ content: height })
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
      const visible = layoutMeasurement.height
      const isAwayFromEnd = contentSize.height - contentOffset.y - visible > visible * END_THRESHOLD
      if (isAwayFromEnd) requested.current = null
    },
  }
}
