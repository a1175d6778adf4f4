import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { action } from '#/core/requests/requestType'
import { ChatInput } from '#/messaging/chat/ChatInput'
import { messageActions, messageType } from '#/messaging/requests'
import { message } from '#/messaging/slice'
import { startFeature } from '#/testing/startFeature'

test('"Send" takes a correction that came with the press', async () => {
  const { store } = startFeature({ slices: { message }, tasks: [] })
  const type = (text: string) => {
    const payload = { chatId: 'room', message: { text } }
    store.dispatch(action(messageActions.UPDATE_IN_PROGRESS_MESSAGE, { payload }))
  }
  type('Hello tehre')
  const dispatch = jest.spyOn(store, 'dispatch')
  await render(
    <Provider store={store}>
      <ChatInput chatId="room" chatType={messageType.CHATROOM} onSend={() => undefined} />
    </Provider>,
  )
  await act(async () => {
    type('Hello there')
    await fireEvent.press(screen.getByLabelText('Send'))
  })
  expect(dispatch).toHaveBeenCalledWith(
    expect.objectContaining({
      type: messageActions.SEND_MESSAGE,
      params: expect.objectContaining({ message: 'Hello there' }),
    }),
  )
})
