import { act, renderHook } from '@testing-library/react-native'
import { useNow } from '#/core/useNow'

afterEach(() => jest.useRealTimers())

test('an open page draws again on each new day', async () => {
  jest.useFakeTimers({ now: new Date(2027, 2, 12, 23, 50) })
  const { result } = await renderHook(useNow)
  const days = [12]
  for (const hours of [1, 24, 24]) {
    await act(async () => jest.advanceTimersByTime(hours * 60 * 60_000))
    days.push(new Date(result.current).getDate())
  }
  expect(days).toEqual([12, 13, 14, 15])
})
