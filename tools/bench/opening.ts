import { type Browser, chromium } from '@playwright/test'
import { startServices } from '../../e2e/services.ts'
import { buildWeb } from '../buildWeb.ts'
import { chromiumPath } from '../chromium.ts'
import { FLOOR_APP, type Measure, median } from './measure.ts'

const SLOWER = 4
const RUNS = 9

interface Opening {
  /** Until the first button is drawn. */
  time: number
  /** The scripts that were loaded by then. */
  bytes: number
}

/** Runs in the page, before anything of the app does. */
function watchForFirstButton(): void {
  const look = () => {
    const button = document.querySelector('button, [role="button"]')
    if (!button?.checkVisibility({ visibilityProperty: true, opacityProperty: true })) {
      requestAnimationFrame(look)
      return
    }
    const scripts = performance
      .getEntriesByType('resource')
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .filter((entry) => entry.name.endsWith('.js'))
    const bytes = scripts.reduce((sum, script) => sum + script.decodedBodySize, 0)
    Object.assign(globalThis, { opening: { time: performance.now(), bytes } })
  }
  requestAnimationFrame(look)
}

async function open(browser: Browser, url: string): Promise<Opening> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } })
  try {
    const page = await context.newPage()
    const session = await context.newCDPSession(page)
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER })
    await page.addInitScript(watchForFirstButton)
    await page.goto(url)
    const opening = await page
      .waitForFunction(() => Reflect.get(globalThis, 'opening'))
      .catch(() => undefined)
    if (!opening) throw new Error('The app came to no screen with a button on it')
    return (await opening.jsonValue()) as Opening
  } finally {
    await context.close()
  }
}

/** From opening the page to its first usable screen, on a slow phone, and what is loaded for it. */
export const opening: Measure = async () => {
  const app = await startServices(await buildWeb())
  const floor = await startServices(await buildWeb(FLOOR_APP))
  const browser = await chromium.launch({ executablePath: chromiumPath() })
  const openings: { app: Opening; floor: Opening }[] = []
  try {
    // In turns, so that whatever else the machine does slows both alike; the first is not counted.
    for (let run = 0; run <= RUNS; run++) {
      openings.push({ app: await open(browser, app.url), floor: await open(browser, floor.url) })
    }
  } finally {
    await browser.close()
    await app.stop()
    await floor.stop()
  }
  const middle = (pick: (pair: { app: Opening; floor: Opening }) => number) =>
    median(openings.slice(1).map(pick))
  return [
    {
      name: `First usable screen, processor slowed ${SLOWER} times`,
      unit: 'ms',
      app: middle((pair) => pair.app.time),
      floor: middle((pair) => pair.floor.time),
      goal: 1.5,
    },
    {
      name: 'JavaScript loaded for it',
      unit: 'kB',
      app: middle((pair) => pair.app.bytes / 1000),
      floor: middle((pair) => pair.floor.bytes / 1000),
      goal: 2,
    },
  ]
}
