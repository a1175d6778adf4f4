/*
 * Checks the recruiter's form of the profile editor: the extra tabs, the public page, the QR code
 * and the referral figures. Input goes through the shared editor helpers, and results are read in
 * two ways: `held` gives the user record, and `history` gives education and service entries, which
 * have a backend route of their own. Because of that split, a test can fail the history alone and
 * check that neither the form nor the stored entries are lost. Writing through `history` also sets
 * the starting state or plays a change from another device.
 */
import type { Page } from '@playwright/test'
import { fill, held, openEditor, openTab, save, saveButton, shown } from './core/editor.ts'
import { callsOf, dispatch, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'

test.use({ alone: WITH_STORE })

/** Reads or writes the recruiter's history at the backend. */
async function history(page: Page, written?: object) {
  // Talks to the backend directly with the recruiter's own sign-in, so the open app does not
  // notice a write until it loads the history again.
  const call = await callsOf(page, 'recruiter@demo.test')
  const path = '/user/users/user-recruiter/recruiterExperience'
  // The presence of `written` picks the method. `none` is an object and therefore posts, although
  // all its members are null.
  return call(path, written ? 'POST' : 'GET', written)
}

/**
 * Null clears a list. The names are those used for writing; reading returns the same lists nested
 * under `educationHistory` and `militaryService`.
 */
const none = {
  civilianEducation: null,
  militaryEducation: null,
  militaryServiceExperience: null,
  militaryServiceRank: null,
}

/** Fills the first field of a new entry, which has the focus. */
async function begin(page: Page, name: string, value: string) {
  // Exact, because 'Degree' would otherwise match 'Type of Degree' too. Of several entries with
  // this field, the last one is taken as the new one.
  const field = page.getByLabel(name, { exact: true }).last()
  // Waiting for the focus makes sure that the new entry is on the page. Without it, `last()` could
  // still find a field of an older entry and overwrite it.
  await expect(field).toBeFocused()
  await field.fill(value)
}

async function choose(page: Page, opener: string, action: string) {
  const button = page.getByRole('button', { name: opener })
  const field = page.getByRole('combobox', { name: opener })
  // The opener may be a button or a combobox, so either role is accepted. Hidden matches are left
  // out, and the first visible one is used where several entries offer the same action.
  await button.or(field).filter({ visible: true }).first().click()
  await page.getByRole('dialog').getByRole('button', { name: action }).click()
  // The dialog must be gone before the next step, or it could cover the fields or be taken for the
  // next dialog.
  await expect(page.getByRole('dialog')).toBeHidden()
}

/** Noon in Tokyo. */
const noon = (day: string) => `${day}T03:00:00.000Z`

// Tokyo is nine hours ahead of UTC all year, so local noon is 03:00 UTC of the same day. The dates
// below include a leap day, a New Year's Eve and a New Year's Day, where a slip of one day would
// also change the month or the year.
test.describe('in Tokyo', () => {
  test.use({ timezoneId: 'Asia/Tokyo' })

  test('every value on every tab is saved and shown after a restart', async ({ page }) => {
    test.slow()
    // An empty start lets the test compare the complete history at the end, without entries left
    // from the demo data.
    await history(page, none)
    await openEditor(page, 'recruiter')
    // Stores the empty history on the device first.
    await page.reload()
    await openEditor(page)
    // A Map keeps the order of insertion, so the tabs are visited again below in the order in
    // which they were filled.
    const typed = new Map<string, unknown>()

    await fill(page, 'Hide Leads Form Field', 'Yes')
    await fill(page, 'Billet Code Field', '13BA5')
    await fill(page, 'Component Field', 'GRW')
    await fill(page, 'Lead Type Field', 'Line Officer')
    // The form takes the label, and the record keeps the code 'HV' for it.
    await fill(page, 'Service Field', 'Halvane')
    await fill(page, 'Rank Field', 'Spc4')
    typed.set('General', await shown(page))

    await openTab(page, 'My Site')
    await fill(page, 'Bio', 'Ask me anything.')
    // The addresses are typed in different forms on purpose. A bare name gets the site's address
    // in front, a path such as 'c/LeeAnn' is kept behind it, 'g.page/LeeAnn' just gains its
    // scheme, and a full address stays as typed.
    await fill(page, 'Facebook URL', 'Lee.Ann')
    await fill(page, 'Twitter URL', 'https://twitter.com/LeeAnn')
    await fill(page, 'Instagram URL', 'https://www.instagram.com/LeeAnn')
    await fill(page, 'LinkedIn URL', 'lee-ann')
    await fill(page, 'YouTube URL', 'c/LeeAnn')
    await fill(page, 'Google Business Profile URL', 'g.page/LeeAnn')
    await fill(page, 'Appointment Scheduling URL', 'https://calendly.com/LeeAnn')
    await page.getByRole('button', { name: '+ Add Document' }).click()
    await begin(page, 'Document Title', 'Way to the office')
    // Scheme and host are stored in lower case, but the path keeps its case, as servers may tell
    // 'Way.PDF' from 'way.pdf'.
    await fill(page, 'Document Link', 'HTTPS://Riverbend.Example/Way.PDF')
    typed.set('My Site', await shown(page))

    await openTab(page, 'Education')
    await choose(page, 'Add New Education', 'Add Civilian Education')
    await begin(page, 'Degree', 'Nursing')
    await fill(page, 'School Attended', 'Scioto College')
    await fill(page, 'Type of Degree', "Master's")
    await fill(page, 'Graduation Date', '2015-05-31')
    await fill(page, 'Notes', 'In the evening')
    await choose(page, 'Add New Education', 'Add Military Education')
    await begin(page, 'School', 'Recruiter Course')
    await fill(page, 'Location', 'Brennick')
    await fill(page, 'Completion Date', '2024-01-01')
    typed.set('Education', await shown(page))

    await openTab(page, 'Military Service')
    await choose(page, 'Add New Duty Assignment/Rank', 'Add Duty Assignment')
    await begin(page, 'Duty Title', 'Recruiter')
    await fill(page, 'Duty Station', 'Columbus')
    await choose(page, 'VDSC', '61P')
    await fill(page, 'Start Date', '2024-02-29')
    await choose(page, 'Add New Duty Assignment/Rank', 'Add Military Rank')
    await begin(page, 'Rank', 'SSgt')
    await fill(page, 'Date', '2023-12-31')
    typed.set('Military Service', await shown(page))

    await save(page)
    await expect(page.getByText('Profile Updated')).toBeVisible()
    await expect(saveButton(page)).toBeDisabled()
    // Compares just the listed members of the record. The document list must match in full, with
    // the new document after the one that was stored before.
    expect(await held(page, 'recruiter')).toMatchObject({
      hideLeadsCapture: true,
      recruiterCode: '13BA5',
      recruiterComponent: 'GRW',
      recruiterLeadType: 'Line Officer',
      branchOfService: 'HV',
      rank: 'Spc4',
      websiteOverview: 'Ask me anything.',
      facebookUrl: 'https://facebook.com/Lee.Ann',
      twitterUrl: 'https://twitter.com/LeeAnn',
      instagramUrl: 'https://www.instagram.com/LeeAnn',
      linkedInUrl: 'https://linkedin.com/in/lee-ann',
      youtubeUrl: 'https://youtube.com/c/LeeAnn',
      googleBusinessPageUrl: 'https://g.page/LeeAnn',
      calendarLink: 'https://calendly.com/LeeAnn',
      documents: [
        { documentTitle: 'What to bring', documentLink: 'https://riverbend.example/bring.pdf' },
        { documentTitle: 'Way to the office', documentLink: 'https://riverbend.example/Way.PDF' },
      ],
    })
    // Unlike the check above, `toEqual` also fails on members that are not listed, so fields left
    // blank must not turn up as null or empty text.
    expect(await history(page)).toEqual({
      educationHistory: {
        civilian: [
          {
            degree: 'Nursing',
            school: 'Scioto College',
            typeOfDegree: "Master's",
            graduationDate: noon('2015-05-31'),
            notes: 'In the evening',
          },
        ],
        military: [
          { school: 'Recruiter Course', location: 'Brennick', completionDate: noon('2024-01-01') },
        ],
      },
      militaryService: {
        experience: [
          {
            dutyTitle: 'Recruiter',
            dutyStation: 'Columbus',
            vdsc: '61P',
            startDate: noon('2024-02-29'),
          },
        ],
        rank: [{ rank: 'SSgt', date: noon('2023-12-31') }],
      },
    })

    // After the reload the form must be rebuilt from stored data. The snapshots hold what each tab
    // displayed, so the comparison also covers how stored dates and codes are turned back into
    // text.
    await page.reload()
    await dispatch(page, { type: 'INIT_AUTH' })
    await openEditor(page)
    for (const [tab, fields] of typed) {
      await openTab(page, tab)
      await expect.poll(() => shown(page)).toEqual(fields)
    }
    await expect(saveButton(page)).toBeDisabled()
  })
})

test('deletes selected entries at once and keeps the others', async ({ page, services }) => {
  await openEditor(page, 'recruiter')
  // An unsaved edit on another tab. Deleting entries saves the history alone, and this name must
  // be neither stored nor lost by it.
  await fill(page, 'First Name Field', 'Dan')
  await openTab(page, 'Military Service')
  // Read before anything is deleted, as the yardstick for what has to remain.
  const before = await history(page)
  // Selects the first duty assignment and deletes it. It is run twice, because the failed attempt
  // must leave the list in a state where the same steps work again.
  const remove = async () => {
    await choose(page, 'Show Actions', 'Select Duty Assignment')
    await page.getByRole('checkbox', { name: 'Duty Assignment 1' }).click()
    await page.getByRole('button', { name: 'Delete' }).click()
  }
  const titles = page.getByLabel('Duty Title')

  // Fails the first write and lets the second through.
  await services.answer({
    method: 'POST',
    path: '/backend/user/users/*/recruiterExperience',
    status: 500,
    times: 1,
  })
  await remove()
  await expect(page.getByText('Error updating recruiter experience data')).toBeVisible()
  // Both entries are still there, so the form does not drop an entry that the backend refused to
  // delete.
  await expect(titles).toHaveCount(2)

  await remove()
  await expect(titles).toHaveCount(1)
  await expect(titles).toHaveValue('Air Traffic Controller')
  // Skips the first entry, the deleted one, and keeps the second.
  const [, kept] = before.militaryService.experience
  // The rest of the history must be unchanged, since the write covers more than the section in
  // which the entry was deleted.
  expect(await history(page)).toEqual({
    ...before,
    militaryService: { ...before.militaryService, experience: [kept] },
  })
  await openTab(page, 'General')
  await expect(page.getByLabel('First Name Field')).toHaveValue('Dan')
  // Still enabled, because the edited first name has not been saved.
  await expect(saveButton(page)).toBeEnabled()

  // A reload brings what was changed on another device.
  await history(page, none)
  // The name is still unsaved at this point, so the refresh has to bring the emptied history while
  // the form has open changes.
  await page.getByRole('button', { name: 'Refresh' }).press('Enter')
  await openTab(page, 'Military Service')
  await expect(titles).toHaveCount(0)
})

test('does not overwrite a history that failed to load, and keeps the new entries in the form', async ({
  page,
  services,
}) => {
  // Read before the route is made to fail, and read again after the failure is lifted, as
  // `history` uses the same route.
  const before = await history(page)
  const path = '/backend/user/users/*/recruiterExperience'
  // Without `times` the failure lasts until `clearAnswers`, so loading again during the first save
  // fails as well.
  await services.answer({ method: 'GET', path, status: 500 })
  await openEditor(page, 'recruiter')
  await openTab(page, 'Military Service')
  await choose(page, 'Add New Duty Assignment/Rank', 'Add Military Rank')
  await begin(page, 'Rank', 'MSgt')
  // The app does not know the stored entries at this point. Sending the new rank alone would erase
  // them, so the save has to report an error.
  await saveButton(page).click()
  await expect(page.getByText('Error updating recruiter experience data')).toBeVisible()
  await expect(page.getByLabel('Rank', { exact: true })).toHaveValue('MSgt')

  await services.clearAnswers()
  // The old history can be loaded now, and the same save must join it with the rank still in the
  // form.
  await save(page)
  await expect(page.getByText('Profile Updated')).toBeVisible()
  await expect(saveButton(page)).toBeDisabled()
  // `arrayContaining` ignores the order, so the new rank may stand before or after the earlier
  // ones. It has no date because none was entered.
  const rank = expect.arrayContaining([{ rank: 'MSgt' }, ...before.militaryService.rank])
  expect(await history(page)).toEqual({
    ...before,
    militaryService: { ...before.militaryService, rank },
  })
})

// Changes are judged against the stored values: typing the old title back makes the section count
// as unchanged. Cancel has to undo an edit, an added entry and an error message together.
test('discards the changes of a section', async ({ page }) => {
  await openEditor(page, 'recruiter')
  await openTab(page, 'Military Service')
  const title = page.getByLabel('Duty Title').first()
  const actions = page.getByRole('button', { name: 'Show Actions' })
  const cancel = page.getByRole('button', { name: 'Cancel' })
  await expect(actions).toHaveCount(2)
  const before = await shown(page)

  await title.fill('Recruiter')
  // A changed section gives up its 'Show Actions' button, so the count falls from 2 to 1. This is
  // how the test sees which sections have changes.
  await expect(actions).toHaveCount(1)
  await title.fill('Enlisted Accessions Recruiter')
  await expect(actions).toHaveCount(2)

  // A single blank counts as an empty title. Leaving the field brings up the message, and an
  // invalid entry blocks saving.
  await title.fill(' ')
  await title.blur()
  await expect(page.getByText('Duty Title is required')).toBeVisible()
  await expect(saveButton(page)).toBeDisabled()
  await choose(page, 'Add New Duty Assignment/Rank', 'Add Duty Assignment')
  await cancel.click()
  await expect(actions).toHaveCount(2)
  await expect(page.getByText('Duty Title is required')).toBeHidden()
  // Compares the whole tab with the snapshot from the start, so leftovers in other fields would be
  // noticed too.
  expect(await shown(page)).toEqual(before)
})

test("opens and shares a recruiter's public page, and shows its QR code", async ({
  page,
  phone,
}) => {
  await openEditor(page, 'recruiter')
  await openTab(page, 'My Site')
  await page.getByRole('button', { name: 'Preview' }).click()
  // The phone fixture records the opened address. The count of one also rules out that a single
  // press opens the page twice.
  await expect.poll(() => phone.log('open')).toHaveLength(1)
  const url = String((await phone.log('open'))[0]?.url)
  // Fetched outside the app, to prove that the address leads to a page with the recruiter's name
  // on it and not just that something was opened.
  expect(await (await page.request.get(url)).text()).toContain('Dana Whitlock')

  await page.getByRole('button', { name: 'Share Link' }).click()
  await expect
    .poll(() => phone.log('share'))
    .toMatchObject([{ message: expect.stringMatching(/recruiter\/user-recruiter$/) }])
  await page.getByRole('button', { name: 'Close', exact: true }).click()
  await page.getByRole('button', { name: 'Show QR' }).click()
  // The editor has a 'My Site' tab as well, so the last match is taken, the one on the QR code
  // page.
  await expect(page.getByRole('tab', { name: /My Site/, selected: true }).last()).toBeVisible()
  await expect(page.getByRole('img', { name: 'QR Code' }).first()).toBeVisible()
})

test('shows the last referral statistics when loading fails', async ({ page, phone, services }) => {
  await openEditor(page, 'recruiter')
  await openTab(page, 'Referrals')
  // The patterns ask for a first digit from 1 to 9, so a screen that falls back to zeros would not
  // pass.
  const counts = [
    /SMS Links Sent: [1-9]/,
    /SMS and QR Code Forms Completed: [1-9]/,
    /Fast Track Leads Sent: [1-9]/,
  ]
  for (const count of counts) await expect(page.getByText(count)).toBeVisible()

  const path = '/backend/lead/referrals/stats'
  // Set after the figures have been shown once, so that there is something to fall back on.
  await services.answer({ method: 'GET', path, status: 500 })
  // The figures must have reached the device's storage before the reload. Reloading sooner could
  // lose them and make the last checks fail by chance.
  await expect.poll(async () => (await phone.kept()).records).toContain('fastTrackLeadCount')
  await page.reload()
  await openEditor(page)
  await openTab(page, 'Referrals')
  await expect(page.getByText('Error getting referral stats')).toBeVisible()
  // The error and the old figures have to appear together: the failure is reported, but it does
  // not blank the numbers.
  for (const count of counts) await expect(page.getByText(count)).toBeVisible()
})
