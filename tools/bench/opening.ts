import { type Browser, type CDPSession, chromium, type Page } from '@playwright/test'
import { Phone } from '../../e2e/phone.ts'
import { startServices } from '../../e2e/services.ts'
import { buildWeb } from '../buildWeb.ts'
import { chromiumPath } from '../chromium.ts'
import { type Figure, FLOOR_APP, type Measure, median } from './measure.ts'

const SLOWER = 4
const RUNS = 9

interface Opening {
  /** Until there is something to press. */
  time: number
  /** The scripts that were loaded by then. */
  bytes: number
  /** Until a press on it, as early as can be, has led to a page with a field. */
  answer?: number
}

/** Runs in the page, before anything of the app does. */
function watchOpening(): void {
  const find = (selector: string) =>
    [...document.querySelectorAll<HTMLElement>(selector)].find((element) =>
      element.checkVisibility({ visibilityProperty: true, opacityProperty: true }),
    )
  const when = (selector: string, then: (found: HTMLElement) => void) => {
    const look = () => {
      const found = find(selector)
      if (found) then(found)
      else requestAnimationFrame(look)
    }
    requestAnimationFrame(look)
  }
  when('button, [role="button"], [role="tab"]', (button) => {
    const scripts = performance
      .getEntriesByType('resource')
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .filter((entry) => entry.name.endsWith('.js'))
    const bytes = scripts.reduce((sum, script) => sum + script.decodedBodySize, 0)
    const opening: Opening = { time: performance.now(), bytes }
    Object.assign(globalThis, { opening })
    button.click()
    when('input', () => {
      opening.answer = performance.now()
    })
  })
}

const newPage = async (browser: Browser): Promise<[Page, CDPSession]> => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } })
  const page = await context.newPage()
  return [page, await context.newCDPSession(page)]
}

/** Opens the page on a slow phone that has nothing of it yet, and waits for this part of the report. */
async function open(
  page: Page,
  session: CDPSession,
  url: string,
  part: keyof Opening,
): Promise<Opening> {
  await session.send('Network.setCacheDisabled', { cacheDisabled: true })
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER })
  await page.goto(url)
  const report = await page
    .waitForFunction((name) => {
      const opening: unknown = Reflect.get(globalThis, 'opening')
      return opening && Reflect.has(Object(opening), name) && opening
    }, part)
    .catch(() => undefined)
  if (!report) throw new Error(`The app at ${url} came to no screen that can be used`)
  return (await report.jsonValue()) as Opening
}

async function openFirst(browser: Browser, url: string, part: keyof Opening): Promise<Opening> {
  const [page, session] = await newPage(browser)
  await page.addInitScript(watchOpening)
  try {
    return await open(page, session, url, part)
  } finally {
    await page.context().close()
  }
}

/** The starts of somebody who is signed in, one after the other. */
async function openAgain(browser: Browser, url: string): Promise<Opening[]> {
  const [page, session] = await newPage(browser)
  try {
    await page.goto(url)
    await new Phone(page).signIn('recruiter')
    await page.getByRole('tab', { name: 'Bottom Menu Home Option' }).waitFor()
    // What changes is written a moment later.
    await page.waitForTimeout(1000)
    await page.addInitScript(watchOpening)
    const openings: Opening[] = []
    for (let run = 0; run < RUNS; run++) openings.push(await open(page, session, url, 'time'))
    return openings
  } finally {
    await page.context().close()
  }
}

/** From opening the page to its first usable screen, on a slow phone, and what is loaded for it. */
export const opening: Measure = async () => {
  const app = await startServices(await buildWeb())
  const floor = await startServices(await buildWeb(FLOOR_APP))
  const browser = await chromium.launch({ executablePath: chromiumPath() })
  const first: Opening[] = []
  const least: Opening[] = []
  try {
    // In turns, so that whatever else the machine does slows both alike; the first is not counted.
    for (let run = 0; run <= RUNS; run++) {
      first.push(await openFirst(browser, app.url, 'answer'))
      least.push(await openFirst(browser, floor.url, 'time'))
    }
    const again = await openAgain(browser, app.url)
    const middle = (openings: Opening[], part: keyof Opening) =>
      median(openings.slice(1).map((each) => each[part] ?? Number.NaN))
    const row = (
      name: string,
      openings: Opening[],
      part: 'time' | 'bytes',
      goal?: number,
    ): Figure => {
      const scale = part === 'bytes' ? 1000 : 1
      return {
        name,
        unit: part === 'bytes' ? 'kB' : 'ms',
        app: middle(openings, part) / scale,
        floor: middle(least, part) / scale,
        goal,
      }
    }
    return [
      row(`First usable screen, processor slowed ${SLOWER} times`, first, 'time', 1.5),
      row('JavaScript loaded for it', first, 'bytes', 2),
      {
        name: 'A press on it has opened the next, counted from the start',
        unit: 'ms',
        app: middle(first, 'answer'),
      },
      row('First usable screen of somebody signed in', again, 'time'),
      row('JavaScript loaded for it', again, 'bytes'),
    ]
  } finally {
    await browser.close()
    await app.stop()
    await floor.stop()
  }
}
