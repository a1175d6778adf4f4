/*
 * Tests the countdown timer and the stopwatch by the text they show, under fake timers that start
 * at 0. Sound, vibration, staying awake and the app's lifecycle are mocked before each test, so a
 * test can read what was played and send the app to the background. Time moves in two ways: pass
 * runs the timers along with the clock, while leaveFor moves the clock alone and then reports the
 * app as active.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { AccessibilityInfo } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Stopwatch } from '#/fitness/clocks/Stopwatch'
import { TimerComponent } from '#/fitness/clocks/TimerComponent'
import { awake } from '#/platform/awake'
import { type LifecycleState, lifecycle } from '#/platform/lifecycle'
import { sound } from '#/platform/sound'
import { vibration } from '#/platform/vibration'

/**
 * Read at each render, so a test must rerender after changing it, and set it back to true because
 * beforeEach does not. Jest lets a hoisted mock factory use an outer variable only if its name
 * begins with "mock".
 */
let mockIsFocused = true
jest.mock('@react-navigation/core', () => ({
  ...jest.requireActual('@react-navigation/core'),
  useIsFocused: () => mockIsFocused,
}))
jest.mock('#/platform/sound', () => ({ sound: { load: jest.fn() } }))

/**
 * Given initial metrics, the provider renders its children at once instead of waiting for a native
 * measurement.
 */
const InSafeArea = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider
    initialMetrics={{
      frame: { x: 0, y: 0, width: 390, height: 844 },
      insets: { top: 0, right: 0, bottom: 0, left: 0 },
    }}
  >
    {children}
  </SafeAreaProvider>
)

const phone = {
  state: 'active' as LifecycleState,
  watchers: new Set<(state: LifecycleState) => void>(),
}

/**
 * What was played and stopped, in order, by the names given in beforeEach.
 */
const sounds: string[] = []

