import { fireEvent, render, screen } from '@testing-library/react-native'
import { handleOpenLink } from '#/core/links/links'
import { ChatMessage } from '#/messaging/chat/ChatMessage'

jest.mock('#/core/links/links', () => ({ handleOpenLink: jest.fn() }))

const record = {
  id: 'room',
  sort: 'message_1',
  userId: 'ann',
  message: 'Look at vantor.org!',
  updatedAt: 1,
}
const message = {
  key: '1',
  record,
  time: 1,
  sender: { id: 'ann', firstName: 'Ann', lastName: 'Lee' },
  pending: false,
  loading: false,
  firstFromUser: true,
  lastFromUser: true,
}

test('phones read who speaks with each message, and offer its menu and its links', async () => {
  const actions = { openActionSheet: jest.fn(), downloadAttachment: jest.fn() }
  const props = { message, actions, isConversation: true }
  await render(<ChatMessage {...props} isOwn={false} />)
  const bubble = screen.getByLabelText('Ann Lee: Look at vantor.org!')
  for (const { name } of bubble.props.accessibilityActions)
    await fireEvent(bubble, 'accessibilityAction', { nativeEvent: { actionName: name } })
  expect(actions.openActionSheet).toHaveBeenCalledTimes(1)
  await fireEvent(screen.getByText('vantor.org'), 'longPress')
  expect(actions.openActionSheet).toHaveBeenCalledTimes(2)
  expect(jest.mocked(handleOpenLink).mock.calls).toEqual([['https://vantor.org']])

  await screen.rerender(<ChatMessage {...props} isOwn />)
  expect(screen.getByLabelText('You: Look at vantor.org!')).toBeOnTheScreen()
})

test('a received video without a preview is saved by its name', async () => {
  const actions = { openActionSheet: jest.fn(), downloadAttachment: jest.fn() }
  const attachment = { uri: 'file:///a.mov', thumbnailUri: null, width: null, height: null }
  const video = { attachmentId: 'room/a.mov', attachmentType: 'video/quicktime', attachment }
  const received = { ...message, record: { ...record, ...video, message: '' } }
  await render(<ChatMessage message={received} actions={actions} isConversation isOwn={false} />)
  await fireEvent.press(screen.getByText('a.mov'))
  expect(actions.downloadAttachment).toHaveBeenCalledWith(received)
})
