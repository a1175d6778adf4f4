import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { alert } from '#/platform/alert'
import { banners } from '../../e2e/gallery/banners'
import { base } from '../../e2e/gallery/base'
import { buttons } from '../../e2e/gallery/buttons'
import { choices } from '../../e2e/gallery/choices'
import { dialogs } from '../../e2e/gallery/dialogs'
import { forms } from '../../e2e/gallery/forms'
import { toasts } from '../../e2e/gallery/toasts'

const screenSize = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
}

// In a browser many of them are made of other parts.
test.each(Object.entries({ banners, base, buttons, choices, dialogs, forms, toasts }))(
  'phones draw all that the gallery shows of %s, and what opens from it',
  async (_, examples) => {
    const complaints = jest.spyOn(console, 'error')
    jest.spyOn(alert, 'show').mockResolvedValue(0)
    for (const Example of Object.values(examples)) {
      const { unmount } = await render(
        <SafeAreaProvider initialMetrics={screenSize}>
          <Example />
        </SafeAreaProvider>,
      )
      await act(() => new Promise((resolve) => setTimeout(resolve)))
      const openers = screen.queryAllByRole('button', { name: /^(Info|Open (?!actions))/ })
      for (const opener of [...openers, ...screen.queryAllByRole('combobox')])
        await fireEvent.press(opener)
      await unmount()
    }
    expect(complaints).not.toHaveBeenCalled()
  },
)
