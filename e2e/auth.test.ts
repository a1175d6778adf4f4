/*
 * Takes the app through sign-up, log-in, unlocking, a temporary password, device authentication
 * and signing out by way of its visible controls. The helpers type and tap, while codes come from
 * the outbox of the services and a search for leaked text covers what the phone, the analytics and
 * the error reports hold. Tests alter the phone with `phone.set` and the replies with
 * `services.answer`; a prepared reply has to be cleared before a step that needs the ordinary one.
 * The loop at the end makes one test of each way to sign out, all with the same check afterwards.
 */
import type { Page } from '@playwright/test'
import { expect, test } from './fixture.ts'
import { bottomOf, type Phone, press } from './phone.ts'
import type { Services } from './services.ts'

/**
 * Labels match exactly, or `Password` would also find `Password Confirmation`. Filling replaces
 * what a field held, so a test can correct one field and leave the others as they were.
 */
async function enter(page: Page, fields: Record<string, string>) {
  for (const [label, text] of Object.entries(fields))
    await page.getByLabel(label, { exact: true }).fill(text)
}

async function logIn(page: Page, email: string, password: string) {
  // The password has to come last: filling leaves the focus in its field, and Enter goes to
  // whatever has the focus. The result is not awaited, since some callers expect a refusal.
  await enter(page, { 'Log In Email Address': email, 'Log In Password': password })
  await page.keyboard.press('Enter')
}

async function openSettings(page: Page) {
  await page.getByRole('tab', { name: 'More' }).click()
  await page.getByRole('button', { name: /^Settings/ }).click()
}

async function logOut(page: Page) {
  await openSettings(page)
  await press(page, 'Log Out')
  await press(page, 'Logout')
  // Waiting for the message keeps the next step from running into a log-out that is still under
  // way.
  await expect(page.getByText('You have successfully logged out.')).toBeVisible()
}

interface Letter {
  to: string
  subject: string
  code: string
}

/** The code of the last letter, once it has been sent. */
async function mailed(services: Services, subject: RegExp) {
  let code = ''
  // A letter that has not come yet gives an empty code, which fails the check and causes another
  // try. An older letter with a fitting subject ends the wait at once, so whoever expects a second
  // code must first wait for a sign that it was sent.
  await expect(async () => {
    const letters = await services.control<Letter[]>('GET', 'outbox')
    code = letters.findLast((letter) => subject.test(letter.subject))?.code ?? ''
    expect(code).not.toBe('')
  }).toPass()
  return code
}

/** Where a text could have been left: on the device, with analytics, in error reports. */
async function traces(phone: Phone, services: Services) {
  const outside = ['events', 'reports'].map((log) => services.control('GET', log))
  // All is joined into one JSON text, so a single search covers it. JSON escapes quotes and
  // backslashes: a text that contains them would not be found as it was typed.
  return JSON.stringify([await phone.kept(), ...(await Promise.all(outside))])
}

const home = (page: Page) =>
  expect(page.getByRole('tab', { name: 'Bottom Menu Home Option' })).toBeVisible()

test('a screen sinks on the way back, and rises with all that is on it', async ({ page }) => {
  await page.evaluate(() => {
    // Events bubble up to the document from every element that moves. Only one with an input
    // inside counts, which leaves out buttons and other small parts. The types gather in
    // `data-moves`, each after a space, and a reload would lose both the list and the listener.
    const note = ({ type, target }: Event) => {
      const { dataset } = document.body
      if ((target as Element).querySelector('input'))
        dataset.moves = `${dataset.moves ?? ''} ${type}`
    }
    for (const type of ['animationstart', 'transitionstart']) document.addEventListener(type, note)
  })
  const moves = page.locator('body')
  // The first time, its code may still be loading.
  await press(page, 'Go to Log In Page')
  await press(page, 'DISMISS')
  await expect(moves).toHaveAttribute('data-moves', / transitionstart/)
  await press(page, 'Go to Log In Page')
  await expect(moves).toHaveAttribute('data-moves', / animationstart/)

  // As browsers on phones do for their keyboard. The background must stay where it is.
  const bringIntoView = () =>
    page.getByLabel('Log In Password').evaluate((input) => {
      // This scrolls every ancestor that can be scrolled, even one whose overflow is hidden. The
      // count that follows finds whichever of them has moved.
      input.scrollIntoView({ block: 'start' })
      return [...document.querySelectorAll('*')].filter(({ scrollTop }) => scrollTop > 0).length
    })
  await expect.poll(bringIntoView).toBe(0)
})

