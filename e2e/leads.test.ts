/*
 * Drives the lead and referral screens in a browser as a user would, and checks what the backend
 * and the phone received. Each test enters as an account, opens a screen by its route name and
 * works on it by label and role. `services` sets answers of the backend and reads its outbox and
 * tracked events, while `phone` sets the state of the device and logs what the app asked of it.
 * Actions are dispatched to the store where a test needs a state without the presses that lead
 * there. An answer has to be set before the step that causes its request.
 */
import { callsOf, dispatch, enter, getTokens, open, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import { press } from './phone.ts'
import type { Services } from './services.ts'

test.use({ alone: WITH_STORE })

const meta = { globalLoad: false, globalErrors: true }

/**
 * Keeps only the outbox entries of kind `sms` and returns their recipients, one for each text, so
 * a number that was texted twice appears twice.
 */
const texts = async (services: Services) =>
  (await services.control<{ kind: string; to: string }[]>('GET', 'outbox'))
    .filter(({ kind }) => kind === 'sms')
    .map(({ to }) => to)

// Three entries hold two different numbers, since the first is repeated as the third. One of the
// two is refused, so exactly one text may go out, whatever the repeated entry, the double click
// and the later action try to add.
test('a refused number fails its batch, and nobody is texted twice', async ({ page, services }) => {
  await enter(page, 'recruiter')
  await open(page, 'SendReferralSMSPage')
  const fields = page.getByLabel('Phone Number')
  for (const [index, number] of ['2105550101', '2105550102', '2105550101'].entries()) {
    await fields.nth(index).fill(number)
    // A new empty field has to follow the last one filled: after index 0 there are 2 fields, after
    // index 2 there are 4.
    await expect(fields).toHaveCount(index + 2)
  }
  // Applies to one request only, so one number of the batch is refused and the other is answered
  // as usual.
  await services.answer({ method: 'POST', path: '/backend/lead/leads', status: 409, times: 1 })
  await page.getByRole('button', { name: 'Send Text Message' }).dblclick()
  // The pattern stops before the last digit, as it may be either 2105550101 or 2105550102 that got
  // through.
  await expect(page.getByText(/A message was sent to 210555010/)).toBeVisible()
  await expect(page.getByText('Error sending messages via sms')).toBeVisible()
  // Must not start the batch again. The form still has its 4 fields afterwards, and the outbox is
  // counted only then.
  await dispatch(page, { type: 'COMMON_ONLINE' })
  await expect(fields).toHaveCount(4)
  expect(await texts(services)).toHaveLength(1)
})

test('a recruiter finds a prospect, reaches them and sends both links', async ({
  page,
  phone,
  services,
}) => {
  await enter(page, 'recruiter')
  // Must not narrow the list, since the search box opens empty.
  await dispatch(page, { type: 'REFERRAL_LOG_SEARCH', searchText: 'nobody' })
  await open(page, 'ReferralLogPage')
  await expect(page.getByText('Hector Salas')).toBeVisible()
  // Looked up anew at each use, so the same locator stands for the whole list first and for the
  // one row found later.
  const rows = page.getByRole('button', { name: 'View actions' })
  await press(page, 'Set Search Filters')
  await page.getByRole('checkbox', { name: 'TALLUX-TF' }).click()
  await page.getByText('Assigned to Me').click()
  await press(page, 'Apply')
  await expect(page.getByTestId('filtersAreSet')).toBeVisible()
  // The filter has to take effect on the rows and not only set its mark. `first()` is needed
  // because the text may occur in several rows.
  await expect(page.getByText('LRC').first()).toBeHidden()
  // Opened a second time to see that the applied choice is remembered. The reset then has to clear
  // it, or the search below would run within the filtered leads.
  await press(page, 'Set Search Filters')
  await expect(page.getByRole('checkbox', { name: 'TALLUX-TF' })).toBeChecked()
  await press(page, 'Reset')
  await expect(page.getByTestId('filtersAreSet')).toBeHidden()

  await page.getByLabel('Search Leads').fill('noel dunn')
  await page.getByLabel('Search Leads').press('Enter')
  // `choose` depends on this: a click on a locator that matches several elements is an error.
  await expect(rows).toHaveCount(1)
  // Opens the menu of the only row again for each entry, then presses the entry.
  const choose = async (entry: string) => {
    await rows.click()
    await page.getByRole('button', { name: entry }).click()
  }
  await choose('Resend RX2P Training')
  await choose('Resend Prescreen')
  const mails = () => services.control<{ subject: string }[]>('GET', 'outbox')
  // Compares the whole outbox, so the two mails must come in the order of the presses and nothing
  // else may have been sent. It is polled because the presses do not wait for the backend.
  await expect
    .poll(async () => (await mails()).map(({ subject }) => subject))
    .toEqual(['Your training link', 'Your prescreening'])

  // Last: the browser's question about the link takes all further presses.
  await choose('Text')
  // The text is handed to the phone as an `sms:` address. The list must have exactly one entry,
  // though that entry may have more fields than `url`.
  await expect.poll(() => phone.log('open')).toMatchObject([{ url: 'sms:6145551002' }])
})

// Ada arrives while the list is about to be seen and Ben while the home page is open, so only Ben
// may be counted as new.
test('the home page announces the leads that their list has not shown yet', async ({
  page,
  phone,
  services,
}) => {
  await enter(page, 'recruiter')
  await open(page, 'ReferralLogPage')
  await page.getByText('Hector Salas').click()
  // Sets the list of leads to one lead for each name, with the name as its id and the present
  // moment as its time of creation.
  const answerWith = (...names: string[]) => {
    const createdAt = new Date().toISOString()
    const data = names.map((firstName) => ({
      id: firstName,
      firstName,
      createdAt,
      updatedAt: createdAt,
    }))
    return services.answer({ method: 'GET', path: '/backend/lead/leads', body: { data } })
  }
  await answerWith('Ada')
  // As after a call. The list is loaded behind the lead's page.
  await phone.leaveBriefly()
  await press(page, 'BACK')
  // This is the moment at which Ada is shown. Without it she would still count as new on the home
  // page.
  await expect(page.getByText('Ada')).toBeVisible()
  await press(page, 'BACK')
  // `exact` matters here: without it the name would also match "My Leads, 1 new", and a wrong
  // count would go unnoticed.
  await expect(page.getByRole('button', { name: 'My Leads', exact: true })).toBeVisible()
  await answerWith('Ben')
  // Loads the leads again while the home page stays open, so Ben arrives without his list being
  // shown.
  await dispatch(page, { type: 'GET_REFERRALS', meta })
  await expect(page.getByRole('button', { name: 'My Leads, 1 new' })).toBeVisible()
})

test('personal data is shown after a code, and goes with a new token', async ({
  page,
  services,
}) => {
  await enter(page, 'recruiter')
  await open(page, 'ReferralLogPage')
  await page.getByText('Ines Ibarra').click()
  await press(page, 'See Additional Info')
  // A wrong code, to see that the refusal is reported and that a further attempt is possible.
  await page.getByLabel('Access code').fill('1')
  await press(page, 'Enter')
  await expect(page.getByText('Could not grant PII access')).toBeVisible()

  await press(page, 'See Additional Info')
  const code = async () =>
    (await services.control<{ code?: string }[]>('GET', 'outbox')).at(-1)?.code ?? ''
  // Each request for the data sends a code. Until the second message is there, `code` would still
  // return the one from the first request.
  await expect.poll(async () => (await services.control<object[]>('GET', 'outbox')).length).toBe(2)
  await page.getByLabel('Access code').fill(await code())
  await press(page, 'Enter')
  await expect(page.getByText('100 Maple Avenue')).toBeVisible()
  // The data was visible a moment ago, so it has to vanish from the open page because of the new
  // token alone, without leaving the page.
  await dispatch(page, { type: 'REFRESH_TOKEN', meta })
  await expect(page.getByText('100 Maple Avenue')).toBeHidden()
})

test('the links of an event are shown as codes, shared and saved', async ({
  page,
  phone,
  services,
}) => {
  await enter(page, 'recruiter')
  // Granted in advance, so that saving an image does not depend on an answer to the phone's
  // question.
  await phone.set({ permissions: { mediaLibrary: 'granted' } })
  await open(page, 'SendLeadLandingPage')
  await page.getByText('Custom Application Link').click()
  await page.getByLabel('Event Type').selectOption('Career Fair')
  await press(page, 'NEXT')
  await expect(page.getByRole('img', { name: 'QR Code' }).first()).toBeVisible()
  await press(page, 'Share Link Button')
  await press(page, 'Save QR Image to Phone Button')
  await expect(page.getByText('QR code image saved to your phone')).toBeVisible()

  const events = '/backend/user/users/user-recruiter/talluxEvents'
  // Only the first read is refused. "Try Again" then gets the usual answer, which contains the
  // event pressed next.
  await services.answer({ method: 'GET', path: events, status: 403, times: 1 })
  await open(page, 'My Events')
  await expect(page.getByText('The events could not be loaded')).toBeVisible()
  await press(page, 'Try Again')
  await page.getByText('Open Evening at the Office').click()
  await press(page, 'Share Form Button')
  await press(page, 'Save QR Button')
  // The file names show how each page forms them: "Career Fair" loses its space and becomes
  // `QR_CareerFair.png`, while the blanks of "Open Evening at the Office" become underscores.
  await expect
    .poll(async () => (await phone.log('save')).map(({ name }) => name))
    .toEqual(['QR_CareerFair.png', 'QR_Open_Evening_at_the_Office.png'])
  // In the order of the presses: the custom link carries a `leadId`, the link of the saved event
  // its `eventId`. Both end there, as `$` demands.
  expect((await phone.log('share')).map(({ message }) => message)).toEqual([
    expect.stringMatching(/recruiter\/user-recruiter\?leadId=\w+$/),
    expect.stringMatching(/recruiter\/user-recruiter\?eventId=5110$/),
  ])
  await phone.leaveBriefly()
  const tracked = async () => JSON.stringify(await services.control<object[]>('GET', 'events'))
  // Waiting for this event first gives the next check its worth, since an empty list of events
  // would not contain `leadId=` either.
  await expect.poll(tracked).toContain('SHARE_LINK_PRESSED')
  expect(await tracked()).not.toContain('leadId=')
})

test('a lead that could not be sent keeps what was typed, also when the profile changes', async ({
  page,
  services,
}) => {
  await enter(page, 'recruiter')
  await open(page, 'LeadFormPage')
  const type = (label: string, text: string) => page.getByLabel(`${label} Field`).fill(text)
  // The field drops the space and the letter, so ` 43a21` becomes `4321`. That leaves four digits,
  // which is why the form then calls the zip code not valid.
  await type('Zip Code', ' 43a21')
  await expect(page.getByLabel('Zip Code Field')).toHaveValue('4321')
  await press(page, 'Send Button')
  // One press has to show the errors of all three fields together, not only the first.
  for (const error of ['Zip Code is not valid', 'Email is not valid', 'Phone Number is required'])
    await expect(page.getByText(error)).toBeVisible()

  await type('Zip Code', '43215')
  await type('Email', 'nia@demo.test')
  await type('Phone Number', '2105550134')
  await type('First Name', 'Nia')
  const user = { id: 'user-recruiter', roles: ['recruiter'], recruiterComponent: 'GRW' }
  // Changes the signed-in user while the form is half filled. The Component field has to follow
  // the new profile, whereas the typed fields must stay as they are.
  await dispatch(page, { type: 'SET_USER_SUCCESS', payload: { user } })
  await expect(page.getByLabel('Component Field')).toHaveText(/GRW/)
  await services.answer({ method: 'POST', path: '/backend/lead/leads', status: 409, times: 1 })
  await press(page, 'Send Button')
  // The toast covers the button until it is dismissed.
  const toast = page.getByText('There was an error when creating a lead.')
  await toast.click()
  await expect(toast).toBeHidden()
  await expect(page.getByLabel('First Name Field')).toHaveValue('Nia')

  let sent = 0
  // Attached after the refused attempt, so `sent` counts only what the double click below causes.
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith('/lead/leads')) sent++
  })
  await page.getByRole('button', { name: 'Send Button' }).dblclick()
  await expect(page.getByText('Lead Created')).toBeVisible()
  expect(sent).toBe(1)
  await expect(page.getByLabel('First Name Field')).toBeHidden()
})

