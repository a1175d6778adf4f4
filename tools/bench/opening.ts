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
  /** The processor time that the page had used when there was something to press, as if slowed. */
  work?: number
}

/** Runs in the page, before anything of the app does. */
function watchOpening(isPressed: boolean): void {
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
    const time = performance.now()
    const report: (opening: string) => void = Reflect.get(globalThis, 'report')
    report(JSON.stringify({ time, bytes }))
    if (!isPressed) return
    button.click()
    when('input', () => report(JSON.stringify({ time, bytes, answer: performance.now() })))
  })
}

const newPage = async (browser: Browser): Promise<[Page, CDPSession]> => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } })
  const page = await context.newPage()
  const session = await context.newCDPSession(page)
  await session.send('Runtime.enable')
  await session.send('Runtime.addBinding', { name: 'report' })
  return [page, session]
}

/** How long a start may take at most, in milliseconds. */
const LIMIT = 30_000

/**
 * Opens the page on a slow phone that has nothing of it yet, and waits for this part of the report.
 * The page sends it: to ask would cost the page time.
 */
async function open(
  page: Page,
  session: CDPSession,
  url: string,
  part: keyof Opening,
): Promise<Opening> {
  await session.send('Network.setCacheDisabled', { cacheDisabled: true })
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER })
  // The page before could still report.
  await page.goto('about:blank')
  const reported = new Promise<Opening>((resolve, reject) => {
    const late = new Error(`The app at ${url} came to no screen that can be used`)
    const timer = setTimeout(() => reject(late), LIMIT)
    session.on('Runtime.bindingCalled', ({ payload }) => {
      const opening: Opening = JSON.parse(payload)
      if (opening[part] === undefined) return
      clearTimeout(timer)
      resolve(opening)
    })
  })
  await page.goto(url)
  return reported
}

async function openFirst(browser: Browser, url: string, part: keyof Opening): Promise<Opening> {
  const [page, session] = await newPage(browser)
  await page.addInitScript(watchOpening, part === 'answer')
  try {
    return await open(page, session, url, part)
  } finally {
    await page.context().close()
  }
}

/** Unlike the time until then, it hardly depends on what else the machine does. */
async function workOf(browser: Browser, url: string): Promise<number> {
  const [page, session] = await newPage(browser)
  await page.addInitScript(watchOpening, false)
  await session.send('Performance.enable', { timeDomain: 'threadTicks' })
  try {
    const opened = new Promise((resolve) => session.once('Runtime.bindingCalled', resolve))
    await page.goto(url, { waitUntil: 'commit' })
    await opened
    const { metrics } = await session.send('Performance.getMetrics')
    const seconds = metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN
    return 1000 * SLOWER * seconds
  } finally {
    await page.context().close()
  }
}

/** Starts one after the other, in a browser that has read the code before. */
async function openAgain(
  browser: Browser,
  url: string,
  prepare: (page: Page) => Promise<void> = async () => {},
): Promise<Opening[]> {
  const [page, session] = await newPage(browser)
  try {
    await page.goto(url)
    await prepare(page)
    await page.addInitScript(watchOpening, false)
    const openings: Opening[] = []
    for (let run = 0; run <= RUNS; run++) openings.push(await open(page, session, url, 'time'))
    return openings
  } finally {
    await page.context().close()
  }
}

async function signIn(page: Page): Promise<void> {
  await new Phone(page).signIn('recruiter')
  await page.getByRole('tab', { name: 'Bottom Menu Home Option' }).waitFor()
  // The session is written a moment later.
  await page.waitForTimeout(1000)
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
      const opened = await openFirst(browser, app.url, 'answer')
      const openedFloor = await openFirst(browser, floor.url, 'time')
      first.push({ ...opened, work: await workOf(browser, app.url) })
      least.push({ ...openedFloor, work: await workOf(browser, floor.url) })
    }
    const again = await openAgain(browser, app.url, signIn)
    const leastAgain = await openAgain(browser, floor.url)
    const middle = (openings: Opening[], part: keyof Opening) =>
      median(openings.slice(1).map((each) => each[part] ?? Number.NaN))
    const row = (
      name: string,
      [openings, floors]: [Opening[], Opening[]],
      part: 'time' | 'bytes' | 'work',
      goal?: number,
    ): Figure => {
      const scale = part === 'bytes' ? 1000 : 1
      return {
        name,
        unit: part === 'bytes' ? 'kB' : 'ms',
        app: middle(openings, part) / scale,
        floor: middle(floors, part) / scale,
        goal,
      }
    }
    return [
      row(`First usable screen, processor slowed ${SLOWER} times`, [first, least], 'time', 1.5),
      row('Processor time for it', [first, least], 'work'),
      row('JavaScript loaded for it', [first, least], 'bytes', 2),
      {
        name: 'A press on it has opened the next, counted from the start',
        unit: 'ms',
        app: middle(first, 'answer'),
      },
      row('The same for somebody signed in, at a later start', [again, leastAgain], 'time'),
      row('JavaScript loaded for it', [again, leastAgain], 'bytes'),
    ]
  } finally {
    await browser.close()
    await app.stop()
    await floor.stop()
  }
}
