/*
 * Plays chats between one or two people, each on a page of their own from `phoneOf`, and covers
 * groups, attachments, the chat policy and sending under bad conditions. Instead of waiting for
 * the app's timer, tests dispatch its polls where one person has to learn what the other did.
 * Requests are held, broken or answered by the test to fix the order of events. Counts of messages
 * and of 'Not sent' marks then show that nothing is lost or doubled. Chats stay mounted in other
 * tabs, so most helpers look at visible elements only.
 */
import type { Page } from '@playwright/test'
import { holdRequests } from './core/badNetwork.ts'
import { attach } from './core/members.ts'
import { test } from './core/severalPhones.ts'
import { dispatch, open, WITH_STORE } from './core/store.ts'
import { fingersOn } from './fingers.ts'
import { expect } from './fixture.ts'
import { Phone, press } from './phone.ts'

test.use({ alone: WITH_STORE })

const meta = { globalLoad: false, globalErrors: true }

/** The app's poll, which runs every few seconds. */
const poll = (page: Page, id: string) =>
  dispatch(
    page,
    { type: 'GET_LATEST_MESSAGES', params: { updateUsers: true }, meta },
    { type: 'GET_CHAT_POLLING', params: { id, type: 'CHATROOM' }, meta },
  )

/**
 * Not limited to the visible field, unlike the lookup in `send`; use it directly only while a
 * single chat is mounted.
 */
const field = (page: Page) => page.getByRole('textbox', { name: 'Send Message' })
/**
 * The text must match in full, and a copy in a chat that is hidden behind another tab does not
 * count.
 */
const message = (page: Page, text: string) =>
  page.getByTestId('message').getByText(text, { exact: true }).filter({ visible: true })
/**
 * Asks for more than presence: the list must have scrolled so that the message is on the screen.
 */
const isListed = (page: Page, text: string) => expect(message(page, text)).toBeInViewport()

/**
 * Returns after the click without waiting for delivery; callers check the outcome they expect,
 * which may be a failure.
 */
async function send(page: Page, text: string) {
  await field(page).filter({ visible: true }).fill(text)
  await page.getByRole('button', { name: 'Send', exact: true }).filter({ visible: true }).click()
}

const openRoom = (page: Page, chatId: string) =>
  open(page, 'SendMessagePage', { chatId, chatType: 'CHATROOM' })

/**
 * A group begun during a test gets its id only then, so the id is read from the app's store, which
 * the page holds as a global. The function runs in the browser and cannot use anything from this
 * module.
 */
const roomOf = (page: Page) =>
  page.evaluate(() => {
    const { store } = globalThis as unknown as {
      store: { getState(): { message: { currentId: string } } }
    }
    return store.getState().message.currentId
  })

const headerOf = (page: Page) => page.getByRole('heading').filter({ visible: true }).first()

