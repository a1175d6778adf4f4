/*
 * Runs the chat endpoints against one set of test services, started once and shared by the tests,
 * so what one test writes is there for the next. An account signs in for a token, and its calls
 * then show what that account may see or do. The first test builds its own group and deletes it at
 * the end, while the others work on rooms that exist from the start.
 */
import { TestServices } from '../testServices.ts'

const services = new TestServices()
beforeAll(() => services.start())
afterAll(() => services.stop())

const ROOMS = '/backend/chatrooms/chatrooms'

/**
 * The returned function keeps the token, so one sign-in serves many calls. It unwraps the data of
 * the answer, which is undefined when there is no body; refusals are therefore judged by status.
 */
async function enter(account: string) {
  const { token } = await services.signIn(account)
  return async <T = unknown>(method: string, path: string, body?: unknown) => {
    const headers = { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' }
    const answer = await services.call<{ data: T }>(method, path, {
      headers,
      body: body === undefined ? undefined : JSON.stringify(body),
    })
    return { status: answer.status, data: answer.body?.data as T }
  }
}

interface Listed {
  id: string
  name: string
  unreadMessageCount: number
  userCount: number
  latestMessage?: { message: string }
}

test('only the creator deletes a group, and only its author a message', async () => {
  const [dana, jonah, maya] = await Promise.all(['recruiter', 'dep', 'general'].map(enter))
  // The test cannot go on without all three, and this also narrows their types for the calls
  // below.
  if (!dana || !jonah || !maya) throw new Error('Nobody signed in')
  const { data: group } = await dana<Listed>('POST', ROOMS, {
    name: 'Night shift',
    type: 'default',
    toUserId: null,
  })
  const path = `${ROOMS}/${group.id}`
  // As a fixed tuple the arguments can be spread into the call of any account.
  const add = (userId: string) => ['POST', `${path}/users`, { status: 'active', userId }] as const

  // Jonah is not in the room yet, and such a room answers 404, not 403.
  expect((await jonah('GET', `${path}/messages`)).status).toBe(404)
  expect((await dana(...add('user-dep'))).status).toBe(200)
  expect((await dana(...add('user-instructor'))).status).toBe(403)
  // Jonah is a member by now, but adding people is up to the creator.
  expect((await jonah(...add('user-grace'))).status).toBe(403)

  const { data: sent } = await dana<{ sort: string }>('POST', `${path}/messages`, { message: 'Hi' })
  const listed = async () =>
    (await jonah<Listed[]>('GET', ROOMS)).data.find(({ id }) => id === group.id)
  // The two users are Dana, who joined by creating the group, and Jonah.
  expect(await listed()).toMatchObject({ unreadMessageCount: 1, userCount: 2 })
  const unread = await jonah<{ messages: object[] }>('GET', `${path}/messages?unread=true`)
  // Fetching the unread messages also marks them read, so the count has to be checked before this
  // call and again after it.
  expect(unread.data.messages).toEqual([sent])
  expect(await listed()).toMatchObject({ unreadMessageCount: 0 })

  // The path takes only the part of the sort key after its first underscore.
  const message = `${path}/messages/${sent.sort.split('_')[1]}`
  // From here on each refusal is tried before the step that would remove the thing it is about.
  expect((await jonah('DELETE', message)).status).toBe(403)
  expect((await dana('DELETE', message)).status).toBe(200)
  expect((await jonah('DELETE', path)).status).toBe(403)
  expect((await dana('DELETE', `${path}/users/user-recruiter`)).status).toBe(403)
  expect((await jonah('DELETE', `${path}/users/user-dep`)).status).toBe(200)
  expect(await listed()).toBeUndefined()
  expect((await dana('DELETE', path)).status).toBe(200)
  expect((await dana('GET', `${path}/messages`)).status).toBe(404)
  expect((await maya('POST', ROOMS, { name: 'Mine', type: 'default' })).status).toBe(403)
})

test('a write that comes again with its key is done once, but a refused one can still succeed', async () => {
  const { token } = await services.signIn('recruiter')
  const send = async (key: string, path: string, message: unknown) => {
    const headers = { 'Idempotency-Key': key }
    const { status, body } = await services.call('POST', path, {
      token,
      headers,
      body: { message },
    })
    return [status, body]
  }
  const path = `${ROOMS}/room-4/messages`
  // The number 1 is refused as a message. The same key must still work on the next line, so a
  // refusal may not be remembered.
  expect(await send('a', path, 1)).toMatchObject([400, {}])
  const first = await send('a', path, 'Once')
  expect(first).toMatchObject([200, { data: { message: 'Once' } }])
  expect(await send('a', path, 'Once')).toEqual(first)
  // The same text under a new key is a new message.
  expect(await send('b', path, 'Once')).not.toEqual(first)
  const { token: other } = await services.signIn('dep')
  // The key of one account must not hand its stored answer to another, who is not in this room.
  const headers = { 'Idempotency-Key': 'a' }
  const stranger = { token: other, headers, body: { message: 'Once' } }
  expect((await services.call('POST', path, stranger)).status).toBe(404)
})

test('a long chat is read in pages, from the newest message to the first', async () => {
  const ruth = await enter('manager')
  const rooms = (await ruth<Listed[]>('GET', ROOMS)).data
  const long = rooms.find(({ name }) => name.startsWith('Office'))
  const { token } = await services.signIn('manager')
  const read = async (startAt?: object) => {
    const query = startAt ? `&startAt=${encodeURIComponent(JSON.stringify(startAt))}` : ''
    const answer = await services.call<{
      data: { messages: { sort: string }[] }
      lastKey?: object
    }>('GET', `${ROOMS}/${long?.id}/messages?limit=100${query}`, {
      headers: { Authorization: `Bearer ${token}` },
    })
    return answer.body
  }
  const sorts: string[] = []
  // The first page is read without a key, and a page without lastKey ends the loop. At 100 a page,
  // 5000 messages take at least 50 rounds.
  let lastKey: object | undefined
  do {
    const page = await read(lastKey)
    sorts.push(...page.data.messages.map(({ sort }) => sort))
    lastKey = page.lastKey
  } while (lastKey)
  expect(sorts).toHaveLength(5000)
  expect(new Set(sorts).size).toBe(5000)
  // Sorting works on a copy because it changes the array in place. With the two checks above, this
  // shows that page borders neither drop, repeat nor reorder a message.
  expect([...sorts].sort().reverse()).toEqual(sorts)
})
