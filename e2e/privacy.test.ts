/*
 * Fills the app with recognisable values, provokes failures that carry them, and then searches
 * everything sent to analytics and error reporting for those values. The steps follow one session:
 * sign in, edit the profile, open another profile, tap a notification, share, log out. Each
 * refusal or phone setting has to be in place before the step that it affects. The search comes
 * last, when the events and reports of the whole session have arrived.
 */
import { fill, held, openEditor, openTab, save, saveButton } from './core/editor.ts'
import { dispatch, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'

test.use({ alone: WITH_STORE })

/**
 * The keys are the labels of the form fields. The values are unusual on purpose: a match in the
 * sent data cannot be a coincidence.
 */
const typed = {
  'First Name Field': 'Zorabel',
  'Last Name Field': 'Quillfeather',
  'Phone Number Field': '6145550188',
  'KMN ID Number Field': '9876543210',
  'Commander Support Staff Email Field': 'quiet.staff@demo.test',
}

const friend = { id: 'user-dep', firstName: 'Jonah', lastName: 'Reyes', email: 'dep@demo.test' }
const message = { title: 'From Jonah', body: 'Meet me at the north gate' }

/** Personal data that only the services may hold. */
const personal = [
  'firstName',
  'lastName',
  'email',
  'cssEmail',
  'phoneNumber',
  'kmnIdentification',
  'connectionCode',
  'address',
  'websiteOverview',
]

test('analytics and error reports contain no personal data or credentials', async ({
  page,
  phone,
  services,
}) => {
  // Triples the time limit, from two minutes to six.
  test.slow()
  // The next matching request fails once, with all typed values in the error text of the answer.
  // After that the backend answers normally, which is why the second save below succeeds.
  const refuse = (method: string, path: string) =>
    services.answer({
      method,
      path: `/backend/${path}`,
      status: 500,
      body: { error: `Not for ${Object.values(typed).join()}` },
      times: 1,
    })
  // Read before the editing, because saving replaces these values. Old and new ones are both
  // searched for.
  const before = await held(page, 'recruiter')
  const secrets = [
    ...personal.map((name) => String(before[name])),
    ...Object.values(typed),
    ...[friend.firstName, friend.lastName, friend.email, message.title, message.body],
  ]

  await phone.set({ permissions: { notification: 'granted' } })
  await refuse('POST', 'pushNotifications')
  await phone.signIn('recruiter')
  await expect(page.getByRole('tab', { name: 'Bottom Menu Home Option' })).toBeVisible()

  await openEditor(page)
  await openTab(page, 'General')
  for (const [field, value] of Object.entries(typed)) await fill(page, field, value)
  await refuse('PUT', 'user/users/*')
  await saveButton(page).click()
  await page.getByText('Error while updating user').first().click()
  await save(page)
  await expect(page.getByText('Profile Updated')).toBeVisible()

  // The whole profile travels in the parameters of the navigation, so a trace that copied them
  // would give it away.
  await dispatch(page, {
    type: 'NAVIGATE',
    params: { route: 'ProfilePage', params: { profile: friend } },
  })
  await expect(page.getByLabel('User Name')).toHaveText('Jonah Reyes')
  const data = { notificationType: 'Chat', chatId: 'room', message: message.body }
  await phone.push({ ...message, data }, true)

  await page.getByRole('tab', { name: 'More' }).click()
  await page.getByRole('button', { name: 'Share this App' }).click()
  // Puts a typed name into the query of an address. The failing share sheet then causes an error
  // while that address is in use.
  const url = `/site/referral?referrerFirstName=${typed['First Name Field']}`
  await phone.set({ share: 'fails' })
  await dispatch(page, { type: 'SHARE_REFERRAL', params: { url } })
  // Thrown from a timer, the error goes uncaught in the page, as a fault in the app would. Thrown
  // directly, it would only reject `evaluate`.
  await page.evaluate((text) => {
    setTimeout(() => {
      throw new Error(`No room for ${text}`)
    })
  }, `${typed['Phone Number Field']} and ${friend.email}`)

  await page.getByRole('button', { name: /^Settings/ }).click()
  await page.getByRole('button', { name: 'Log Out' }).click()
  await page.getByRole('button', { name: 'Logout' }).click()
  await expect(page.getByText('You have successfully logged out.')).toBeVisible()

  // The app is left briefly before each reading, so the poll below repeats both until the event of
  // the logout has arrived.
  const events = async () => {
    await phone.leaveBriefly()
    return services.control<object[]>('GET', 'events')
  }
  await expect.poll(async () => JSON.stringify(await events())).toContain('CLEAR_AUTH_SUCCESS')
  const reports = await services.control<object[]>('GET', 'reports')
  // They are sent in parallel and can arrive in any order.
  expect(reports.map((report) => (report as { message: string }).message).sort()).toEqual([
    'No room for [number] and [e-mail]',
    'Something went wrong (500). Please try again.',
    'The share sheet did not open',
  ])
  // With the requests before an error, and the traces of screens and touches.
  const requests = await services.control<{ path: string; body: object }[]>('GET', 'requests')
  const envelopes = requests.filter(({ path }) => path.startsWith('/reports/'))
  const sent = JSON.stringify([await events(), reports, envelopes.map(({ body }) => body)])
  // Shows that the traces do contain requests. Without this, the search for secrets would also
  // pass on empty data.
  expect(sent).toContain('/backend/user/users/')
  // Filtering instead of testing for true or false makes a failure list the values that were
  // found.
  expect(secrets.filter((secret) => sent.includes(secret))).toEqual([])
  // Catches what the list cannot name: the beginning of a JSON Web Token, any address at the test
  // domain, an encoded `@`, and query strings such as `?referrerFirstName=`.
  expect(sent).not.toMatch(/eyJ|@demo|%40|\?\w+=/)
})