test('two people write to each other, and a group is begun, managed, left and deleted', async ({
  phoneOf,
}) => {
  const dana = await phoneOf('recruiter')
  const jonah = await phoneOf('dep')

  await open(dana, 'MessagesPage')
  await dana.getByRole('button', { name: 'Jonah Reyes' }).click()
  await open(jonah, 'MessagesPage')
  await jonah.getByRole('button', { name: 'Dana Whitlock' }).click()
  // The newest earlier message has to be there first, which shows that Jonah's chat is open and
  // loaded before Dana writes.
  await isListed(jonah, 'Bring a pair that you have run in for a month. New ones give blisters.')
  await send(dana, 'Shall I drive you?')
  await isListed(dana, 'Shall I drive you?')
  await poll(jonah, 'room-2')
  await isListed(jonah, 'Shall I drive you?')
  // Looks in the live regions, whose changes screen readers speak. An incoming message is
  // announced with its writer; Dana's own message must not be announced to her.
  const read = (page: Page) => page.locator('[aria-live]').getByText(/Shall I drive you/)
  await expect(read(jonah)).toHaveText('Dana Whitlock: Shall I drive you?')
  await expect(read(dana)).toHaveCount(0)
  // Jonah has the message on his screen by now, so this poll can bring Dana the news that it was
  // seen. Polling before his would find it unread.
  await poll(dana, 'room-2')
  await expect(dana.getByText('Seen', { exact: true })).toBeVisible()

  // What arrives while the chat is in another tab is there as soon as its reader comes back.
  await jonah.getByRole('tab', { name: 'Bottom Menu Home Option' }).click()
  await send(dana, 'At six?')
  await isListed(dana, 'At six?')
  await jonah.getByRole('tab', { name: 'Bottom Menu Messaging Option' }).click()
  // No poll is dispatched here: coming back to the tab has to bring the message by itself within
  // three seconds.
  await expect(message(jonah, 'At six?')).toBeInViewport({ timeout: 3000 })

  // A recruiter writes to several people at once.
  await open(dana, 'MessagesPage')
  await press(dana, 'New Message')
  for (const name of ['Jonah Reyes', 'Ruth Calloway'])
    await dana.getByRole('button', { name }).click()
  await dana.getByLabel('Group Name Field').fill('Drivers')
  await dana.getByLabel('First Message').fill('Who needs a lift?')
  await press(dana, 'Send New Message')
  await isListed(dana, 'Who needs a lift?')
  await expect(headerOf(dana)).toContainText('Drivers')
  // The two chosen people and Dana herself make three.
  await expect(dana.getByText('3 Members').last()).toBeVisible()
  // Kept for the poll further down, which needs the id to notice that Jonah has left.
  const group = await roomOf(dana)

  await press(dana, 'Chat Actions')
  await press(dana, 'Manage Group')
  // Pressing a current member takes her out of the selection; this has no effect until the changes
  // are applied, after which 3 - 1 = 2 members remain.
  await dana.getByRole('button', { name: 'Ruth Calloway' }).click()
  await press(dana, 'Apply Changes Button')
  await press(dana, 'Close Manage Group Panel')
  await expect(dana.getByText('2 Members').last()).toBeVisible()

  // The group was begun after Jonah's list was loaded, so the list is fetched again before he
  // looks for it.
  await dispatch(jonah, { type: 'GET_LATEST_MESSAGES', params: { updateUsers: true }, meta })
  await open(jonah, 'MessagesPage')
  await jonah.getByRole('button', { name: 'Drivers' }).click()
  await isListed(jonah, 'Who needs a lift?')
  await press(jonah, 'Chat Actions')
  await press(jonah, 'Leave Group')
  await expect(jonah.getByText('You have successfully left group "Drivers".')).toBeVisible()

  await poll(dana, group)
  // Dana alone is left, and the singular is matched exactly.
  await expect(dana.getByText('1 Member', { exact: true }).last()).toBeVisible()
  await press(dana, 'Chat Actions')
  await press(dana, 'Delete Group')
  await press(dana, 'Delete')
  await expect(dana.getByText('Drivers deleted.')).toBeVisible()
  await expect(dana.getByRole('button', { name: 'Drivers' })).toBeHidden()
})

test('a deleted group closes for all who have it open, and the way back does not lead to it', async ({
  phoneOf,
}) => {
  const dana = await phoneOf('recruiter')
  const jonah = await phoneOf('dep')
  for (const page of [dana, jonah]) {
    // Both chats are opened on top of Notifications, which fixes what the way back must lead to at
    // the end.
    await page.getByRole('tab', { name: 'Bottom Menu Notifications Option' }).click()
    await openRoom(page, 'room-3')
    await isListed(page, 'Same time this week?')
  }
  // Jonah has the panel of members open when the group vanishes, so the panel has to give way
  // along with the chat.
  await press(jonah, 'Chat Actions')
  await press(jonah, 'View Members')
  await expect(jonah.getByText(/^(Last|Never) read/).first()).toBeVisible()
  await press(dana, 'Chat Actions')
  await press(dana, 'Delete Group')
  await press(dana, 'Delete')
  await expect(dana.getByText('Saturday runners deleted.')).toBeVisible()
  // Jonah learns of the deletion only by asking for a room that no longer exists.
  await poll(jonah, 'room-3')
  await expect(jonah.getByText('Chatroom not found')).toBeVisible()
  for (const page of [dana, jonah]) {
    await expect(headerOf(page)).toHaveText('Messages')
    // One step back must reach Notifications; if the deleted chat were still in the history, it
    // would show up here.
    await press(page, 'BACK')
    await expect(headerOf(page)).toHaveText('Notifications')
  }
})