test('a new account takes a strong password, a free address and the mailed code', async ({
  page,
  phone,
  services,
}) => {
  test.slow()
  const password = 'Str0ng-enough'
  await press(page, 'Go to Sign Up Page')
  // Three things are wrong at once, and come up one after the other: the boxes are not ticked, the
  // password has no capital, and the address belongs to an account.
  await enter(page, {
    'First Name': 'Nia',
    'Last Name': 'Okoro',
    Email: 'dep@demo.test',
    Password: 'weakweak1',
    'Password Confirmation': 'weakweak1',
  })
  await press(page, 'Continue')
  await expect(page.getByText('I am 13 years old or older is required')).toBeVisible()
  // `all()` takes the boxes that are there at this moment and does not wait, which is fine once
  // the message above has shown the form to be drawn.
  for (const box of await page.getByRole('checkbox').all()) await box.click()
  await press(page, 'Continue')
  expect(await services.control('GET', 'outbox')).toEqual([])
  const field = page.getByLabel('Password', { exact: true })
  await expect(field).toBeFocused()
  // `weakweak1` has small letters but no capital, hence one rule met and one missing.
  await expect(field).toHaveAccessibleDescription(/abc: met ABC: missing/)

  // Only the first of the two fields changes. The confirmation still holds `weakweak1`, so the
  // mismatch shows before anything is pressed.
  await enter(page, { Password: password })
  await expect(page.getByText('Password confirmation does not match')).toBeVisible()
  await enter(page, { 'Password Confirmation': password })
  await press(page, 'Continue')
  await expect(page.getByRole('alert')).toHaveText('A user with that email already exists')

  await enter(page, { Email: 'nia@demo.test' })
  await press(page, 'Continue')
  await expect(page.getByText('nia@demo.test')).toBeVisible()
  // By now the password has been typed and submitted, so this is the moment when it could have
  // been written somewhere.
  expect(await traces(phone, services)).not.toContain(password)
  const code = await mailed(services, /Confirm your email/)
  // One more than the mailed code is wrong whatever the code is, while a fixed number could happen
  // to be right.
  await enter(page, { 'Enter Code': String(Number(code) + 1) })
  await press(page, 'Verify')
  await expect(page.getByRole('alert')).toHaveText('Invalid verification code')

  // A new code starts with nothing held against it.
  await page.getByText('Change', { exact: true }).click()
  await press(page, 'Continue')
  await expect(page.getByText('Verify your email address')).toBeVisible()
  await expect(page.getByRole('alert')).toBeHidden()
  // `mailed` would be content with the first letter, so it is asked only after the page for the
  // code has come up again.
  const next = await mailed(services, /Confirm your email/)
  await phone.set({ biometrics: 'accept' })
  // The code is entered with a gap, as people copy it: `123456` would become `123 456`, and has to
  // be accepted.
  await enter(page, { 'Enter Code': `${next.slice(0, 3)} ${next.slice(3)}` })
  await press(page, 'Verify')
  await press(page, 'Authorize')
  // Nothing covers the prompt, and nobody has to go through with it.
  await press(page, 'Cancel')

  await expect(page.getByRole('dialog', { name: 'Verification Complete' })).toBeVisible()
  await expect(page.getByText('nia@demo.test')).toBeVisible()
  // There is no way back from here.
  await page.goBack()
  await expect(page.getByText('Nia Okoro')).toBeVisible()
  await home(page)
  expect(await traces(phone, services)).not.toContain(password)
})

