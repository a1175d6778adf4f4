/*
 * Drives the list hook through renders and handler calls and counts how often it asks for a page.
 * The tests build a list with `start`, whose returned functions stand for what a screen does:
 * loading, focus, layout and scrolling. The focus lives in a module variable that the mocked
 * navigation hook reads, so a change to it counts only from the next render. Tests that measure
 * heights switch to fake timers first.
 */
import { renderHook } from '@testing-library/react-native'
import { act } from 'react'
import { useListPages } from '#/components/lists/useListPages'

let mockIsFocused = true
jest.mock('@react-navigation/core', () => ({ useIsFocused: () => mockIsFocused }))

type Options = Parameters<typeof useListPages>[0]

async function start(options: Options) {
  mockIsFocused = true
  // Each render lays its options over those of `start`, not over the previous ones. What an update
  // leaves out falls back, so `rowCount: 4` has to be repeated.
  const { result, rerender } = await renderHook<ReturnType<typeof useListPages>, Options>(
    (now) => useListPages({ ...options, ...now }),
    { initialProps: {} },
  )
  return {
    update: rerender,
    /** The request for a page starts and ends. */
    async load(after: Options = {}) {
      await rerender({ isLoading: true })
      await rerender(after)
    },
    async setFocused(isFocused: boolean, after: Options = {}) {
      mockIsFocused = isFocused
      await rerender(after)
    },
    /** Reports the heights in the given order. */
    async measure(heights: { list: number; content: number }) {
      type Layout = Parameters<typeof result.current.onLayout>[0]
      await act(async () => {
        for (const [part, height] of Object.entries(heights))
          if (part === 'content') result.current.onContentSizeChange(0, height)
          else result.current.onLayout({ nativeEvent: { layout: { height } } } as Layout)
      })
      await act(async () => jest.runAllTimers())
    },
    reachEnd: () => result.current.onEndReached(),
    // The threshold is half of the visible 400. At 600, 1000 - 600 - 400 = 0 stays within it; at
    // 0, the remaining 600 exceeds 200 and allows another request.
    scrollTo: (y: number) =>
      result.current.onScroll({
        nativeEvent: {
          contentOffset: { x: 0, y },
          contentSize: { width: 100, height: 1000 },
          layoutMeasurement: { width: 100, height: 400 },
        },
      } as Parameters<typeof result.current.onScroll>[0]),
  }
}

test('a page that failed or added nothing is requested again only on focus, at the end or by a new search', async () => {
  const loadNextPage = jest.fn()
  const list = await start({ loadNextPage, hasMore: true, minRows: 10, keepsFilling: true })
  expect(loadNextPage).toHaveBeenCalledTimes(1)
  await list.load({ rowCount: 4 })
  expect(loadNextPage).toHaveBeenCalledTimes(2)

  // It fails. A footer that comes and goes lets the FlatList report its end again and again.
  await list.load({ rowCount: 4 })
  list.reachEnd()
  list.scrollTo(600)
  list.reachEnd()
  expect(loadNextPage).toHaveBeenCalledTimes(2)

  await list.setFocused(false, { rowCount: 4 })
  await list.setFocused(true, { rowCount: 4 })
  expect(loadNextPage).toHaveBeenCalledTimes(3)
  list.scrollTo(0)
  list.reachEnd()
  expect(loadNextPage).toHaveBeenCalledTimes(4)
  await list.update({ rowCount: 4, searchKey: 'medic' })
  expect(loadNextPage).toHaveBeenCalledTimes(5)
  await list.update({ rowCount: 10 })
  await list.update({ rowCount: 4, hasMore: false, searchKey: 'pilot' })
  expect(loadNextPage).toHaveBeenCalledTimes(5)
})

test('a list that gains focus during a search for another one loads its page afterwards', async () => {
  const loadNextPage = jest.fn()
  const list = await start({ loadNextPage, hasMore: true, isLoading: true, minRows: 10 })
  expect(loadNextPage).not.toHaveBeenCalled()
  // Focus marked a page as due while loading blocked it, and the mark lasts until the first render
  // without loading. Four rows are too few later on, but without `keepsFilling` nothing is due any
  // more.
  await list.update({ isLoading: false })
  expect(loadNextPage).toHaveBeenCalledTimes(1)
  await list.load({ isLoading: false, rowCount: 4 })
  expect(loadNextPage).toHaveBeenCalledTimes(1)
})

test.each([
  { list: 700, content: 710 },
  { content: 710, list: 700 },
])('a list whose rows all fit on the screen loads the next page, once (%j)', async (heights) => {
  jest.useFakeTimers()
  const loadNextPage = jest.fn()
  const list = await start({ loadNextPage, hasMore: true, rowCount: 10, minRows: 10 })
  // 710 - 700 = 10 is less than half of 700, so the rows count as short. Ten rows already satisfy
  // `minRows`, so only the heights can cause this request.
  await list.measure(heights)
  expect(loadNextPage).toHaveBeenCalledTimes(1)

  // It fails; the footer that stood below the rows meanwhile is gone.
  await list.load()
  await list.measure({ list: 700, content: 709 })
  expect(loadNextPage).toHaveBeenCalledTimes(1)

  await list.load({ rowCount: 20 })
  // 1420 - 700 = 720 is more than 350. This resets the short height, which cancels the timer
  // started when the twenty rows arrived.
  await list.measure({ list: 700, content: 1420 })
  expect(loadNextPage).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})

test('a list whose rows arrived while it was hidden loads the next page once it is in view', async () => {
  jest.useFakeTimers()
  const loadNextPage = jest.fn()
  const list = await start({ loadNextPage, hasMore: true, rowCount: 10, minRows: 10 })
  await list.setFocused(false)
  await list.measure({ list: 700, content: 710 })
  expect(loadNextPage).not.toHaveBeenCalled()

  // Another search is still running.
  await list.setFocused(true, { isLoading: true })
  await act(async () => jest.runAllTimers())
  expect(loadNextPage).not.toHaveBeenCalled()
  // No height is reported again here: the end of loading restarts the wait with the height kept
  // from the hidden time.
  await list.update({})
  await act(async () => jest.runAllTimers())
  expect(loadNextPage).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})
