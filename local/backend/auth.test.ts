/** @jest-environment node */
import { TestServices } from '../testServices'

const services = new TestServices()
beforeAll(() => services.start())
afterAll(() => services.stop())
// The tests lock accounts, change passwords and alter how long tokens last, so each has to start
// from the initial state.
beforeEach(() => services.call('POST', '/control/reset'))

/**
 * Decodes the middle one of the three parts without checking the signature, which is enough to
 * look inside.
 */
const claimsOf = (token: string) =>
  JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString())

/**
 * For bodies that `signIn` does not send, such as a refresh token in place of a password.
 */
const login = (body: object) => services.call('POST', '/backend/auth/auth/login', { body })

test('signing in answers tokens that say who it is and how long they hold', async () => {
  const { token, refresh_token } = await services.signIn('recruiter')
  // Claims count in seconds, `Date.now()` in milliseconds.
  const now = Date.now() / 1000
  const claims = claimsOf(token)
  expect(claims).toMatchObject({
    id: 'user-recruiter',
    email: 'recruiter@demo.test',
    contactEmail: '',
  })
  // Allows five seconds either way for the time that the request takes.
  expect(Math.abs(claims.nbf - now)).toBeLessThan(5)
  expect(claims.exp).toBeGreaterThan(now + 300)
  // The app renews a refresh token that ends within half a year.
  expect(claimsOf(refresh_token).exp).toBeGreaterThan(now + 15_778_463)
  const user = await services.call('GET', '/backend/user/users/user-recruiter', { token })
  expect(user).toMatchObject({ status: 200, body: { data: { firstName: 'Dana' } } })
})

test('only a sound token of one’s own opens a record', async () => {
  const { token, refresh_token } = await services.signIn('general')
  const [head, , signature] = token.split('.')
  // Names another user but keeps the signature made for the old claims, so the two no longer fit.
  // The second forgery declares that it needs no signature and leaves that part empty.
  const claims = { ...claimsOf(token), id: 'user-recruiter' }
  const body = Buffer.from(JSON.stringify(claims)).toString('base64url')
  const unsigned = Buffer.from('{"alg":"none"}').toString('base64url')
  // Applies to tokens issued from here on: the recruiter's is expired at once, while `token` from
  // above stays valid for the checks below.
  await services.call('POST', '/control/tokens', { body: { accessSeconds: 0 } })
  const { token: expired } = await services.signIn('recruiter')

  const refused = [undefined, 'nonsense', `${head}.${body}.${signature}`, `${unsigned}.${body}.`]
  // A refresh token is sound, but made for another use, so it opens no record either.
  for (const each of [...refused, refresh_token, expired]) {
    const { status } = await services.call('GET', '/backend/user/users/user-recruiter', {
      token: each,
    })
    // Comparing pairs makes a failure show which token it was.
    expect([each, status]).toEqual([each, 401])
  }
  for (const path of ['', '/info/assessment', '/info/training', '/connections', '/events']) {
    const another = `/backend/user/users/user-dep${path}`
    // The token is sound this time, so the answer is 403 for a record of somebody else, not 401
    // for an unknown caller.
    const { status } = await services.call('GET', another, { token })
    expect([path, status]).toEqual([path, 403])
  }
  // This path stays open to expired tokens, because the app uses it to find out whether it is
  // online.
  expect((await services.call('GET', '/backend/auth/roles', { token: expired })).status).toBe(200)
})

test('a refresh token gives new tokens until it ends', async () => {
  const refresh = (token: string) =>
    services.call('POST', '/backend/auth/auth/refresh', { body: { refresh_token: token } })
  const { token, refresh_token } = await services.signIn('dep')
  expect(await refresh(refresh_token)).toMatchObject({
    status: 200,
    body: { data: { refreshed: true, token: expect.any(String) } },
  })
  // Login takes a refresh token too. It reports a bad one as `auth: false`, where the refresh path
  // answers 401.
  expect(await login({ refresh_token })).toMatchObject({ body: { data: { auth: true } } })
  // An access token must not pass as a refresh token.
  expect((await refresh(token)).status).toBe(401)

  // Only tokens issued after this end at once, hence the new sign-in.
  await services.call('POST', '/control/tokens', { body: { refreshSeconds: 0 } })
  const ended = await services.signIn('dep')
  expect((await refresh(ended.refresh_token)).status).toBe(401)
  expect((await login({ refresh_token: ended.refresh_token })).body).toEqual({
    data: { auth: false },
  })
})

