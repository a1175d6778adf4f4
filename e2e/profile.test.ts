/*
 * Drives the profile editor in a real page and checks both sides of a save: what the form shows
 * and what the backend holds. The tests open the editor for a demo account, fill fields by label,
 * save, and read the stored record back through `held`. The failure tests make a backend route
 * answer with an error, or cut the network, and expect the form to keep its contents until a
 * second save succeeds. The others cover refreshing, leaving with unsaved changes, verifying a new
 * email, the photo and a guest.
 */
import { fill, held, openEditor, openTab, save, saveButton, shown } from './core/editor.ts'
import { dispatch, getTokens, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'

test.use({ alone: WITH_STORE })

/** Text to enter by field, with the stored member and its expected value. */
type Entry = [field: string, value: string, member: string, kept: unknown]

/**
 * The keys are tab names, passed to `openTab` in this order. Dates are expected at noon UTC of the
 * typed day, with months counted from zero: '2004-02-29' becomes Date.UTC(2004, 1, 29, 12). The
 * two height rows feed one member in inches, 6 * 12 + 0 = 72. A score of 0 must be stored as a
 * number and not dropped as empty, while the GPA stays the text '4.0'.
 */
const entries: Record<string, Entry[]> = {
  General: [
    // With the blank that keyboards leave behind a suggestion.
    ['First Name Field', 'Noor ', 'firstName', 'Noor'],
    ['Last Name Field', "van 't Hof", 'lastName', "van 't Hof"],
    ['Phone Number Field', '6145550188', 'phoneNumber', '6145550188'],
    ['KMN ID Number Field', '1234567890', 'kmnIdentification', '1234567890'],
    ['Commander Support Staff Email Field', 'staff@demo.test', 'cssEmail', 'staff@demo.test'],
    ['Date of Birth', '2004-02-29', 'dateOfBirth', Date.UTC(2004, 1, 29, 12)],
    ['Height Feet', "6'", 'height', 72],
    ['Height Inches', '0"', 'height', 72],
    ['Marital Status', 'Married', 'maritalStatus', 'married'],
    ['Dependents', '2', 'dependents', 2],
    ['Citizenship', 'Non-U.S. citizen (immigrant alien)', 'citizenship', 'immigrant'],
    ['AFQT Score', '99', 'qtScore', 99],
    ['Mechanical', '0', 'mechanicalScore', 0],
    ['Administrative', '51', 'adminScore', 51],
    ['General', '52', 'generalScore', 52],
    ['Electrical', '53', 'engineeringScore', 53],
  ],
  Education: [
    ['Input Box', 'Elm Street High', 'school', 'Elm Street High'],
    ['Degree Received', 'None', 'degree', 'none'],
    ['Specialty', 'Jurisprudence', 'specialty', 'Jurisprudence'],
    ['Graduation Date', '2022-06-30', 'graduationDate', Date.UTC(2022, 5, 30, 12)],
    ['GPA', '4.0', 'gpa', '4.0'],
  ],
  Considerations: [
    ['Do you have prior military service?', 'yes', 'priorMilitary', true],
    ['Are you willing to relocate?', 'no', 'relocate', false],
  ],
}

/**
 * Kept apart from the table because the loop below adds it for the 'dep' account alone.
 */
const availability: Entry = [
  'Availability Date',
  '2031-01-15',
  'availabilityDate',
  Date.UTC(2031, 0, 15, 12),
]

// The two zones lie on opposite sides of UTC. Noon UTC is 21:00 in Tokyo and 04:00 or 05:00 in Los
// Angeles, so it falls on the same calendar day in both and one expected number serves both runs.
// Local midnight would not do: in Tokyo it is 15:00 UTC of the day before.
for (const [account, timezoneId, more] of [
  ['general', 'Asia/Tokyo', []],
  ['dep', 'America/Los_Angeles', [availability]],
] as const)
  test.describe(`of "${account}" in ${timezoneId}`, () => {
    test.use({ timezoneId })

    test('every entered value is saved and shown after a restart', async ({ page }) => {
      test.slow()
      await openEditor(page, account)
      // No row of the table enters this date, so it is read before the edits and compared after
      // the save, to show that saving other fields leaves it alone.
      const { trainingStartDate } = await held(page, account)
      const typed: unknown[] = []
      // Keyed by stored member, so a later row replaces an earlier one with the same member, as
      // the inches do with the feet.
      const expected: Record<string, unknown> = {}
      for (const [tab, fields] of Object.entries(entries)) {
        await openTab(page, tab)
        for (const [field, value, member, kept] of tab === 'General'
          ? [...fields, ...more]
          : fields) {
          await fill(page, field, value)
          expected[member] = kept
        }
        // Taken while the tab is still open and after its last field. The index in `typed` is the
        // position of the tab in `entries`, which the loop after the restart relies on.
        typed.push(await shown(page))
      }
      await save(page)
      await expect(page.getByText('Profile Updated')).toBeVisible()
      // With nothing left to save the button is disabled, yet it must keep the focus so that
      // keyboard users do not lose their place.
      await expect(saveButton(page)).toBeDisabled()
      await expect(saveButton(page)).toBeFocused()
      const record = await held(page, account)
      expect(record).toMatchObject(expected)
      expect(record.trainingStartDate).toBe(trainingStartDate)

      // The reload empties the page's memory, so the values compared below cannot be leftovers of
      // the form. INIT_AUTH is dispatched before the editor opens, and `openEditor` gets no
      // account because the earlier sign-in is to be reused.
      await page.reload()
      await dispatch(page, { type: 'INIT_AUTH' })
      await openEditor(page)
      for (const [index, tab] of Object.keys(entries).entries()) {
        await openTab(page, tab)
        // Polled because the values may still be loading when the tab appears.
        await expect.poll(() => shown(page)).toEqual(typed[index])
      }
      // Loading stored values must not count as an edit. A date or height that changed on its way
      // through the form would enable the button here.
      await expect(saveButton(page)).toBeDisabled()
    })
  })

// One test per route that a save writes to. Whichever of them fails, the message, the kept input
// and the result of the retry must be the same.
for (const [part, method, path] of [
  ['record', 'PUT', '/backend/user/users/*'],
  ['assessment', 'PUT', '/backend/user/users/*/info/assessment'],
  ['considerations', 'PUT', '/backend/user/users/*/info/zodavavavi'],
  ['training data', 'PUT', '/backend/user/users/*/info/training'],
] as const)
  test(`reports a save that fails at the ${part}, and completes it on retry`, async ({
    page,
    services,
  }) => {
    await openEditor(page, 'dep')
    await fill(page, 'Last Name Field', 'Mendes')
    await fill(page, 'AFQT Score', '88')
    await openTab(page, 'Education')
    await fill(page, 'GPA', '2.0')
    await openTab(page, 'Considerations')
    await fill(page, 'Is medical insurance important?', 'yes')

    // Set after the editor has opened and before the save. With `times: 1` the first matching
    // request gets the 500 and the retry goes through without any clean-up.
    await services.answer({ method, path, status: 500, times: 1 })
    await save(page)
    // More than one matching message may be on the page, and without `first()` the assertion would
    // fail on several matches.
    await expect(page.getByText(/^Error while updating user/).first()).toBeVisible()
    await expect(page.getByRole('switch', { name: 'Is medical insurance' })).toBeChecked()
    await openTab(page, 'General')
    await expect(page.getByLabel('Last Name Field')).toHaveValue('Mendes')

    await save(page)
    await expect(page.getByText('Profile Updated')).toBeVisible()
    // The retry must store the edits of all tabs, whether their part failed or went through the
    // first time. The height is not edited here, so 70 shows that a partly failed save does not
    // disturb it.
    expect(await held(page, 'dep')).toMatchObject({
      lastName: 'Mendes',
      qtScore: 88,
      gpa: '2.0',
      wantsInsurance: true,
      height: 70,
    })
  })

test('an offline save reports an error and keeps the changes', async ({ page, context }) => {
  await openEditor(page, 'general')
  await fill(page, 'First Name Field', 'May')
  // Cut after the form has loaded, so that just the save meets the missing network.
  await context.setOffline(true)
  await saveButton(page).click()
  await page.getByRole('button', { name: 'Yes' }).click()
  await expect(page.getByText('Error while updating user data')).toBeVisible()
  await expect(page.getByLabel('First Name Field')).toHaveValue('May')
  await context.setOffline(false)
  await save(page)
  await expect(page.getByText('Profile Updated')).toBeVisible()
})

test('a refresh loads new values and keeps unsaved changes', async ({ page }) => {
  await openEditor(page, 'dep')
  await fill(page, 'First Name Field', 'Jon')
  // Both writes go to the same user but need different writers, one for the record and one for the
  // training date. The first name is changed here and in the form, the last name just here, which
  // separates a kept edit from a refreshed value.
  for (const [writer, path, data] of [
    ['dep', '', { firstName: 'Elsewhere', lastName: 'Reyes-Otero' }],
    ['recruiter', '/info/training', { trainingStartDate: Date.UTC(2031, 2, 5) }],
  ] as const) {
    const { token } = await getTokens(page, `${writer}@demo.test`)
    const headers = { Authorization: `Bearer ${token}` }
    // Sent outside the app, so the open editor learns of the change through Refresh.
    await page.request.put(`/backend/user/users/user-dep${path}`, { headers, data })
  }
  await page.getByRole('button', { name: 'Refresh' }).press('Enter')
  await expect(page.getByLabel('Last Name Field')).toHaveValue('Reyes-Otero')
  // Month 2 counts from January as 0, hence March.
  await expect(page.getByLabel('EAD Start Date')).toHaveText('March 5, 2031')
  await expect(page.getByLabel('First Name Field')).toHaveValue('Jon')
  await expect(saveButton(page)).toBeEnabled()
})

// Tries the three ways out: Stay keeps the typed text, Leave drops it, and an unchanged form lets
// the user go without asking.
test('opens the weight log after confirming unsaved changes', async ({ page }) => {
  await openEditor(page, 'dep')
  const weight = page.getByRole('button', { name: 'Navigate to Weight Log' })
  const name = page.getByLabel('First Name Field')
  await name.fill('Jon')
  await weight.click()
  await page.getByRole('button', { name: 'Stay' }).click()
  await expect(name).toHaveValue('Jon')
  await weight.click()
  await page.getByRole('button', { name: 'Leave' }).click()
  await expect(weight).toBeHidden()
  await openEditor(page)
  // The stored name is back, so 'Jon' was dropped and not saved on leaving.
  await expect(name).toHaveValue('Jonah')
  await weight.click()
  await expect(weight).toBeHidden()
})

test('a new sign-in email is saved with the other changes after verification', async ({
  page,
  services,
}) => {
  await openEditor(page, 'general')
  await fill(page, 'First Name Field', 'May')
  const address = page.getByLabel('Login Email')
  // The address of another account in different case. It must be refused, so the comparison has to
  // ignore case.
  await address.fill('Dep@demo.test')
  await save(page)
  await expect(page.getByText('Email Already In Use')).toBeVisible()
  await page.getByRole('button', { name: 'OK' }).click()

  await address.fill('May@demo.test')
  await saveButton(page).click()
  const code = page.getByLabel('Enter Code')
  const verify = page.getByRole('button', { name: 'Verify' })
  await expect(verify).toBeDisabled()
  await code.fill('1')
  await verify.click()
  await expect(page.getByText('Invalid verification code')).toBeVisible()

  await page.getByText('resend it.').click()
  const sent = async () => services.control<{ to: string; code: string }[]>('GET', 'outbox')
  // Two messages are expected: the one sent when the dialog opened and the resent one. Waiting for
  // both ensures that `at(-1)` below picks the newest code.
  await expect.poll(async () => (await sent()).length).toBe(2)
  await expect(page.getByText('Invalid verification code')).toBeHidden()
  await code.fill((await sent()).at(-1)?.code ?? '')
  await verify.click()
  await expect(page.getByText('Profile Updated')).toBeVisible()
  await expect(code).toBeHidden()
  await expect(address).toHaveValue('may@demo.test')
  // The account now signs in with the new address, in lower case, so `held` has to be given it.
  // The first name was typed before the refused attempt and must still be saved.
  expect(await held(page, 'general', 'may@demo.test')).toMatchObject({ firstName: 'May' })
})

test('a recruiter takes, chooses and removes a photo, subject to permissions', async ({
  page,
  phone,
  services,
}) => {
  await openEditor(page, 'recruiter')
  const photo = page.getByRole('button', { name: 'Edit Photo' })
  const picture = photo.getByTestId('imageAvatar')
  const choose = async (action: string) => {
    await photo.click()
    await page.getByRole('button', { name: action }).click()
  }
  // Read from the backend after each action without pressing Save, since photo changes are stored
  // at once.
  const avatar = async () => (await held(page, 'recruiter')).avatar

  await choose('Remove Current Photo')
  await expect(picture).toBeHidden()
  await expect.poll(avatar).toBeFalsy()

  await phone.set({ permissions: { camera: 'denied', mediaLibrary: 'denied' } })
  await choose('Take Photo')
  await expect(page.getByText('Camera permissions are disabled')).toBeVisible()
  await page.getByRole('button', { name: 'Settings' }).click()
  await expect.poll(() => phone.log('open')).toHaveLength(1)
  await choose('Choose Photo')
  await expect(page.getByText('Photos permissions are disabled')).toBeVisible()

  await phone.set({ permissions: { camera: 'granted', mediaLibrary: 'granted' } })
  for (const [action, name] of [
    ['Take Photo', 'tower.jpg'],
    ['Choose Photo', 'track.jpg'],
  ] as const) {
    // Read anew in each pass, so the second photo has to replace the first one and not just differ
    // from the empty start.
    const before = await avatar()
    await phone.set({ pick: { name, type: 'image/jpeg', url: `${services.url}/media/${name}` } })
    await choose(action)
    await expect.poll(avatar).not.toBe(before)
    await expect(picture).toBeVisible()
  }
})

test('a guest who opens the profile is sent to the sign-in options', async ({ page, phone }) => {
  await phone.enterAsGuest()
  await expect(page.getByRole('tab', { name: 'Bottom Menu Home Option' })).toBeVisible()
  // Sent after the home tab is visible, so that the app has finished entering as a guest before it
  // is told to navigate.
  await dispatch(page, { type: 'NAVIGATE', params: { route: 'EditProfilePage' } })
  await page.getByRole('button', { name: 'Sign Up - Log In' }).click()
  await expect(page.getByRole('button', { name: 'Go to Log In Page' })).toBeVisible()
})