beforeEach(() => {
  jest.useFakeTimers({ now: 0 })
  sounds.length = 0
  phone.state = 'active'
  let loaded = 0
  jest.mocked(sound.load).mockImplementation(async () => {
    // Sounds are named by the turn in which they load, so this relies on the start sound being
    // loaded before the alarm.
    const name = ['start', 'alarm'][loaded++ % 2]
    return {
      play: async () => void sounds.push(`${name} plays`),
      stop: async () => void sounds.push(`${name} stops`),
      unload: () => undefined,
      watchEnd: () => () => undefined,
    }
  })
  jest.spyOn(lifecycle, 'state').mockImplementation(() => phone.state)
  jest.spyOn(lifecycle, 'watch').mockImplementation((watcher) => {
    phone.watchers.add(watcher)
    return () => phone.watchers.delete(watcher)
  })
  jest.spyOn(awake, 'keep').mockResolvedValue()
  jest.spyOn(vibration, 'start').mockReturnValue()
  jest.spyOn(vibration, 'cancel').mockReturnValue()
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

/** Each tick is drawn before the next one, as on a phone. */
async function pass(ms: number) {
  // pass(1400) advances 1000 and then 400. Zero is included, so pass(0) still runs once and lets
  // pending promises, such as loaded sounds, settle.
  for (let left = ms; left >= 0; left -= 1000)
    await act(() => jest.advanceTimersByTimeAsync(Math.min(left, 1000)))
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
/** The digits of a clock, and the text above them. */
const shown = (label: string) => textOf(screen.getByLabelText(label))
const textOf = ({ children }: { children: unknown[] }): string =>
  children
    .map((child) => (typeof child === 'string' ? child : textOf(child as { children: unknown[] })))
    .join('')
const digits = () => shown('Progress Circle Digits')

/** Suspended, the app runs no timers, but the clock goes on. */
async function leaveFor(ms: number) {
  jest.setSystemTime(Date.now() + ms)
  phone.state = 'active'
  await act(async () => {
    for (const watch of phone.watchers) watch('active')
  })
}

test('a timer counts whole seconds, without its pauses, and its end comes once', async () => {
  const completed = jest.fn()
  await render(
    <TimerComponent
      timerLength={31 / 60}
      canReset
      shouldCountdown
      beepWhenStarted
      beepWhenFinished
      vibrate
      completeTimerCallback={completed}
    />,
  )
  await pass(0)
  expect(digits()).toBe('5 SEC00:31')
  await press('Start Timer')
  await pass(3000)
  // With 3 of the 5 seconds gone, 2 are shown. This press does not hold the lead-in: the run
  // begins 2 seconds later.
  await press('Pause Timer')
  expect(digits()).toBe('2 SEC00:31')
  await pass(2000)
  expect([digits(), sounds]).toEqual(['00:31', ['start plays']])

  // The run lasts 31,000 ms in four parts: 1400, 600, 28,999 and 1. The pause between the first
  // two adds nothing, and 29.6 seconds left are shown as 00:30.
  await pass(1400)
  await press('Pause Timer')
  await pass(60_000)
  expect(digits()).toBe('00:30')
  await press('Resume Timer')
  await pass(600)
  expect(digits()).toBe('00:29')
  await pass(28_999)
  expect(completed).not.toHaveBeenCalled()
  await pass(1)
  expect([digits(), completed.mock.calls.length]).toEqual(['00:00', 1])
  // The start sound plays when the run begins and again when it resumes.
  expect(sounds).toEqual(['start plays', 'start plays', 'alarm plays'])
  expect(screen.getAllByRole('button')).toHaveLength(1)

  expect(vibration.cancel).not.toHaveBeenCalled()
  await pass(14_000)
  // Counted before the reset, whose clean-up cancels the vibration once more.
  expect(vibration.cancel).toHaveBeenCalledTimes(1)
  await press('reset')
  expect([digits(), sounds.at(-1)]).toEqual(['5 SEC00:31', 'alarm stops'])
  expect(jest.mocked(awake.keep).mock.calls.flat()).toEqual([true, false, true, false])
})

test('a timer goes on in the background, and one that ends there completes on return', async () => {
  const completed = jest.fn()
  await render(
    <TimerComponent
      startOnLoad
      shouldCountdown
      beepWhenFinished
      timerLength={2}
      completeTimerCallback={completed}
    />,
  )
  await pass(0)
  // Of the 65 seconds away, 5 go to the lead-in and 60 to the run, which leaves one of the two
  // minutes.
  await leaveFor(65_000)
  expect(digits()).toBe('01:00')
  phone.state = 'background'
  // More than the remaining minute passes, yet nothing completes or sounds until the app is active
  // again.
  await pass(100_000)
  expect([completed.mock.calls, sounds]).toEqual([[], []])
  await leaveFor(0)
  await pass(5000)
  expect([completed.mock.calls.length, sounds]).toEqual([1, ['alarm plays']])
})

test('clocks behind another screen are not redrawn, and are right when it closes', async () => {
  const completed = jest.fn()
  const clocks = () => (
    <>
      <TimerComponent startOnLoad timerLength={1} completeTimerCallback={completed} />
      <Stopwatch startOnLoad />
    </>
  )
  const both = () => [digits(), shown('Elapsed Time')]
  await render(clocks())
  await pass(1000)
  mockIsFocused = false
  await screen.rerender(clocks())
  const before = both()
  await pass(29_000)
  expect(both()).toEqual(before)
  mockIsFocused = true
  await screen.rerender(clocks())
  expect(both()).toEqual(['00:30', '00:30.00'])

  // The other half of the minute runs out behind the other screen: drawing stops there, but
  // completion does not.
  mockIsFocused = false
  await screen.rerender(clocks())
  await pass(30_000)
  expect(completed).toHaveBeenCalledTimes(1)
  mockIsFocused = true
})

test('the owner of a timer pauses it, and a lead-in that was paused starts over', async () => {
  const timer = (externalPaused: boolean) => (
    <TimerComponent {...{ externalPaused }} timerLength={1} startOnLoad shouldCountdown />
  )
  await render(timer(false))
  await pass(3000)
  await screen.rerender(timer(true))
  await pass(60_000)
  await screen.rerender(timer(false))
  // The 3 seconds before the pause no longer count, so 4 new ones leave 1. Of the next 11 seconds,
  // 1 ends the lead-in and 10 are counted, hence 00:50.
  await pass(4000)
  expect(digits()).toBe('1 SEC01:00')
  await pass(11_000)
  await screen.rerender(timer(true))
  await pass(60_000)
  expect(digits()).toBe('00:50')
})

test('a timer that the user pauses stays paused when its sounds are loaded late', async () => {
  const silent = { play: jest.fn(), stop: jest.fn(), unload: jest.fn(), watchEnd: jest.fn() }
  // The sounds arrive 3 seconds after the first render, when the timer has been paused for 2.
  jest
    .mocked(sound.load)
    .mockImplementation(() => new Promise((load) => setTimeout(() => load(silent), 3000)))
  await render(<TimerComponent timerLength={1} />)
  await press('Start Timer')
  await pass(1000)
  await press('Pause Timer')
  await pass(10_000)
  expect(digits()).toBe('00:59')
})

test('a timer ends in time when the phone’s clock is set back', async () => {
  await render(<TimerComponent startOnLoad timerLength={1} />)
  await pass(10_000)
  // An hour back, with 50 seconds still to run. A timer that only compared the clock with its
  // start would run an hour too long.
  jest.setSystemTime(Date.now() - 3_600_000)
  // Up to a second is lost: that since the last tick.
  await pass(51_000)
  expect(digits()).toBe('00:00')
})

// 1 hour and 5 seconds become 60 + 5 / 60 minutes, rounded to 3,605,000 ms. The safe area is there
// for the picker's selectors.
test('a timer without a length takes the picked time', async () => {
  await render(<TimerComponent />, { wrapper: InSafeArea })
  await pass(0)
  await press('Hours')
  await press('1')
  await press('Seconds')
  await press('5')
  await press('Start Timer')
  expect(digits()).toBe('01:00:05')
})

test('a stopwatch goes on from where it was stopped, and passes its time to its buttons', async () => {
  const finish = jest.fn()
  await render(<Stopwatch startOnLoad customButtons={[{ title: 'Finish', onPress: finish }]} />)
  await pass(61_230)
  await press('Stop')
  await pass(60_000)
  expect(shown('Elapsed Time')).toBe('01:01.23')
  await press('Start')
  // 61,230 ms before the stop, 99 minutes away and 10 ms more make 6,001,240 ms. The minute spent
  // stopped is left out, and minutes run past 99 without turning into hours.
  await leaveFor(99 * 60_000)
  await pass(10)
  expect(shown('Elapsed Time')).toBe('100:01.24')
  await press('Finish')
  expect(finish).toHaveBeenCalledWith(6_001_240)
  await press('Reset')
  expect(shown('Elapsed Time')).toBe('00:00.00')
  expect(screen.getByRole('button', { name: 'Start' })).toBeOnTheScreen()
})

// iPhones notify VoiceOver of every digit that changes.
test('a stopwatch is drawn once a second while a screen reader runs', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true)
  await render(<Stopwatch startOnLoad />)
  await pass(1000)
  // At 1990 ms the last redraw is still that of 1000 ms. Stop reads the clock itself, so the exact
  // time appears without waiting for the next redraw.
  await pass(990)
  expect(shown('Elapsed Time')).toBe('00:01.00')
  await press('Stop')
  expect(shown('Elapsed Time')).toBe('00:01.99')
})