test('a first message can be sent once only, also when the loading cover ends before its response', async ({
  phoneOf,
}) => {
  const page = await phoneOf('recruiter')
  await open(page, 'MessagesPage')
  await press(page, 'New Message')
  await page.getByRole('button', { name: 'Lena Brooks' }).click()
  await page.getByRole('textbox', { name: 'First Message' }).fill('Welcome!')
  // The hold has to be in place before the click, and so does the wait for the request below;
  // otherwise the request could pass unnoticed.
  const release = await holdRequests(page, '**/messages')
  const sent = page.waitForRequest('**/messages')
  const button = page.getByRole('button', { name: 'Send New Message' })
  await button.click()
  await sent
  // Takes the loading cover away while the response is still held back. From here on only the
  // disabled button prevents a second message.
  await dispatch(page, { type: 'COMMON_END_GLOBAL_LOADS' })
  await expect(button).toBeDisabled()
  release()
  await isListed(page, 'Welcome!')
})

test('a late response to a first message opens its chat, unless the next one is being written', async ({
  phoneOf,
}) => {
  const page = await phoneOf('recruiter')
  await open(page, 'MessagesPage')
  const text = page.getByRole('textbox', { name: 'First Message' })
  const write = async (name: string, message: string) => {
    await press(page, 'New Message')
    await page.getByRole('button', { name }).click()
    await text.fill(message)
  }
  // Returns once the request is on its way, its response is held and the loading cover is gone.
  // The caller decides when the response arrives by calling the returned function.
  const sendLate = async () => {
    const release = await holdRequests(page, '**/messages')
    const sent = page.waitForRequest('**/messages')
    await press(page, 'Send New Message')
    await sent
    await dispatch(page, { type: 'COMMON_END_GLOBAL_LOADS' })
    return release
  }
  const show = (tab: string) => page.getByRole('tab', { name: `Bottom Menu ${tab} Option` }).click()
  await write('Lena Brooks', 'Welcome!')
  const answerFirst = await sendLate()
  // Also closes the tray.
  await show('Notifications')
  await show('Messaging')
  await write('Jonah Reyes', 'How was the run?')
  // The wait starts before the response is let go, so that it cannot be missed.
  const response = page.waitForResponse('**/messages')
  answerFirst()
  await response
  // That nothing happens cannot be awaited, so the app gets half a second to act on the late
  // response. The second draft must survive it.
  await page.waitForTimeout(500)
  await expect(text).toHaveValue('How was the run?')
  const answerNext = await sendLate()
  // With the panel closed nothing is being written, so this late response may open its chat.
  await press(page, 'Close New Message Panel')
  answerNext()
  await isListed(page, 'How was the run?')
})

test('a message goes to the chat in which it was written, whatever is open in another tab', async ({
  phoneOf,
  services,
}) => {
  const dana = await phoneOf('recruiter')
  const show = (tab: string) => dana.getByRole('tab', { name: `Bottom Menu ${tab} Option` }).click()
  const newest = 'Bring a pair that you have run in for a month. New ones give blisters.'
  await show('Messaging')
  await dana.getByRole('button', { name: 'Jonah Reyes' }).click()
  await isListed(dana, newest)
  await show('Notifications')
  // Two chats are now mounted in two tabs, and room-3 was opened last. Back in Messaging, room-2
  // must be shown and written to all the same.
  await openRoom(dana, 'room-3')
  await isListed(dana, 'Same time this week?')
  await show('Messaging')
  await isListed(dana, newest)
  await expect(message(dana, 'Same time this week?')).toHaveCount(0)
  await send(dana, 'For Jonah')
  await isListed(dana, 'For Jonah')
  const sent = await services.control<{ method: string; path: string }[]>('GET', 'requests')
  // Leaves only the writes to a messages path. The list must hold exactly one, so a copy sent to
  // room-3 would fail as well.
  const posts = sent.filter(({ method, path }) => method === 'POST' && /messages$/.test(path))
  expect(posts.map(({ path }) => path)).toEqual(['/backend/chatrooms/chatrooms/room-2/messages'])

  // The members of a group are changed where they are shown.
  await press(dana, 'BACK')
  await dana.getByRole('button', { name: 'Saturday runners' }).click()
  await press(dana, 'Chat Actions')
  await press(dana, 'View Members')
  const maya = dana.getByRole('button', { name: 'Maya Ellison' }).filter({ visible: true })
  await expect(maya).toBeVisible()
  await show('Notifications')
  // Opening another chat elsewhere must not swap the members in the panel that is waiting in
  // Messaging.
  await openRoom(dana, 'room-2')
  await isListed(dana, 'For Jonah')
  await show('Messaging')
  await expect(maya).toBeVisible()
  await expect(headerOf(dana)).toContainText('Saturday runners')
})

