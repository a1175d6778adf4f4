import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { TextInput } from 'react-native'
import { PageWithDialogs } from '#/components/dialogs/PageWithDialogs'
import { Popup } from '#/components/dialogs/Popup'

function Draft() {
  const [text, setText] = useState('')
  return <TextInput accessibilityLabel="Draft" value={text} onChangeText={setText} />
}

test('a page is hidden from screen readers under its dialog, and keeps what was typed', async () => {
  const page = (isVisible: boolean) => (
    <PageWithDialogs dialogs={<Popup title="Rules" isVisible={isVisible} buttons={[]} />}>
      <Draft />
    </PageWithDialogs>
  )
  await render(page(false))
  await fireEvent.changeText(screen.getByLabelText('Draft'), 'Hello')
  await screen.rerender(page(true))
  expect(screen.queryByLabelText('Draft', { includeHiddenElements: false })).toBeNull()
  await screen.rerender(page(false))
  expect(screen.getByLabelText('Draft', { includeHiddenElements: false })).toHaveProp(
    'value',
    'Hello',
  )
})
