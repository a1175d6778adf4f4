/*
 * Opens a photo folder in a phone-sized Chromium and takes the same reading twice on one page:
 * when the folder first offers more photos, and after Load More has been pressed until it is gone.
 * The first memory figure becomes the floor for the last, while the count of drawn photos is
 * reported from the last reading alone.
 */
import { chromium, type Page } from '@playwright/test'
import { dispatch, enter, WITH_STORE } from '../../e2e/core/store.ts'
import { startServices } from '../../e2e/services.ts'
import { buildWeb } from '../buildWeb.ts'
import { chromiumPath } from '../chromium.ts'
import type { Measure } from './measure.ts'

const folder = { flight: 'Flight 412', activity: 'Field Week' }

/** What the page holds after a garbage collection: memory of the scripts in kB, and photos drawn. */
async function held(page: Page) {
  const session = await page.context().newCDPSession(page)
  await session.send('Performance.enable')
  // Otherwise objects that nothing refers to any more would count as memory in use.
  await session.send('HeapProfiler.collectGarbage')
  const { metrics } = await session.send('Performance.getMetrics')
  const heap = metrics.find(({ name }) => name === 'JSHeapUsedSize')?.value ?? Number.NaN
  return {
    memory: heap / 1000,
    photos: await page.getByRole('button', { name: /^Photo / }).count(),
  }
}

/** A folder of a flight whose more than a thousand photos are all loaded, beside its first sixty. */
export const photos: Measure = async () => {
  const app = await startServices(await buildWeb(WITH_STORE))
  const browser = await chromium.launch({ executablePath: chromiumPath() })
  const phone = { viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true }
  try {
    const page = await browser.newPage({ baseURL: app.url, ...phone })
    await page.goto('/')
    await enter(page)
    const params = { route: 'BmtPhotosFolder', params: folder }
    await dispatch(page, { type: 'NAVIGATE', params })
    const more = page.getByRole('button', { name: 'Load More' })
    // This also waits for the button to exist, so the first reading can't come before the folder
    // is shown.
    await more.scrollIntoViewIfNeeded()
    const first = await held(page)
    while (await more.isVisible()) {
      const shown = await page.getByText(/^Viewing /).textContent()
      await more.click()
      // The click doesn't wait for new photos. Looking at the button before the old text is gone
      // could press it twice for one load.
      await page.getByText(shown ?? '', { exact: true }).waitFor({ state: 'detached' })
    }
    const last = await held(page)
    return [
      {
        name: 'Memory with 1080 photos loaded, beside 60',
        unit: 'kB',
        app: last.memory,
        floor: first.memory,
        goal: 1.5,
      },
      { name: 'Photos drawn of them', unit: '', app: last.photos, goal: 150 },
    ]
  } finally {
    await browser.close()
    await app.stop()
  }
}