test('"Send" scrolls to the first wrong field above the keyboard', async ({ page, phone }) => {
  await enter(page, 'recruiter')
  await open(page, 'LeadFormPage')
  const field = (label: string) => page.getByLabel(`${label} Field`)
  await field('Phone Number').fill('2105550134')
  await field('Email').fill('nia@demo.test')
  await field('Zip Code').fill('43215')
  // The date chosen here is the one wrong value when the form is sent first. It is never
  // corrected, so Component and later Email have to be found as the first of two wrong fields.
  await field('Date Of Birth').click()
  await page.getByLabel('Date', { exact: true }).fill('2020-02-29')
  await press(page, 'OK')
  await phone.set({ keyboard: 300 })

  // Puts the focus on another field first, so the screen stands there and has to move to the wrong
  // field by itself.
  const sendFrom = async (edited: string) => {
    await field(edited).focus()
    await press(page, 'Send Button')
  }
  await sendFrom('Component')
  // The ratio of 1 asks for the whole field. One that is cut off at the edge does not pass.
  await expect(field('Date Of Birth')).toBeInViewport({ ratio: 1 })
  await field('Component').selectOption('')
  await sendFrom('Notes')
  await expect(field('Component')).toBeInViewport({ ratio: 1 })
  await field('Component').selectOption('GRW')
  await field('Email').fill('nia')
  await sendFrom('Notes')
  // For this text field the focus is expected as well, so that typing can go on at once.
  await expect(field('Email')).toBeFocused()
})

