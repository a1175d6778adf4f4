import { act, render, renderHook, screen } from '@testing-library/react-native'
import { Activity } from 'react'
import { Text } from 'react-native'
import { formatDate } from '#/core/dates/dates'
import { useLocalTime, useNow } from '#/core/useNow'
import { lifecycle } from '#/platform/lifecycle'
import { setTimeZone } from '#/testing/timeZone'

afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
  setTimeZone()
})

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

const Time = ({ date }: { date: string }) => (
  <Text>{useLocalTime(() => formatDate(date, 'HH:mm'))}</Text>
)

test.each(['visible', 'hidden'] as const)(
  'a tab that is %s when the user returns from a flight shows local times',
  async (mode) => {
    setTimeZone('America/New_York')
    const watch = jest.spyOn(lifecycle, 'watch')
    // The same element each time, or a change of tab alone would draw it again.
    const page = <Time date="2027-01-03T12:00:00Z" />
    const tab = (shown: typeof mode) => <Activity mode={shown}>{page}</Activity>
    const { rerender } = await render(tab('visible'))
    screen.getByText('07:00')
    await rerender(tab(mode))
    setTimeZone('Asia/Tokyo')
    if (mode === 'visible') await act(async () => watch.mock.lastCall?.[0]('active'))
    await rerender(tab('visible'))
    await screen.findByText('21:00')
  },
)
