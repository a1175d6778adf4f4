/*
 * Searches for recruiters by zip code and by overseas region, and contacts one through the website
 * and the phone. The tray with the search form and the result list alternate: `Tray Option` closes
 * the form, `Modify Search Button` brings it back, and `search` needs it open. Buttons go through
 * `shown`, so that hidden twins don't get in the way.
 */
import type { Page } from '@playwright/test'
import { dispatch, enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'

test.use({ alone: WITH_STORE })

const openFinder = (page: Page) =>
  dispatch(page, {
    type: 'NAVIGATE',
    params: { route: 'FindRecruiterPage', params: { canNavigateBack: true } },
  })

/** Another finder may wait in its own tab. */
const shown = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true })

async function search(page: Page, zip: string): Promise<void> {
  await page.getByLabel('Zip Code').filter({ visible: true }).fill(zip)
  await shown(page, 'Search').click()
}

test('a recruiter is found by zip code, and reached in every way', async ({ page, phone }) => {
  await enter(page, 'general')
  await openFinder(page)
  // Four digits are refused before the search begins, and the form stays open for the next entry.
  await search(page, '4321')
  await expect(page.getByText('Zip Code is not valid')).toBeVisible()

  // The tray can be closed before anything was searched for.
  await page.getByLabel('Zip Code').filter({ visible: true }).fill('43215')
  await shown(page, 'Tray Option').click()
  await expect(shown(page, 'Modify Search Button')).toBeVisible()
  // A typed but unsent zip code must start nothing: neither a loading sign nor an empty result.
  await expect(page.getByLabel('Map Loading Indicator')).toHaveCount(0)
  await expect(page.getByText('No recruiters were found')).toHaveCount(0)
  await shown(page, 'Modify Search Button').click()
  await search(page, '43215')

  const list = page.getByLabel('Recruiter List')
  const map = page.getByRole('region', { name: 'Map of Events' })
  await map.getByRole('button', { name: /Dana Whitlock/ }).click()
  const dana = list.getByRole('button', { name: /Dana Whitlock/ })
  await expect(dana).toBeInViewport()
  // Pin and list entry share a letter: with `B` on the pin, the entry's name has to begin with `B,
  // `.
  const letter = await map.getByRole('button', { name: /Dana Whitlock/ }).textContent()
  await expect(dana).toHaveAccessibleName(new RegExp(`^${letter}, `))

  await dana.click()
  // Waiting for the popup has to begin before the click, or it could open unnoticed.
  const [website] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByRole('button', { name: /Website/ }).click(),
  ])
  expect(website.url()).toContain('/site/recruiter/user-recruiter')
  await website.close()
  await shown(page, 'BACK').click()
  await expect(dana).toBeInViewport()

  await dana.click()
  await page.getByRole('button', { name: /Phone Number/ }).click()
  // The newest opened address, or undefined as long as there is none, which keeps the poll going.
  const called = async () => (await phone.log('open')).at(-1)?.url
  await expect.poll(called).toBe('tel:6145550150,7')
})

test('the finder also serves those overseas, and says when nobody was found', async ({
  page,
  services,
}) => {
  await enter(page)
  await openFinder(page)
  await shown(page, 'Are you overseas?').click()
  const sheet = page.getByRole('dialog', { name: 'Overseas Recruiter' })
  await expect(sheet.getByRole('button', { name: 'Search' })).toBeDisabled()
  await sheet.getByLabel('Select Region').selectOption({ label: 'Caribbean' })
  await sheet.getByRole('button', { name: 'Search' }).click()
  await expect(page.getByRole('button', { name: /Marisol Montalvo/ })).toBeVisible()

  await shown(page, 'Tray Option').click()
  // Well formed, but without recruiters: an empty result mustn't be reported as an error.
  await search(page, '00000')
  await expect(shown(page, 'Modify Search Button')).toBeVisible()
  await expect(page.getByText('Error getting recruiters')).toHaveCount(0)

  await services.answer({ method: 'GET', path: '/content/api/recruiters-v2', status: 0 })
  await shown(page, 'Modify Search Button').click()
  await search(page, '43215')
  await expect(page.getByText('Error getting recruiters')).toBeVisible()
  await expect(page.getByText('The recruiters could not be loaded')).toBeVisible()
  // Has to come before `Try Again`, which would otherwise get the failing answer once more.
  await services.clearAnswers()
  await shown(page, 'Try Again').click()
  // The name is on both the pin and the list entry.
  await expect(page.getByRole('button', { name: /Dana Whitlock/ }).first()).toBeVisible()
})
