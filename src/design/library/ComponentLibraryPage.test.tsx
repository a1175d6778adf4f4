/*
 * Renders the whole component library page, counts what its sections show, then closes the icon
 * section and checks that the other three stay open.
 */
import { NavigationRouteContext } from '@react-navigation/native'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { ComponentLibraryPage } from '#/design/library/ComponentLibraryPage'

/**
 * Counts the root elements of SVG drawings in the rendered tree: splitting at a text that occurs n
 * times gives n + 1 pieces.
 */
const drawings = () => JSON.stringify(screen.toJSON()).split('"RNSVGSvgView"').length - 1

test('the page shows everything, and each section closes alone', async () => {
  // `useRoute` of React Navigation reads this context, so a route given here lets the page render
  // without a navigator.
  await render(
    <NavigationRouteContext value={{ key: 'page', name: 'ComponentLibraryPage' }}>
      <ComponentLibraryPage />
    </NavigationRouteContext>,
  )

  const toasts = screen.getAllByRole('button', { name: / Notification$/ })
  // Three types of toast in two palettes make 6.
  expect(toasts).toHaveLength(6)
  expect(screen.getAllByRole('button', { name: / Button$/ })).toHaveLength(18)
  expect(screen.getAllByTestId('ColorBox')).toHaveLength(89)
  // Each toast holds one drawing of its own, so those are subtracted to leave the 169 icons of the
  // gallery.
  expect(drawings() - toasts.length).toBe(169)

  // The icon section comes first on the page, so the first 'Hide' is its button. `getAllByText`
  // throws on no match; the `if` merely satisfies the type checker.
  const [icons] = screen.getAllByText('Hide')
  if (icons) await fireEvent.press(icons)

  // With the icons gone, the drawings of the toasts remain.
  expect(drawings()).toBe(toasts.length)
  expect(screen.getAllByText('Hide')).toHaveLength(3)
  screen.getByText('Show')
})
