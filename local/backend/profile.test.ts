/** @jest-environment node */
import { TestServices } from '../testServices'

/**
 * One set of services runs for the whole file, and the tests share its users.
 */
const services = new TestServices()
beforeAll(() => services.start())
afterAll(() => services.stop())
// Tests change roles, addresses and even delete accounts, so each must begin with a reset and not
// build on an earlier one.
beforeEach(() => services.call('POST', '/control/reset'))

const users = '/backend/user/users'

test('people change what is theirs, and nothing that gives them rights', async () => {
  const { token } = await services.signIn('general')
  const put = (path: string, body: unknown) =>
    services.call('PUT', `${users}/user-general${path}`, { token, body })

  // The app sends whole records back; what is not for the user to set stays as it was.
  const record = {
    firstName: 'Mia',
    roles: ['admin'],
    connectionCode: '1',
    viewedFeature: 'MESSAGES',
  }
  // `toMatchObject` compares arrays in full, so `roles` must be exactly this one. The single
  // `viewedFeature` comes back as an entry of the list `viewedFeatures`.
  const kept = { firstName: 'Mia', roles: ['general'], viewedFeatures: ['MESSAGES'] }
  expect(await put('', record)).toMatchObject({ status: 200, body: { data: kept } })
  // Owning the record is not enough here: the path for roles is for recruiters.
  expect((await put('/roles', { roles: ['general', 'recruiter'] })).status).toBe(403)
  expect((await put('/info/assessment', { height: 'tall' })).status).toBe(400)
  // The value is fine this time, but there is no such kind of info, hence 404 and not 400.
  expect((await put('/info/secrets', { height: 60 })).status).toBe(404)

  // Read before the change, so that the strict comparison below shows that saving one field leaves
  // the others alone.
  const before = await services.call('GET', `${users}/user-general/info/assessment`, { token })
  const after = await put('/info/assessment', { weight: 140 })
  expect(after.body).toEqual({ data: { ...Object(before.body).data, weight: 140 } })
})

test('a new email address is taken over only with the code that was sent to it', async () => {
  const { token } = await services.signIn('general')
  // A function, because the same request is sent twice: refused before the code is confirmed,
  // accepted afterwards.
  const save = () =>
    services.call('PUT', `${users}/user-general`, { token, body: { email: 'New@demo.test' } })
  const post = (path: string, body: object) => services.call('POST', users + path, { token, body })

  // False means that the address is in use. The capital letter must not hide the match.
  expect((await post('/checkIfEmailUnique', { email: 'Dep@demo.test' })).body).toEqual({
    data: false,
  })
  expect((await save()).status).toBe(403)
  expect((await post('/emailChangeRequest', { email: 'New@demo.test' })).status).toBe(200)
  // The check expects a number, and the code is converted for it.
  const verificationCode = Number(await services.lastCode())
  await post('/verifyUserEmail', { email: 'New@demo.test', verificationCode })
  // The address is stored in lower case, whatever the user typed.
  expect(await save()).toMatchObject({ body: { data: { email: 'new@demo.test' } } })
  expect(await services.signIn('new')).toMatchObject({ auth: true })
})

test('a recruiter looks after connected members only, and only after their training', async () => {
  const { token } = await services.signIn('recruiter')
  const put = (path: string, body: unknown) => services.call('PUT', users + path, { token, body })
  const date = { trainingStartDate: 1_800_000_000_000 }

  // The date is the recruiter's to set, the score is not: 99 is sent and 55 stays.
  expect(await put('/user-lena/info/training', { ...date, qtScore: 99 })).toMatchObject({
    body: { data: { ...date, qtScore: 55 } },
  })
  // This is the same member whose training was just changed, so the refusal concerns the kind of
  // info and not the person.
  const assessment = `${users}/user-lena/info/assessment`
  expect((await services.call('GET', assessment, { token })).status).toBe(403)
  expect((await put('/user-samir/info/training', date)).status).toBe(403)
  // Adding "dep" to the roles that the member has is allowed; adding "admin" in the same way is
  // refused below.
  expect(await put('/user-general/roles', { roles: ['general', 'dep'] })).toMatchObject({
    body: { data: { roles: ['general', 'dep'] } },
  })
  expect((await put('/user-general/roles', { roles: ['general', 'admin'] })).status).toBe(403)
})