test('wrong passwords lock an account, and the mailed code opens it', async ({
  page,
  services,
}) => {
  test.slow()
  const refusal = page.getByRole('alert')
  await press(page, 'Go to Log In Page')
  // Guesses 1 to 4 are merely refused, and the fifth, below the loop, locks the account. After
  // each refusal the field must be empty and focused, ready for the next try.
  for (let guess = 1; guess < 5; guess++) {
    await logIn(page, 'dep@demo.test', `guess ${guess}`)
    await expect(refusal).toHaveText('Invalid email/password')
    await expect(page.getByLabel('Log In Password')).toHaveValue('')
    await expect(page.getByLabel('Log In Password')).toBeFocused()
  }
  await logIn(page, 'dep@demo.test', 'guess 5')
  await expect(page.getByText('Your account is locked.')).toBeVisible()
  await enter(page, { 'Unlock Code': '1' })
  await press(page, 'Unlock Account')
  await expect(refusal).toHaveText('Invalid code entered')
  // `$&` puts back the three characters that were matched and adds a space, so `123456` would
  // become `123 456`.
  await enter(page, { 'Unlock Code': (await mailed(services, /Unlock/)).replace(/^.../, '$& ') })
  await press(page, 'Unlock Account')

  // The account is open, but the last guess is as wrong as before.
  await expect(refusal).toHaveText('Invalid email/password')
  await logIn(page, 'dep@demo.test', 'Passw0rd!')
  await expect(page.getByText('Jonah Reyes')).toBeVisible()
  await home(page)
})

test('signing in needs the network, and says so', async ({ page, phone, services }) => {
  await press(page, 'Go to Log In Page')
  await press(page, 'Log In Button')
  await expect(page.getByText('PASSWORD is required')).toBeVisible()
  await phone.set({ network: 'none' })
  await logIn(page, 'dep@demo.test', 'Passw0rd!')
  await expect(page.getByRole('alert')).toHaveText('No Internet Connection')
  // Unlike after a wrong password, the field keeps its text, so that trying again takes one tap.
  await expect(page.getByLabel('Log In Password')).toHaveValue('Passw0rd!')

  // The phone believes in its network, and no answer comes all the same.
  const connectionTest = page.waitForResponse('**/auth/roles')
  // The wait above is set up first, because the request goes out as soon as the network returns.
  await phone.set({ network: 'wifi' })
  await (await connectionTest).finished()
  // Status 0 makes the request fail without any response, as the wait for `requestfailed`
  // confirms. It is prepared only after the connection test has finished.
  await services.answer({ method: 'POST', path: '/backend/auth/auth/login', status: 0 })
  const failure = page.waitForEvent('requestfailed', (request) => request.url().endsWith('/login'))
  await press(page, 'Log In Button')
  // The alert from the first attempt had the same words. Without this wait, the next check could
  // pass on the old one.
  await failure
  await expect(page.getByRole('alert')).toHaveText('No Internet Connection')
  await expect(page.getByLabel('Log In Password')).toHaveValue('Passw0rd!')
  await services.clearAnswers()
  await press(page, 'Log In Button')
  await home(page)
})

