/*
 * Walks through the QR code pages as recruiters and keepers of unit codes use them. The tests sign
 * in with `enter`, jump to a page with a dispatched navigation action and work on it through
 * accessible names. Downloaded pictures are decoded again, so the link inside the image is checked
 * and not just the text on the screen. The `phone` fixture plays notifications, sharing, location
 * and camera scans, while `services` makes chosen backend requests fail.
 */
import { readFile } from 'node:fs/promises'
import type { Page } from '@playwright/test'
import { readCode } from './core/qr.ts'
import { dispatch, enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import { press } from './phone.ts'

test.use({ alone: WITH_STORE })

const open = (page: Page, route: string, params = {}) =>
  dispatch(page, { type: 'NAVIGATE', params: { route, params }, meta: { globalLoad: false } })

/**
 * Exact matching compares the whole name and its case, so a field whose label merely contains the
 * name is not picked.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })

/** As a swipe of the only row does. */
const showActions = (page: Page) =>
  page.getByRole('button', { name: 'View actions' }).press('Enter')

const rows = (page: Page) => page.getByLabel('QR code name')
const heading = (page: Page) => page.getByLabel('Header', { exact: true }).first()

async function save(page: Page) {
  // The wait starts before the press and is awaited after it, because a download that began
  // earlier than the wait would be missed.
  const saved = page.waitForEvent('download')
  await press(page, 'Download Button')
  const picture = await saved
  // `path()` waits until the download is complete, so the file is whole when it is read. The
  // result pairs the file name with the text decoded from the image.
  return [picture.suggestedFilename(), await readCode(page, await readFile(await picture.path()))]
}

test('a recruiter makes a code, edits, shares, saves and hides it, and finds it again', async ({
  page,
  phone,
  services,
}) => {
  await enter(page, 'recruiter')
  await open(page, 'RecruitingQrCodesPage')
  await press(page, 'GENERATE NEW QR CODE')
  const submit = page.getByRole('button', { name: 'GENERATE QR CODE', exact: true })
  await expect(submit).toBeDisabled()
  await field(page, 'QR Code Name').fill('Job Fair!')
  await page.getByLabel('Event Type Selector').selectOption('Career Fair')
  await field(page, 'QR Code Description Box').fill('Blue banner')
  // The notification would lead away from the half-filled form. Staying must keep the entries,
  // since the submit below relies on them.
  await phone.push({ data: { notificationType: 'UpcomingTalluxEvents' } }, true)
  await press(page, 'Stay')
  // A double click must still end on the page of the new code.
  await submit.dblclick()
  await expect(heading(page)).toHaveText('Job Fair!')
  await expect(page.getByText('Career Fair')).toBeVisible()

  await press(page, 'Edit QR Code Button')
  // Emptying a field has to be stored as a removal, so the old text must be gone after saving.
  await field(page, 'QR Code Description Box').fill('')
  await field(page, 'QR Code Name').fill('Spring fair!')
  await press(page, 'SAVE')
  await expect(heading(page)).toHaveText('Spring fair!')
  await expect(page.getByText('Blue banner')).toBeHidden()

  await phone.set({ share: 'shared' })
  await press(page, 'Share Link Button')
  const [shared] = await phone.log('share')
  // The link is the last row of the shared message, whatever text comes before it.
  const link = String(shared?.message).split('\n').at(-1)
  expect(link).toMatch(/\/site\/lead\/recruiter\/qr_\w+$/)
  // The space and the exclamation mark both become underscores in the file name, and the picture
  // must hold the same link that was shared.
  expect(await save(page)).toEqual(['QR_Spring_fair_.png', link])

  await press(page, 'BACK')
  await expect(rows(page).first()).toBeVisible()
  await press(page, 'Saved QR Codes')
  await page.getByPlaceholder('Search QR Codes').fill('SPRING')
  await expect(rows(page)).toHaveText(['Spring fair!'])
  // The first attempt to hide the code fails. The second press below then works from the same open
  // actions, without opening them again.
  await services.answer({
    method: 'PUT',
    path: '/backend/recruiting/qrs/**',
    status: 500,
    times: 1,
  })
  await showActions(page)
  await press(page, 'Set QR Code Visibility')
  await page.getByText('QR Update Error').click()
  await press(page, 'Set QR Code Visibility')
  // The search text still matches the code, so an empty list means that hiding removed it.
  await expect(page.getByText('No Results', { exact: true })).toBeVisible()
  await press(page, 'Show Hidden')
  // Leaves the tab and returns, to check that the choice to show hidden codes survives.
  for (const tab of ['My Site', 'My QR Codes'])
    await page.getByRole('tab', { name: `My QR Codes ${tab} Option` }).click()
  await expect(rows(page)).toHaveText(['Spring fair!'])
  await showActions(page)
  // The action now offers the opposite, which proves that the listed code is a hidden one.
  await expect(page.getByText('Show', { exact: true })).toBeVisible()
})

// Both answers mean that there is no site, and both must give the "not found" text instead of an
// error.
for (const [answer, none] of [
  ['404', { status: 404 }],
  ['null', { body: { data: null } }],
] as const)
  test(`a recruiter without a site, for whom the backend answers ${answer}, is not told that its code failed to load`, async ({
    page,
    services,
  }) => {
    const path = '/backend/recruiting/qrs/mySite'
    await enter(page, 'recruiter')
    // A refusal comes first, once, so that the page shows a real failure with its Try Again
    // button. The later answer has no `times` and therefore holds for any further request.
    await services.answer({ method: 'GET', path, status: 403, times: 1 })
    await open(page, 'RecruitingQrCodesPage', { screen: 'MySite' })
    await expect(page.getByText('The QR code could not be loaded')).toBeVisible()
    await services.answer({ method: 'GET', path, ...none })
    await press(page, 'Try Again')
    await expect(page.getByText('No QR Code Found')).toBeVisible()
  })

test('a recruiter identifies a print and records a drop-off at a new location', async ({
  page,
  phone,
}) => {
  await phone.set({ location: { lat: 39.96, lng: -83 } })
  await enter(page, 'recruiter')
  await open(page, 'QrDropOffScanPage')
  // The scanner has to be on the page before a scan is sent, or nothing would receive it.
  await page.getByTestId('qr-code-scanner').waitFor()
  await phone.scan('somebody else/../?')
  await page.getByText('This is not the QR code of a recruiter.').click()
  await page.getByText('Scan Another').click()
  // The id is percent-encoded: %5F is an underscore, so the page must look up qr_vna_2.
  await phone.scan('https://vantor.example/lead/recruiter/qr%5Fvna%5F2')
  await expect(heading(page)).toHaveText('Fitness morning')

  await press(page, 'ADD NEW QR CODE DROP OFF')
  await field(page, 'Drop Off Location Notes Text Box').fill('Behind the counter')
  await press(page, 'ADD NEW LOCATION')
  await expect(page.getByLabel('Map', { exact: true })).toBeVisible()
  await field(page, 'New Location Name').fill('Bakery')
  await field(page, 'New Location Description').fill('Corner of Center Street and Main')
  await press(page, 'Save Location Details')
  // The label is cut after 34 characters: 'Bakery - ' takes 9 and the first 25 of the description
  // follow, then the dots.
  await expect(page.getByText('Bakery - Corner of Center Street a...')).toBeVisible()
  // The notes were typed before the detour to the location page and must survive it.
  await expect(field(page, 'Drop Off Location Notes Text Box')).toHaveValue('Behind the counter')

  await press(page, 'SAVE DROP OFF DETAILS')
  await expect(page.getByText('dropped off within the last week')).toBeVisible()
  await press(page, 'Continue')
  await expect(page.getByText('Notes: Behind the counter')).toBeVisible()
  await expect(page.getByText('Bakery', { exact: true })).toBeVisible()

  // As a notification does, on the same screen.
  await expect(page.getByRole('button', { name: 'Edit QR Code Button' })).toBeVisible()
  const data = { sort: 'qr_talluxEvent_1', qrType: 'talluxEvent', name: 'Career Day' }
  await open(page, 'RecruitingQrCodeDetailPage', { data })
  await expect(heading(page)).toHaveText('Career Day')
  // The button was visible for the previous code, so its absence shows that the screen took on the
  // new one, which cannot be edited.
  await expect(page.getByRole('button', { name: 'Edit QR Code Button' })).toBeHidden()
})

test('two keepers of unit codes add, edit and delete them side by side', async ({
  page,
  browser,
}) => {
  // A context of its own has its own storage and sign-in, so the colleague acts like a second
  // device.
  const context = await browser.newContext()
  const colleague = await context.newPage()
  await colleague.goto('/')
  for (const keeper of [page, colleague]) {
    await enter(keeper, 'unit')
    await open(keeper, 'UnitQrCodesPage')
    // Both lists are loaded before either keeper changes anything, so the colleague's list is out
    // of date by the time it is used.
    await expect(keeper.getByLabel('Unit name')).toHaveCount(4)
  }
  await press(page, 'ADD NEW UNIT')
  await field(page, 'Unit Name').fill('Harbor Band')
  await page.getByLabel('Component Field').selectOption('HV')
  await field(page, 'Unit Description Box').fill('Musicians')
  await press(page, 'SAVE')
  await expect(heading(page)).toHaveText('Harbor Band')
  await press(page, 'Edit QR Code Button')
  // A unit may be saved without a contact name.
  await field(page, 'Contact Name').fill('')
  await field(page, 'Unit Description Box').fill('Musicians of all kinds')
  await press(page, 'SAVE')
  await expect(page.getByText('Musicians of all kinds').last()).toBeVisible()
  expect(await save(page)).toEqual([
    'QR_Harbor_Band.png',
    expect.stringMatching(/\/site\/referral\?qrSort=qr_\w+$/),
  ])
  await press(page, 'BACK')

  const remove = async (keeper: Page) => {
    await keeper.getByPlaceholder('Search QR Codes').fill('orbital')
    await expect(keeper.getByLabel('Unit name')).toHaveCount(1)
    await showActions(keeper)
    await press(keeper, 'Delete Unit')
    await press(keeper, 'Delete')
    await expect(keeper.getByText('No Results', { exact: true })).toBeVisible()
  }
  await remove(page)
  // Deletes a unit that the first keeper has already removed. It must end like a normal deletion.
  await remove(colleague)
  await colleague.getByPlaceholder('Search QR Codes').fill('')
  // Four units, plus the one the other keeper added, minus the deleted one. Harbor Band in the
  // colleague's list shows that it was loaded anew.
  await expect(colleague.getByLabel('Unit name')).toHaveText([
    '121st Maintenance Wing',
    'Harbor Band',
    'Marrowford Reserve Medical Squadron',
    'Riverbend Squadron',
  ])
  // Created by hand next to the test's own page, so the test closes it itself.
  await context.close()
})