test('wrong passwords lock the account until the mailed code opens it', async () => {
  const unlock = (unlockCode: string) =>
    services.call('POST', '/backend/auth/auth/unlockAccount', {
      body: { email: 'dep@demo.test', unlockCode },
    })
  // Four failures leave the account open; the fifth, below, locks it and says so in the same
  // answer.
  for (let tries = 0; tries < 4; tries++) {
    expect(await services.signIn('dep', 'guess')).toEqual({ auth: false })
  }
  const locked = { auth: false, locked: true, hasSentCode: false }
  expect(await services.signIn('dep', 'guess')).toEqual(locked)
  // Even the right password is refused now, with the same answer as a wrong one.
  expect(await services.signIn('dep')).toEqual(locked)

  const body = { email: 'dep@demo.test' }
  await services.call('POST', '/backend/auth/auth/unlockCode', { body })
  // `hasSentCode` turns true once a code is out, though the account is still locked.
  expect(await services.signIn('dep')).toEqual({ ...locked, hasSentCode: true })
  // This path answers a wrong code with 500. One wrong guess does not use up the code, so the
  // right one still works next.
  expect((await unlock('000000')).status).toBe(500)
  expect((await unlock(await services.lastCode())).status).toBe(200)
  // The right password works again, which shows that the lock is gone.
  expect(await services.signIn('dep')).toMatchObject({ auth: true, temporary: false })
})

test('a new account needs a free address, a strong password and the mailed code', async () => {
  // The capital letters in the address are deliberate: the account is later found by its
  // lower-case form.
  const form = {
    firstName: 'Nia',
    lastName: 'Okoro',
    email: 'Nia@Demo.test',
    password: 'Str0ng-enough',
    passwordConfirmation: 'Str0ng-enough',
    hasVerifiedAge: true,
    hasAcceptedPolicy: true,
  }
  const request = (change: object) =>
    services.call('POST', '/backend/user/users/createUserEmailVerification', {
      body: { ...form, ...change },
    })
  const verify = (verificationCode: number) =>
    services.call('POST', '/backend/user/users/verifyUserEmail', {
      body: { email: form.email, verificationCode },
    })
  const create = () => services.call('POST', '/backend/user/users', { body: form })

  // Differs from an existing address only in case, and so counts as taken.
  expect(await request({ email: 'DEP@demo.test' })).toMatchObject({ body: { type: 'CONFLICT' } })
  // Both fields match, so that only the weakness can be the reason for the refusal.
  const weak = { password: 'weakweak1', passwordConfirmation: 'weakweak1' }
  expect((await request(weak)).status).toBe(400)
  expect((await request({})).status).toBe(200)
  const code = Number(await services.lastCode())

  // The order matters: creating is refused before the address is verified, a wrong code verifies
  // nothing, and only the right code opens the way.
  expect((await create()).status).toBe(403)
  expect((await verify(code + 1)).status).toBe(400)
  expect((await verify(code)).status).toBe(200)
  expect(await create()).toMatchObject({ body: { data: { token: expect.any(String) } } })
  // The same form again meets the account it has just made.
  expect((await create()).status).toBe(409)
  expect(await services.signIn('nia', form.password)).toMatchObject({ auth: true })
})

test('five wrong guesses end a code', async () => {
  const { token } = await services.signIn('recruiter')
  await services.call('POST', '/backend/auth/auth/piiAccessCode', { token })
  const code = await services.lastCode()
  const grant = (accessCode: string) =>
    services.call<{ data: string }>('POST', '/backend/auth/auth/grantPiiAccess', {
      token,
      body: { accessCode },
    })
  for (let tries = 0; tries < 5; tries++) expect((await grant('1')).status).toBe(400)
  // The right code comes too late: after five wrong guesses it is refused like them.
  expect((await grant(code)).status).toBe(400)

  // A newly mailed code starts afresh, and confirming it answers an access token that carries the
  // dates of the access form.
  await services.call('POST', '/backend/auth/auth/piiAccessCode', { token })
  const { body } = await grant(await services.lastCode())
  expect(claimsOf(body.data)).toMatchObject({ piiAccessExpirationDate: expect.any(String) })
})

