import { type Browser, type CDPSession, chromium, type Page } from '@playwright/test'
import { Phone } from '../../e2e/phone.ts'
import { startServices } from '../../e2e/services.ts'
import { buildWeb } from '../buildWeb.ts'
import { chromiumPath } from '../chromium.ts'
import { type Measure, median } from './measure.ts'

const SLOWER = 4
const RUNS = 7
/** What a page that stands still may use in half a second, in the same measure. */
const QUIET = 25

/** Home is open from the start, and the account's tab opens the side menu. */
const TABS = ['Messaging', 'Notifications', 'More', 'Account']

/**
 * Processor time that the page has used, in milliseconds, as if slowed. To have the browser slow it
 * would also count what else the machine does.
 */
async function used(session: CDPSession): Promise<number> {
  const { metrics } = await session.send('Performance.getMetrics')
  const seconds = metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN
  return 1000 * SLOWER * seconds
}

/** Waits until the page has nothing left to do, and gives the time that it has used. */
async function settled(page: Page, session: CDPSession): Promise<number> {
  let before = await used(session)
  while (true) {
    await page.waitForTimeout(500)
    const now = await used(session)
    if (now - before < QUIET) return now
    before = now
  }
}

/**
 * Presses a tab as a finger does, and waits until the screen is painted. It is given to the browser as
 * it is: Playwright's own calls work in the page too, and on the same account.
 */
const pressing = (title: string) => `(async () => {
  const tab = document.querySelector('[aria-label="Bottom Menu ${title} Option"]')
  tab.focus()
  tab.click()
  await new Promise(requestAnimationFrame)
  await new Promise(requestAnimationFrame)
})()`

async function openTabs(browser: Browser, url: string): Promise<number[]> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } })
  try {
    const page = await context.newPage()
    await page.goto(url)
    await new Phone(page).signIn('recruiter')
    await page.getByRole('tab', { name: 'Bottom Menu Home Option' }).waitFor()
    const session = await context.newCDPSession(page)
    await session.send('Performance.enable', { timeDomain: 'threadTicks' })
    const times: number[] = []
    for (const title of TABS) {
      const before = await settled(page, session)
      const evaluation = { expression: pressing(title), awaitPromise: true }
      const { exceptionDetails: failure } = await session.send('Runtime.evaluate', evaluation)
      if (failure) throw new Error(`The tab ${title} did not open: ${failure.text}`)
      times.push((await used(session)) - before)
    }
    return times
  } finally {
    await context.close()
  }
}

/** What it takes to open each bottom tab for the first time, on a slow phone. */
export const tabs: Measure = async () => {
  const services = await startServices(await buildWeb())
  const browser = await chromium.launch({ executablePath: chromiumPath() })
  try {
    const runs: number[][] = []
    for (let run = 0; run < RUNS; run++) runs.push(await openTabs(browser, services.url))
    return TABS.map((tab, at) => ({
      name: `Opening the tab ${tab} first, processor slowed ${SLOWER} times`,
      unit: 'ms',
      app: median(runs.map((times) => times[at] ?? Number.NaN)),
      goal: 100,
    }))
  } finally {
    await browser.close()
    await services.stop()
  }
}
