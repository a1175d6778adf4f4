/*
 * Checks how often `LiveText` announces a changed text on each platform.
 */
import { render, screen } from '@testing-library/react-native'
import { AccessibilityInfo, Platform } from 'react-native'
import { LiveText } from '#/components/base/LiveText'

test.each([
  ['ios', [['Row 10 reps', { queue: true }]]],
  ['android', []],
] as const)('a change is announced once on %s, beside the live region', async (system, calls) => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
  // `spyOn` returns an existing spy along with its earlier calls.
  announce.mockClear()
  const { restore } = jest.replaceProperty(Platform, 'OS', system)
  await render(<LiveText>Rest</LiveText>)
  // Only the first text is a change to announce: the second repeats it, and the third is empty.
  for (const text of ['Row 10 reps', 'Row 10 reps', ''])
    await screen.rerender(<LiveText>{text}</LiveText>)
  restore()
  expect(announce.mock.calls).toEqual(calls)
})
