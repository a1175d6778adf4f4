import { render, screen } from '@testing-library/react-native'
import { HeaderTitle } from '#/components/navigation/HeaderTitle'

test.each([
  ['Settings', ['Settings']],
  ['FAQ | Housing', ['FAQ', 'Housing']],
  ['FAQ | Housing | Rent', ['FAQ', 'Housing']],
  [' | Housing', ['Housing']],
  ['FAQ | ', ['FAQ']],
])('the title "%s" is drawn in its lines, as one heading', async (title, lines) => {
  await render(<HeaderTitle>{title}</HeaderTitle>)
  expect(screen.getAllByText(/./).map(({ children }) => children.join(''))).toEqual(lines)
  expect(screen.getAllByRole('header')).toHaveLength(1)
})
