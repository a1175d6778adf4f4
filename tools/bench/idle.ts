import { chromium, type Page } from '@playwright/test'
import { enter, WITH_STORE } from '../../e2e/core/store.ts'
import { startServices } from '../../e2e/services.ts'
import { buildWeb } from '../buildWeb.ts'
import { chromiumPath } from '../chromium.ts'
import { openPage } from './chat.ts'
import type { Measure } from './measure.ts'

/** By then each poll has run once and brought what is new. */
const SETTLE_MS = 35_000
const MINUTE_MS = 60_000
/** For a greeting or an age that changes with the clock; a poll that redraws does so twice a minute. */
const REDRAWS = 1

/** What the app shows while nobody touches it. */
const SITUATIONS: Readonly<Record<string, (page: Page) => Promise<unknown>>> = {
  'idle home page': async () => undefined,
  'stopwatch behind another tab': async (page) => {
    await page.getByRole('tab', { name: 'Bottom Menu More Option' }).click()
    await openPage(page, 'StopwatchPage')
    await page.getByRole('button', { name: 'Start', exact: true }).click()
    await page.getByRole('tab', { name: 'Bottom Menu Home Option' }).click()
  },
  'silent group chat': async (page) => {
    await openPage(page, 'SendMessagePage', { chatId: 'room-3', chatType: 'CHATROOM' })
    await page.getByTestId('message').first().waitFor()
  },
}

interface Counts {
  redraws: number
  writes: number
}

/** Runs in the page before the app: counts React's commits, and the values written to the device. */
function countInPage() {
  const counts: Counts = { redraws: 0, writes: 0 }
  const react = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot() {
      counts.redraws += 1
    },
    onPostCommitFiberRoot: () => undefined,
    onCommitFiberUnmount: () => undefined,
  }
  const { put } = IDBObjectStore.prototype
  IDBObjectStore.prototype.put = function (...given) {
    counts.writes += 1
    return put.apply(this, given)
  }
  Object.assign(globalThis, { counts, __REACT_DEVTOOLS_GLOBAL_HOOK__: react })
}

const countsOf = (page: Page) =>
  page.evaluate(() => ({ ...(globalThis as unknown as { counts: Counts }).counts }))

/** What the app does in a minute in which nothing happens: redraws and writes use up the battery. */
export const idle: Measure = async () => {
  const services = await startServices(await buildWeb(WITH_STORE))
  const browser = await chromium.launch({ executablePath: chromiumPath() })
  try {
    const counted = await Promise.all(
      Object.entries(SITUATIONS).map(async ([name, begin]) => {
        const page = await browser.newPage({
          viewport: { width: 390, height: 844 },
          baseURL: services.url,
        })
        await page.addInitScript(countInPage)
        await page.goto('/')
        await enter(page, 'recruiter')
        await begin(page)
        await page.waitForTimeout(SETTLE_MS)
        const before = await countsOf(page)
        await page.waitForTimeout(MINUTE_MS)
        const after = await countsOf(page)
        return [
          {
            name: `Redraws in a minute, ${name}`,
            unit: '' as const,
            app: after.redraws - before.redraws,
            goal: REDRAWS,
          },
          {
            name: 'Writes to the device',
            unit: '' as const,
            app: after.writes - before.writes,
            goal: 0,
          },
        ]
      }),
    )
    return counted.flat()
  } finally {
    await browser.close()
    await services.stop()
  }
}