test('a temporary password lets in as far as choosing a new one', async ({
  page,
  phone,
  services,
}) => {
  test.slow()
  await press(page, 'Go to Log In Page')
  await press(page, 'Forgot Password?')
  await enter(page, { Email: 'nobody@demo.test' })
  await press(page, 'Get a temporary password')
  await expect(page.getByText('No account uses this email address')).toBeVisible()
  await enter(page, { Email: 'dep@demo.test' })
  await press(page, 'Get a temporary password')
  await expect(page.getByText(/instructions have been sent to dep@demo.test/)).toBeVisible()
  const temporary = await mailed(services, /temporary password/)
  const logInForNow = async () => {
    await logIn(page, 'dep@demo.test', temporary)
    await expect(page.getByText('Enter a new password')).toBeVisible()
    // The poll yields `false` until the record is marked as temporary, and then the number of
    // secrets. Only 2 ends it, so a reload that follows finds everything stored.
    await expect
      .poll(async () => {
        const { records, secrets } = await phone.kept()
        return records.includes('"temporaryLogin":true') && Object.keys(secrets).length
      })
      .toBe(2)
  }
  await logInForNow()
  // The record stays while its secrets are gone. The app must then offer the log-in again instead
  // of the form for a new password.
  await phone.loseSecrets()
  await page.reload()
  await press(page, 'Go to Log In Page')
  await logInForNow()
  // This time the secrets are still there, and the reload leads straight back to the form for the
  // new password.
  await page.reload()
  await enter(page, { Password: 'Passw0rd', 'Password Confirmation': 'Passw0rd' })
  await press(page, 'Update Password')
  await expect(page.getByText('Enter a new password')).toBeVisible()
  const password = 'Br4nd-new!'
  await enter(page, { Password: password, 'Password Confirmation': password })
  // Two quick taps must still end in one success, and not in an error from a second attempt.
  await page.getByRole('button', { name: 'Update Password' }).dblclick()
  await expect(page.getByText('Password Successfully Updated')).toBeVisible()
  await home(page)
  // Another restart shows that the session is no longer held to choosing a password.
  await page.reload()
  await home(page)
  expect(await traces(phone, services)).not.toContain(password)
})

test("a form's button is in sight above the keyboard of a small phone", async ({ page, phone }) => {
  await page.setViewportSize({ width: 320, height: 568 })
  await press(page, 'Go to Log In Page')
  await page.getByLabel('Log In Email Address').focus()
  await phone.set({ keyboard: 300 })
  const button = page.getByRole('button', { name: 'Log In Button' })
  // The screen is 568 high and the keyboard takes 300, which leaves 568 - 300 = 268 for the button
  // to end in. The field being typed in must stay wholly visible too.
  await expect.poll(() => bottomOf(button)).toBeLessThanOrEqual(268)
  await expect(page.getByLabel('Log In Email Address')).toBeInViewport({ ratio: 1 })
})

test('the first toast is above a keyboard that is open already', async ({ page, phone }) => {
  await press(page, 'Go to Log In Page')
  await press(page, 'Forgot Password?')
  await enter(page, { Email: 'nobody@demo.test' })
  // The keyboard is up before any toast has been shown, so the very first one has to be placed
  // with it in mind.
  await phone.set({ keyboard: 300 })
  await press(page, 'Get a temporary password')
  const toast = page.getByRole('button', { name: 'No account uses this email address' })
  await expect.poll(() => bottomOf(toast)).toBe(544)
})

test('a guest looks around, and has to choose again at the next start', async ({ page }) => {
  await press(page, 'Continue as a guest')
  await press(page, 'Sign Up - Log In')
  await press(page, 'Continue as a guest')
  await press(page, 'Continue Without Logging In')
  await home(page)
  // Escape must not take the guest from the home page back to the choice.
  await page.keyboard.press('Escape')
  await home(page)
  await page.reload()
  await expect(page.getByRole('button', { name: 'Continue as a guest' })).toBeVisible()
})

test('a fingerprint opens only the session of the user who enabled it', async ({ page, phone }) => {
  test.slow()
  const question = page.getByRole('alertdialog', { name: 'Use Device Authentication' })
  const finger = page.getByRole('button', { name: 'Log In With Device Authentication' })
  await press(page, 'Go to Log In Page')
  // With no session enabled for it yet, there is nothing a fingerprint could open.
  await expect(finger).toBeHidden()
  await phone.set({ biometrics: 'accept' })
  await logIn(page, 'dep@demo.test', 'Passw0rd!')
  await question.getByRole('button', { name: 'Authorize' }).click()
  await expect(page.getByText('Touch the fingerprint sensor')).toBeVisible()
  await expect(page.getByText('Jonah Reyes')).toBeVisible()
  await home(page)
  await logOut(page)

  await press(page, 'Go to Log In Page')
  // A refused finger shows the prompt but lets nobody in, and the button stays for another try.
  await phone.set({ biometrics: 'refuse' })
  await finger.click()
  await expect(page.getByText('Touch the fingerprint sensor')).toBeVisible()
  await expect(finger).toBeVisible()
  await phone.set({ biometrics: 'accept' })
  await finger.click()
  await press(page, 'Cancel')
  await expect(finger).toBeVisible()

  // Somebody else comes in, and leaves the device to the first.
  await logIn(page, 'general@demo.test', 'Passw0rd!')
  // Denying must leave the stored session as it was. The same button therefore brings back Jonah
  // Reyes below, although somebody else was the last to log in.
  await question.getByRole('button', { name: 'Deny' }).click()
  await home(page)
  await logOut(page)
  await press(page, 'Go to Log In Page')
  await finger.click()
  await expect(page.getByText('Jonah Reyes')).toBeVisible()
  await home(page)
})

