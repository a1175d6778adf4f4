/*
 * Checks in a browser how headers of the gallery react to scrolling: a collapsible one above tabs,
 * and a title that fades in. `edges` measures the layout, and the first test polls it, because the
 * header needs a while to move. Distances are pixels.
 */
import type { Page } from '@playwright/test'
import { fingersOn } from './fingers.ts'
import { expect, test } from './fixture.ts'
import { GALLERY, show } from './gallery/fixture.ts'

test.use({ alone: GALLERY })

/** Top and bottom of the tabs, relative to their page. */
async function edges(page: Page): Promise<{ tabs: number; end: number }> {
  // An element that isn't visible has no box and counts as 0 here instead of throwing.
  const top = (await page.getByTestId('page').boundingBox())?.y ?? 0
  const banner = await page.getByText('CONTROLLED').boundingBox()
  const tab = await page.getByRole('tabpanel').filter({ visible: true }).boundingBox()
  const tabs = Math.round((banner?.y ?? 0) - top)
  return { tabs, end: Math.round((tab?.y ?? 0) + (tab?.height ?? 0) - top) }
}

test('a header collapses as the tabs below it scroll, and expands at their top', async ({
  page,
  phone,
}) => {
  await show(page, 'headers', 'CollapsibleTabHeader')
  const fingers = await fingersOn(page)
  const field = page.getByRole('textbox', { name: 'Search' })
  const open = await edges(page)
  // Only `tabs` changes: `end` has to stay, so the tabs must grow by the 148 that the header gives
  // up.
  const closed = { ...open, tabs: open.tabs - 148 }
  const expectEdges = (wanted: typeof open) => expect.poll(() => edges(page)).toEqual(wanted)

  await fingers.swipe({ y: -100 })
  await expectEdges(closed)
  // `getByRole` passes over hidden elements, so this tells that the field can't be reached,
  // whether it was removed or hidden.
  await expect(field).toHaveCount(0)
  await fingers.swipe({ y: 200 })
  await expectEdges(open)
  await expect(field).toHaveCount(1)

  // Nine members fit below a closed header, but not below an open one.
  await page.getByRole('tab', { name: 'Mine' }).click()
  // The wheel acts on what lies under the mouse, so the mouse has to rest on the list first.
  await page.mouse.move(195, 500)
  await page.mouse.wheel(0, 100)
  await expectEdges(closed)
  // Now they can't scroll. A browser's list reports the end of a drag a while later.
  await page.mouse.wheel(0, 100)
  // Time for such a late report to arrive, which must not open the header again.
  await page.waitForTimeout(600)
  await expectEdges(closed)
  await page.mouse.wheel(0, -100)
  await expectEdges(open)
  // The keyboard scrolls too: End and Home must move the header as the wheel did.
  await page.getByRole('button', { name: 'Member 9' }).focus()
  await page.keyboard.press('End')
  await expectEdges(closed)
  await page.keyboard.press('Home')
  await expectEdges(open)
  // The list is at its top here, so it is the phone's keyboard alone that closes the header.
  await phone.set({ keyboard: 300 })
  await expectEdges(closed)

  await phone.set({ keyboard: 0 })
  // In a low window the header starts closed. The tabs end elsewhere there, so only their top is
  // compared.
  await page.setViewportSize({ width: 390, height: 250 })
  await show(page, 'headers', 'CollapsibleTabHeader')
  await expect.poll(async () => (await edges(page)).tabs).toBe(closed.tabs)
})

test('a long list does not jump while the header above it collapses', async ({ page }) => {
  await show(page, 'headers', 'CollapsibleTabHeader')
  const fingers = await fingersOn(page)
  const member = page.getByRole('button', { name: 'Member 8', exact: true })
  const banner = await page.getByText('CONTROLLED').elementHandle()
  // Not awaited yet: the frames have to be recorded while the finger swipes below.
  const watched = member.evaluate(async (element, tabs) => {
    const places: { onScreen: number; inTabs: number }[] = []
    for (let rest = 0; rest < 20; ) {
      await new Promise(requestAnimationFrame)
      const { y } = element.getBoundingClientRect()
      const place = {
        onScreen: y,
        inTabs: Math.round(y - (tabs?.getBoundingClientRect().y ?? 0)),
      }
      // Ends after 20 frames in a row without a move, counted only once the title says that the
      // finger is up. A pause during the swipe would otherwise end the record too early.
      rest = document.title === 'Released' && y === places.at(-1)?.onScreen ? rest + 1 : 0
      places.push(place)
    }
    return places
  }, banner)
  await fingers.swipe({ y: -100 })
  // The title is the signal to the loop, which runs in the page and shares no variables with the
  // test.
  await page.evaluate(() => {
    document.title = 'Released'
  })
  const places = await watched
  // The way of the finger, which lends the list a little more as it lifts, and that of the header once:
  // a leap would add its 148 again. Never a step back.
  for (const [kind, least, most] of [
    ['onScreen', 200, 300],
    ['inTabs', 50, 150],
  ] as const) {
    // An index in the slice is one lower than in `places`, so `places[last]` is the frame before.
    // Upward is positive: from 500 to 490 is a step of 10.
    const steps = places.slice(1).map((place, last) => (places[last]?.[kind] ?? 0) - place[kind])
    const way = steps.reduce((sum, step) => sum + step, 0)
    expect(Math.min(...steps)).toBeGreaterThanOrEqual(0)
    expect(way).toBeGreaterThan(least)
    expect(way).toBeLessThanOrEqual(most)
  }
})

test('the title of a long page fades in as it is scrolled', async ({ page }) => {
  await show(page, 'headers', 'A landing page')
  const bar = page.locator('[aria-hidden]', { hasText: /^Flight 412$/ }).last()
  const scroll = (by: number) => page.mouse.wheel(0, by)
  await expect(bar).toHaveCSS('opacity', '0')
  await page.mouse.move(195, 500)
  await scroll(100)
  // The opacity follows the distance: half at 100, full by 250.
  await expect(bar).toHaveCSS('opacity', '0.5')
  await scroll(150)
  await expect(bar).toHaveCSS('opacity', '1')
})
