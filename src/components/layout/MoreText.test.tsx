import { fireEvent, render, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { MoreText } from '#/components/layout/MoreText'

const words = (length: number) => 'word '.repeat(length / 5)

it.each([
  ['a text within the limit', words(100), 100, `${words(100)} `],
  ['a text one letter longer', `${words(100)}a`, 100, `${words(100)} More`],
  [
    'a word across the limit',
    `${words(95)}unforgettable end`,
    100,
    `${words(95)}unforgettable More`,
  ],
  ['a list', ['Seen by ', 'Ann, ', 'Bob, ', 'Cleo'], 12, 'Seen by Ann,  +2 more'],
  ['nothing', '', 100, ' '],
])('cuts %s', async (_, text, limit, shown) => {
  await render(<MoreText text={text} lengthLimit={limit} />)
  expect(screen.getByTestId('text-wrapper')).toHaveTextContent(shown)
})

// Within a text, Android's screen reader reaches only links.
it('offers more as a link on Android', async () => {
  const { restore } = jest.replaceProperty(Platform, 'OS', 'android')
  await render(<MoreText text={['Ann, ', 'Bob']} lengthLimit={3} />)
  restore()
  expect(screen.getByRole('link', { name: '+1 more' })).toBeOnTheScreen()
})

it('expands and collapses the text', async () => {
  await render(<MoreText text={['Ann, ', 'Bob']} lengthLimit={3} />)
  await fireEvent.press(screen.getByRole('button', { name: '+1 more' }))
  expect(screen.getByTestId('text-wrapper')).toHaveTextContent('Ann, Bob Show less')
  await fireEvent.press(screen.getByRole('button', { name: 'Show less' }))
  expect(screen.getByTestId('text-wrapper')).toHaveTextContent('Ann, +1 more')
})