// The key becomes part of the test's title, and the function does the leaving. Each must end at
// the start page, with whatever it changed on the phone fit for the next log-in. `satisfies` gives
// the functions the types of their parameters.
for (const [way, leave] of Object.entries({
  'by hand, with something half changed': async ({ page }) => {
    await openSettings(page)
    await page.getByText('Update Password').click()
    // The form is left filled in but not sent, so there is unfinished input to get rid of.
    await enter(page, { 'Old Password': 'Passw0rd!' })
    await page.getByRole('tab', { name: 'Account' }).click()
    await press(page, 'Drawer Menu Log Out Option')
    await press(page, 'Logout')
  },
  'without a network': async ({ page, phone }) => {
    await phone.set({ network: 'none' })
    await logOut(page)
    await phone.set({ network: 'wifi' })
  },
  'by staying away for two years': async ({ page, services }) => {
    const path = '/backend/auth/auth/refresh'
    await services.answer({ method: 'POST', path, status: 401 })
    // The clock jumps 2 * 365 = 730 days before the reload, and the refusal prepared above meets
    // the attempt to renew the session.
    await page.clock.setSystemTime(Date.now() + 2 * 365 * 24 * 60 * 60_000)
    await page.reload()
  },
} satisfies Record<
  string,
  (user: { page: Page; phone: Phone; services: Services }) => Promise<void>
>)) {
  test(`who signs out ${way} leaves nothing to the next`, async ({ page, phone, services }) => {
    test.slow()
    const isOf = { id: 'user-dep', email: 'dep@demo.test', name: 'Reyes' }
    await press(page, 'Go to Log In Page')
    await logIn(page, isOf.email, 'Passw0rd!')
    await home(page)
    // Only when the name is stored is there something to leave behind; without this wait the test
    // could pass on an empty phone.
    await expect.poll(async () => (await phone.kept()).records).toContain(isOf.name)
    const tokens = Object.values((await phone.kept()).secrets)
    expect(tokens).toHaveLength(2)

    await leave({ page, phone, services })
    await expect(page.getByRole('button', { name: 'Go to Log In Page' })).toBeVisible()
    await expect.poll(async () => (await phone.kept()).secrets).toEqual({})
    await services.clearAnswers()
    // Emptying the log here means that the requests searched below are those made after the first
    // user has left. The prepared refusal and the shifted clock are undone around it, or they
    // would hinder the second log-in.
    await services.control('DELETE', 'requests')
    await page.clock.setSystemTime(Date.now())
    await press(page, 'Go to Log In Page')
    await logIn(page, 'general@demo.test', 'Passw0rd!')
    await home(page)
    await page.getByRole('tab', { name: 'More' }).click()

    const { records, secrets } = await phone.kept()
    const sent = await services.control<object[]>('GET', 'requests')
    const left = [records, JSON.stringify(secrets), ...sent.map((each) => JSON.stringify(each))]
    // Three facts about the first user and both tokens are looked for in the records, the secrets
    // and each request. Comparing the matches with an empty list makes a failure show the text
    // that gave them away.
    for (const trace of [...Object.values(isOf), ...tokens])
      expect(left.filter((text) => text.includes(trace))).toEqual([])
  })
}