test('a lead that is refused after it has waited is edited and sent again', async ({
  page,
  phone,
  services,
}) => {
  await enter(page, 'recruiter')
  await open(page, 'LeadFormPage')
  const fields = { 'First Name': 'Ada', 'Last Name': 'Ferris', 'Zip Code': '43215' }
  const contact = { 'Phone Number': '2105550134', Email: 'ada@demo.test' }
  for (const [label, text] of Object.entries({ ...fields, ...contact }))
    await page.getByLabel(`${label} Field`).fill(text)
  // Without a network the lead is put in a queue instead of being refused, and it is sent once the
  // network is back.
  await phone.set({ network: 'none' })
  await press(page, 'Send Button')
  await page.getByText('Added to Queue').click()
  // Must be set before the network returns, because the waiting lead is sent then.
  await services.answer({ method: 'POST', path: '/backend/lead/leads', status: 400, times: 1 })
  await phone.set({ network: 'wifi' })
  const refusal = page.getByText('The lead of Ada Ferris was not created')
  await refusal.click()
  // The toast that was pressed takes a moment to go.
  await expect(refusal).toBeHidden()

  // A second refused lead, put into the store directly. With two of them the order of the
  // questions can be checked.
  const other = { id: 'b', params: { firstName: 'Ben' }, madeBy: 'user-recruiter' }
  const payload = { ...other, type: 'SUBMIT_LEAD', meta: { keepRefused: true } }
  await dispatch(page, { type: 'OFFLINE_REFUSED', payload })

  // "Later" puts off all of them, and the next one is the first to be asked about then.
  await open(page, 'LeadFormPage')
  await press(page, 'Later')
  // The form has to be usable after "Later", without a question in front of it.
  await page.getByLabel('First Name Field').click()
  await open(page, 'HomePage')
  await open(page, 'LeadFormPage')
  await expect(page.getByText('The lead of Ben was not created')).toBeVisible()
  // Removes Ben's lead only. The question about Ada's has to follow at once.
  await press(page, 'Delete')
  await expect(refusal).toBeVisible()
  await press(page, 'Edit')
  // "Edit" brings the refused lead back into the form. The pattern looks for the area code alone,
  // so the number may be formatted.
  await expect(page.getByLabel('Phone Number Field')).toHaveValue(/210/)
  await page.getByLabel('Last Name Field').fill('Farris')
  await press(page, 'Send Button')
  await expect(page.getByText('Lead Created')).toBeVisible()
  const call = await callsOf(page, 'recruiter@demo.test')
  const leads = await call('/lead/leads?userId=user-recruiter')
  // Looks for Ada's leads by email, because the last name was changed. Exactly one may exist, with
  // the corrected name: `Ferris` beside `Farris` would mean that the refused lead was created too.
  const names = leads.flatMap((lead: { email?: string; lastName: string }) =>
    lead.email === 'ada@demo.test' ? [lead.lastName] : [],
  )
  expect(names).toEqual(['Farris'])
  await open(page, 'LeadFormPage')
  await expect(page.getByLabel('First Name Field')).toBeVisible()
  await expect(refusal).toBeHidden()
})