/**
 * Each key completes the title of a test, and each function does one thing upon which the app has
 * to ask again for what it failed to load.
 */
const retries: Record<string, (page: Page) => Promise<unknown>> = {
  'a drag near the oldest one': async (page) => (await fingersOn(page)).drag({ y: 150 }),
  'a reconnect': async (page) => {
    await dispatch(page, { type: 'COMMON_OFFLINE' })
    await dispatch(page, { type: 'COMMON_ONLINE' })
  },
}

for (const [cause, retry] of Object.entries(retries))
  test(`older messages that failed to load are loaded after ${cause}`, async ({ phoneOf }) => {
    const dana = await phoneOf('recruiter')
    // Only requests with `startAt`, the ones for older messages, are refused; the newest ones load
    // as usual.
    await dana.route('**/messages?startAt=*', (route) => route.fulfill({ status: 422 }))
    await openRoom(dana, 'room-5')
    await dana.getByText('Error getting chat').click()
    // The first 20 messages stay in spite of the failure. They are the baseline that the retry
    // must exceed.
    await expect(dana.getByTestId('message')).toHaveCount(20)
    // Has to precede the retry, which would be refused too otherwise.
    await dana.unroute('**/messages?startAt=*')
    await retry(dana)
    await expect.poll(() => dana.getByTestId('message').count()).toBeGreaterThan(20)
  })

test('a message that is still being sent as the app ends arrives once', async ({ phoneOf }) => {
  const dana = await phoneOf('recruiter')
  const phone = new Phone(dana)
  await openRoom(dana, 'room-2')
  await isListed(dana, 'Bring a pair that you have run in for a month. New ones give blisters.')
  let isOnItsWay = false
  await dana.route('**/messages', async (route) => {
    // The first matching request is neither continued nor answered, so it is still pending when
    // the page reloads. Later ones pass, as the route outlives the reload.
    if (isOnItsWay) await route.continue()
    isOnItsWay = true
  })
  await send(dana, 'One')
  // Reloading before the message is in the kept records would lose it, and nothing would be left
  // to send again.
  await expect.poll(async () => (await phone.kept()).records).toContain('"message":"One"')
  await dana.reload()
  await openRoom(dana, 'room-2')
  await isListed(dana, 'One')
  // Phones report their network at the start, upon which the queue is sent.
  await phone.set({ network: 'cellular' })
  await expect(dana.getByLabel('Not sent')).toHaveCount(0)
  await expect(message(dana, 'One')).toHaveCount(1)
})

/**
 * Serves both as the path of a prepared answer and, with `**` before it, as a pattern for routes.
 */
const UPLOAD = '/content/api/chatroom-files/upload'

test('files are sent once, or go back to where they were written; they open without a token', async ({
  phoneOf,
  services,
}) => {
  const dana = await phoneOf('recruiter')
  const phone = new Phone(dana)
  await openRoom(dana, 'room-4')
  await isListed(dana, 'Eleven cards filled in. I will call them this week.')
  const pick = (button: Parameters<typeof attach>[1], name: string, type: string) =>
    attach(dana, button, { name, type, url: `/media/${name}` })

  await phone.set({ permissions: { mediaLibrary: 'denied' } })
  await press(dana, 'Attach Document')
  await dana.getByText('Photos permissions are disabled').click()

  // Refuses one upload only, so the second attempt with the same file goes through.
  await services.answer({
    method: 'POST',
    path: UPLOAD,
    status: 422,
    times: 1,
  })
  await pick('Attach Media', 'track.jpg', 'image/jpeg')
  await send(dana, 'The track')
  // After the refusal, the file and its text are both back where they were written.
  await expect(dana.getByLabel('Remove Attachment')).toBeVisible()
  await expect(field(dana)).toHaveValue('The track')
  // Presses the button alone, since `send` would fill in the text anew and hide that it had been
  // kept.
  await dana.getByRole('button', { name: 'Send', exact: true }).click()
  await isListed(dana, 'The track')
  // One picture, not two: the refused attempt must leave nothing behind in the chat.
  await expect(dana.getByRole('img', { name: 'Picture' })).toHaveCount(1)

  await pick('Attach Media', 'flyover.mp4', 'video/mp4')
  await dana.getByRole('button', { name: 'Send', exact: true }).click()
  await expect(dana.getByRole('button', { name: 'Save Video' })).toBeVisible()
  // Refused in the settings after it was granted.
  await phone.set({ permissions: { mediaLibrary: 'denied' } })
  await press(dana, 'Save Video')
  await dana.getByText('Photos permissions are disabled').click()
  await phone.set({ permissions: { mediaLibrary: 'granted' } })
  await press(dana, 'Save Video')
  await expect(dana.getByText('Attachment Saved')).toBeVisible()

  await pick('Attach Document', 'letter.pdf', 'application/pdf')
  await dana.getByRole('button', { name: 'Send', exact: true }).click()
  await press(dana, 'letter.pdf')
  // The video is saved under a general name instead of 'flyover.mp4', while the document keeps its
  // own. The image was never saved, so it is not listed.
  await expect
    .poll(async () => (await phone.log('save')).map(({ name }) => name))
    .toEqual(['video_file.mp4', 'letter.pdf'])
  // Searches the whole log, so that the addresses of opened files are covered along with the saved
  // ones.
  expect(JSON.stringify(await phone.log())).not.toContain('token')
})

