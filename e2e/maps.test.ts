/*
 * Checks a map of the widget gallery with the keyboard, and its change of markers while visible,
 * hidden or moving. "Show other places" switches between two sets, so each press brings back the
 * one before.
 */
import { expect, test } from './fixture.ts'
import { GALLERY, show } from './gallery/fixture.ts'
import { seriousFaults } from './seriousFaults.ts'

test.use({ alone: GALLERY })

test('a map can be used with the keyboard and moves to other markers, also while it is hidden', async ({
  page,
}) => {
  await show(page, 'maps', 'Map')
  const map = page.getByRole('region', { name: 'Map of Events' })
  const pin = (name: string) => map.getByRole('button', { name })
  await expect(pin('Columbus, Place A')).toBeInViewport()
  expect(await seriousFaults(page)).toEqual([])

  await pin('Dayton, Place B').focus()
  await page.keyboard.press('Enter')
  await expect(page.getByText('Pressed: Dayton')).toBeVisible()
  await expect(map.getByText('Place B', { exact: true })).toBeVisible()

  await page.getByRole('button', { name: 'Show other places' }).click()
  await expect(pin('Seattle')).toBeInViewport()
  await expect(pin('Miami')).toBeInViewport()
  // An image that failed to load would have a natural width of 0.
  await expect(map.locator('img').first()).toHaveJSProperty('naturalWidth', 256)

  // Behind another page the map has no size.
  const frame = await map.elementHandle()
  const setDisplay = (display: string) =>
    frame?.evaluate((element, value) => Object.assign(element.style, { display: value }), display)
  await setDisplay('none')
  await page.getByRole('button', { name: 'Show other places' }).click()
  await setDisplay('')
  await expect(pin('Columbus, Place A')).toBeInViewport()

  // Another page opens while the map still moves.
  await page.getByRole('button', { name: 'Show other places' }).click()
  await setDisplay('none')
  // Gives the movement time to run on while the map has no size. The markers must still be in view
  // afterwards.
  await page.waitForTimeout(700)
  await setDisplay('')
  await expect(pin('Seattle')).toBeInViewport()
  await expect(pin('Miami')).toBeInViewport()
})