test('members and visitors refer a friend, each in their own way', async ({ page, phone }) => {
  await enter(page, 'general')
  await open(page, 'ReferAFriendPage')
  await expect(page.getByText(/update your login email to your @valdren.test email/)).toBeVisible()
  await press(page, 'Share Link Button')
  await expect.poll(() => phone.log('share')).toHaveLength(1)
  // The shared link carries the first name in full but only the initial of the last name, here
  // `E.`, and nothing after it.
  expect((await phone.log('share'))[0]?.message).toMatch(
    /referral\?referrerId=\w+&referrerFirstName=Maya&referrerLastName=E\.$/,
  )

  // Changes to another account without the login form. The tokens go into the store first, so that
  // the user loaded next is the one they belong to.
  const payload = await getTokens(page, 'nora@valdren.test')
  await dispatch(
    page,
    { type: 'LOGIN_LOCAL_SUCCESS', payload },
    { type: 'GET_LOGGED_IN_USER', meta },
  )
  const dialog = page.getByRole('dialog', { name: 'Prerequisites for TOVAR' })
  const number = dialog.getByLabel('KMN ID Number')
  await number.fill('10345a')
  // Leaving the field brings up the error for the letter in `10345a`.
  await number.blur()
  await expect(dialog.getByText('must only contain numeric characters')).toBeVisible()
  // Digits only, so it passes the first rule, but its value is zero and not positive.
  await number.fill('0000000000')
  await expect(dialog.getByText('must contain a positive number')).toBeVisible()
  await number.fill('1034567890')
  await dialog.getByLabel('Commander Support Staff Email').fill('staff@valdren.test')
  await dialog.getByRole('button', { name: 'Submit & Start Referring' }).click()
  // Waiting starts before the press, or the request could be over before anyone listens. The
  // pattern ends after the id, so a request to a path below the user does not count.
  const saved = page.waitForRequest(
    (sent) => sent.method() === 'PUT' && /users\/[^/]+$/.test(sent.url()),
  )
  await press(page, 'Submit')
  // The rest of the record may have changed since it was loaded.
  expect((await saved).postDataJSON()).toEqual({
    kmnIdentification: '1034567890',
    cssEmail: 'staff@valdren.test',
  })
  await expect(page.getByText(/can receive decorations or promotions/)).toBeVisible()
  await press(page, 'Fill & Submit Button')
  await expect.poll(() => phone.log('open')).toHaveLength(1)
  // The number saved in the dialog has to reach the form that is opened in the browser.
  expect((await phone.log('open'))[0]?.url).toContain('referrerKmnIdentification=1034567890')
})
