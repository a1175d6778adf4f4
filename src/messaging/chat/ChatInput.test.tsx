import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { permissions } from '#/core/permissions/slice'
import { permissionSagas } from '#/core/permissions/tasks'
import { action } from '#/core/requests/requestType'
import { ChatInput } from '#/messaging/chat/ChatInput'
import { messageActions, messageType } from '#/messaging/requests'
import { selectInProgressMessages } from '#/messaging/selectors'
import { message } from '#/messaging/slice'
import { documentPicker } from '#/platform/documentPicker'
import { permissions as phone } from '#/platform/permissions'
import { startFeature } from '#/testing/startFeature'

afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

/** Draws the input of a chat in which this was written. */
async function startChat(text: string) {
  const { store } = startFeature({
    slices: { message, permissions },
    tasks: [permissionSagas],
  })
  const type = (text: string) => {
    const payload = { chatId: 'room', message: { text } }
    store.dispatch(action(messageActions.UPDATE_IN_PROGRESS_MESSAGE, { payload }))
  }
  type(text)
  const dispatch = jest.spyOn(store, 'dispatch')
  await render(
    <Provider store={store}>
      <ChatInput chatId="room" chatType={messageType.CHATROOM} onSend={() => undefined} />
    </Provider>,
  )
  return { store, type, dispatch }
}

test('"Send" takes a correction that came with the press', async () => {
  const { type, dispatch } = await startChat('Hello tehre')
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

const file = (name: string) => ({ uri: `file:///${name}`, name })

test('a message can only be sent once its file is loaded or removed', async () => {
  jest.useFakeTimers()
  jest.spyOn(phone, 'ask').mockResolvedValue('granted')
  const arrivals: ((picked: ReturnType<typeof file>) => void)[] = []
  const choose = jest
    .spyOn(documentPicker, 'choose')
    .mockImplementation(() => new Promise((resolve) => arrivals.push(resolve)))
  const { store } = await startChat('See the letter')
  const attach = async () => {
    await fireEvent.press(screen.getByLabelText('Attach Document'))
    await act(async () => jest.advanceTimersByTime(1000))
  }
  const attachment = () => Object(selectInProgressMessages(store.getState()).room).attachment

  await attach()
  await attach()
  expect(choose).toHaveBeenCalledTimes(1)
  screen.getByLabelText('Loading')
  expect(screen.getByLabelText('Send')).toBeDisabled()
  await fireEvent.press(screen.getByLabelText('Remove Attachment'))
  expect(screen.getByLabelText('Send')).toBeEnabled()

  await attach()
  await act(async () => arrivals[0]?.(file('given-up.pdf')))
  expect(attachment()).toBeUndefined()
  await act(async () => arrivals[1]?.(file('letter.pdf')))
  expect(attachment()).toMatchObject({ name: 'letter.pdf' })
  expect(screen.getByLabelText('Send')).toBeEnabled()
  expect(screen.queryByLabelText('Loading')).toBeNull()
})