test('an upload that keeps breaking holds up its own chat alone', async ({ phoneOf, services }) => {
  const dana = await phoneOf('recruiter')
  await openRoom(dana, 'room-4')
  await attach(dana, 'Attach Media', { name: 'a.jpg', type: 'image/jpeg', url: '/media/track.jpg' })
  // This route is never removed, so the upload keeps failing after the connection is back.
  await dana.route(`**${UPLOAD}`, (route) => route.abort())
  await dana.context().setOffline(true)
  await send(dana, 'The track')
  // The file and its text are marked by themselves.
  await expect(dana.getByLabel('Not sent')).toHaveCount(2)
  await send(dana, 'What do you think?')
  // The later text waits behind the upload: file, its text and this one make three marks.
  await expect(dana.getByLabel('Not sent')).toHaveCount(3)

  for (const room of ['room-2', 'room-3']) {
    await openRoom(dana, room)
    await send(dana, 'See you there')
    // The chat of room-4 may still be mounted underneath with its own marks, hence the filter.
    await expect(dana.getByLabel('Not sent').filter({ visible: true })).toHaveCount(1)
  }
  // The index fills the last digit, 0 to 7, which leaves the list sorted, as `received` returns
  // it. More than ten entries would lengthen the numbers.
  const numbers = Array.from({ length: 8 }, (_, index) => `210555010${index}`)
  const texts = { phoneNumbers: numbers, fastTrack: false }
  await dispatch(dana, { type: 'SEND_MESSAGES_VIA_SMS', params: texts, meta })
  await expect(dana.getByText('Added to Queue').first()).toBeVisible()

  await dana.context().setOffline(false)
  // Sorted because the order of arrival is not fixed. Duplicates are kept, so the comparison also
  // fails if a number gets its text twice.
  const received = async () => {
    const sent = await services.control<{ kind: string; to: string }[]>('GET', 'outbox')
    return sent.flatMap(({ kind, to }) => (kind === 'sms' ? [to] : [])).sort()
  }
  await expect.poll(received).toEqual(numbers)
  // The other rooms have sent everything, while room-4 still holds all three of its entries.
  for (const [room, waiting] of Object.entries({ 'room-2': 0, 'room-3': 0, 'room-4': 3 })) {
    await openRoom(dana, room)
    await expect(dana.getByLabel('Not sent').filter({ visible: true })).toHaveCount(waiting)
  }
})

test('a chat can be used once its policy is accepted, also when it is opened a second time', async ({
  phoneOf,
  services,
}) => {
  // The sentence has 26 characters with its space, so the text runs to 5200. Heading and buttons
  // must be in view in spite of that length.
  const policy = { version: 9, text: 'Write as you would speak. '.repeat(200) }
  await services.answer({
    method: 'GET',
    path: '/content/api/chat-policies',
    body: { data: [policy] },
  })
  const maya = await phoneOf('general')
  // Leaving by Exit accepts nothing, so the policy has to appear again the second time. Accept
  // then has to open the chat for use.
  for (const answer of ['Exit', 'Accept']) {
    await openRoom(maya, 'room-3')
    await expect(maya.getByText('Privacy Acknowledgement').last()).toBeInViewport()
    await expect(maya.getByRole('button', { name: answer, exact: true })).toBeInViewport()
    await press(maya, answer)
  }
  await expect(maya.getByText('Privacy Acknowledgement')).toBeHidden()
  await isListed(maya, 'Same time this week?')
})