test('a connection is requested, accepted by the other user and listed for both', async () => {
  const asker = await services.signIn('general')
  const asked = await services.signIn('dep')
  const of = (id: string) => `${users}/user-${id}/connections`
  const ask = (connectionCode: string) =>
    services.call<{ data: { sort: string } }>('POST', of('general'), {
      token: asker.token,
      body: { connectionCode, relationshipType: 'GENERAL' },
    })

  expect((await ask('000000000000')).status).toBe(404)
  const { sort } = (await ask('310044200102')).body.data
  // Asking again while the first request is still open is a conflict, not a second request.
  expect((await ask('310044200102')).status).toBe(409)
  // Both users reach the connection by the same `sort`, each under their own id.
  const accept = (id: string, token: string) =>
    services.call('PUT', `${of(id)}/${sort}/accept`, { token })
  // The asker cannot accept their own request.
  expect((await accept('general', asker.token)).status).toBe(403)
  // The profile in the answer is that of the other side, here the asker.
  expect(await accept('dep', asked.token)).toMatchObject({
    body: { data: { status: 'accepted', profile: { id: 'user-general' } } },
  })

  const notices = '/backend/pushNotifications/notifications'
  // Array lengths must match too: exactly three notices, with the connection first. The empty
  // objects accept any notice.
  expect(await services.call('GET', notices, { token: asker.token })).toMatchObject({
    body: { data: [{ data: { notificationType: 'Connection', connectionKey: { sort } } }, {}, {}] },
  })
  // One side removes the connection, and the list of the other side is read to see that it is gone
  // there as well.
  await services.call('DELETE', `${of('dep')}/${sort}`, { token: asked.token })
  const { body } = await services.call('GET', of('general'), { token: asker.token })
  expect(JSON.stringify(body)).not.toContain(sort)
})

test('others see no leads, and of the chats only those that they are in', async () => {
  const { token } = await services.signIn('lena.brooks')
  const of = (path: string) =>
    services.call<{ data: { id: string }[] }>('GET', `/backend${path}=user-recruiter`, { token })
  const { body } = await of('/chatrooms/chatrooms?userId')
  // The recruiter's rooms are asked for, but only the one that the caller shares comes back.
  expect(body.data.map(({ id }) => id)).toEqual(['room-1'])
  for (const path of ['/leads?userId', '/referrals?userId', '/referrals/stats?id'])
    expect((await of(`/lead${path}`)).status).toBe(403)
})

test('a chat begins with people one may write to, and is the same for both', async () => {
  const begin = async (from: string, to: string) => {
    const { token } = await services.signIn(from)
    const body = { name: 'Group 3', type: 'direct', toUserId: `user-${to}` }
    const path = '/backend/chatrooms/chatrooms'
    const answer = await services.call<{ data?: { id: string } }>('POST', path, { token, body })
    // Gives the room's id, or the status if the chat was refused, so that one helper serves both
    // outcomes.
    return answer.body.data?.id ?? answer.status
  }
  expect(await begin('dep', 'recruiter')).toBe('room-2')
  // Whoever begins, the two must end up in the same room.
  expect(await begin('recruiter', 'general')).toBe(await begin('general', 'recruiter'))
  // Not connected yet, and connected without a recruiter among them.
  expect(await begin('recruiter', 'samir')).toBe(403)
  expect(await begin('manager', 'instructor')).toBe(403)
})

test('a deleted account disappears from the lists of others', async () => {
  const { token } = await services.signIn('dep')
  const remove = (password: string) =>
    services.call('POST', `${users}/deleteUser`, { token, body: { password } })
  // A wrong password is answered with 500 and leaves the account in place, which the next request
  // relies on.
  expect(await remove('guess')).toEqual({ status: 500, body: { error: 'Incorrect password' } })
  expect((await remove('Passw0rd!')).status).toBe(200)
  // The token was valid a moment ago; it must stop working together with the account.
  expect((await services.call('GET', `${users}/user-dep`, { token })).status).toBe(401)
  expect(await services.signIn('dep')).toEqual({ auth: false })

  const recruiter = await services.signIn('recruiter')
  for (const path of [
    '/backend/chatrooms/chatrooms/users',
    `${users}/user-recruiter/connections`,
  ]) {
    const { status, body } = await services.call('GET', path, recruiter)
    // Without this, an error reply would pass the check below, since it would not contain the name
    // either.
    expect(status).toBe(200)
    expect(JSON.stringify(body)).not.toContain('Jonah')
  }
})