test('new codes do not allow new guesses for ever', async () => {
  const { token } = await services.signIn('recruiter')
  const send = () => services.call('POST', '/backend/auth/auth/piiAccessCode', { token })
  const guess = () =>
    services.call('POST', '/backend/auth/auth/grantPiiAccess', { token, body: { accessCode: '1' } })
  // Three codes with five guesses each make fifteen wrong guesses; the request for a fourth code
  // is then turned down.
  for (let codes = 0; codes < 3; codes++) {
    expect((await send()).status).toBe(200)
    for (let tries = 0; tries < 5; tries++) await guess()
  }
  expect((await send()).status).toBe(429)
})

test('a new password ends every other session, and no address is taken without proof', async () => {
  // Two sessions of one account, as on two devices.
  const [here, elsewhere] = [await services.signIn('dep'), await services.signIn('dep')]
  const mine = '/backend/user/users/user-dep'
  const status = async (token: string, body: object, path = '') =>
    (await services.call('PUT', mine + path, { token, body })).status
  // Mail about the account goes to the contact address, so setting one needs proof. Clearing it
  // needs none, since mail then falls back to the address of the account.
  expect(await status(elsewhere.token, { contactEmail: 'thief@demo.test' })).toBe(403)
  expect(await status(elsewhere.token, { contactEmail: '' })).toBe(200)

  const passwords = { oldPassword: 'Passw0rd!', password: 'Br4nd-new!' }
  expect(await status(here.token, passwords, '/updatePassword')).toBe(200)
  // Opened after the change, so it goes on like the session that made the change. Only the one
  // opened before it ends.
  const next = await services.signIn('dep', 'Br4nd-new!')
  for (const [session, goesOn] of [
    [here, true],
    [elsewhere, false],
    [next, true],
  ] as const) {
    // An empty change alters nothing and merely shows whether the access token still works; the
    // refresh token has to agree.
    expect(await status(session.token, {})).toBe(goesOn ? 200 : 401)
    expect(await login({ refresh_token: session.refresh_token })).toMatchObject({
      body: { data: { auth: goesOn } },
    })
  }
})

test('a new password ends the notifications on phones of other sessions', async () => {
  const [here, elsewhere] = [await services.signIn('dep'), await services.signIn('dep')]
  const path = '/backend/pushNotifications'
  const register = async ({ token }: { token: string }, pushToken: string) =>
    (await services.call('POST', path, { token, body: { pushToken } })).status
  expect(await register(elsewhere, 'phone-1')).toBe(200)
  expect(await register(elsewhere, 'phone-2')).toBe(200)
  // Answers a conflict because the other session registered this phone first. Even so, the phone
  // outlasts the password change below, unlike phone-2, which only the other session registered.
  expect(await register(here, 'phone-1')).toBe(409)

  const body = { oldPassword: 'Passw0rd!', password: 'Br4nd-new!' }
  const { token } = here
  await services.call('PUT', '/backend/user/users/user-dep/updatePassword', { token, body })
  // Asks by deleting, which succeeds only for a registered phone. The answer holds once, as the
  // phone is gone afterwards.
  const isRegistered = async (phone: string) =>
    (await services.call('DELETE', `${path}/${phone}`, { token })).status === 200
  expect([await isRegistered('phone-1'), await isRegistered('phone-2')]).toEqual([true, false])
})

test('a temporary password lets in, and only its session may choose a new one without the old', async () => {
  // Leaves out the old password, which only a session opened with the temporary one may do.
  const change = (token: string, password: string) =>
    services.call('PUT', '/backend/user/users/user-unit/updatePassword', {
      token,
      body: { password },
    })
  const body = { email: 'unit@demo.test' }
  await services.call('POST', '/backend/user/users/passwordResetRequest', { body })
  // The ordinary password goes on working after a reset was requested, but its session gets no
  // special right.
  const ordinary = await services.signIn('unit')
  const recovered = await services.signIn('unit', await services.lastCode())
  expect([ordinary.temporary, recovered.temporary]).toEqual([false, true])

  expect((await change(ordinary.token, 'Br4nd-new!')).status).not.toBe(200)
  // Repeating the same new password succeeds, so a client can safely try again. A different one is
  // refused, as the right was spent on the first.
  for (const _ of ['', 'again, since the answer got lost'])
    expect((await change(recovered.token, 'Br4nd-new!')).status).toBe(200)
  expect((await change(recovered.token, 'An0ther-one!')).status).not.toBe(200)
  // The former password no longer opens the account, and the new one counts as an ordinary
  // password.
  expect(await services.signIn('unit')).toEqual({ auth: false })
  expect(await services.signIn('unit', 'Br4nd-new!')).toMatchObject({ temporary: false })
})
