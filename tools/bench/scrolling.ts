import { chromium, type Page } from '@playwright/test'
import { GALLERY } from '../../e2e/gallery/fixture.ts'
import { startServices } from '../../e2e/services.ts'
import { buildWeb } from '../buildWeb.ts'
import { chromiumPath } from '../chromium.ts'
import type { Measure } from './measure.ts'

const ROWS = 1000
const ROW_HEIGHT = 71
/** A fast scroll: seventy rows a second. */
const SPEED = 5
const LATE = 25

interface Scrolled {
  /** Frames that came late. */
  late: number
  /** What the page's scripts, styles and layout took. */
  work: number
  /** What the scripts hold afterwards. */
  memory: number
}

/** Runs in the page: scrolls its innermost list this far and counts the frames that come late. */
async function scrollList(way: { distance: number; speed: number; limit: number }) {
  const scrollers = [...document.querySelectorAll('*')].filter(
    (each) => getComputedStyle(each).overflowY === 'auto',
  )
  const list = scrollers.at(-1)
  if (!list) throw new Error('Nothing here scrolls')
  const frame = () => new Promise<number>(requestAnimationFrame)
  let late = 0
  // A list grows while it is scrolled, and stands still at the last row that exists yet.
  for (let last = await frame(); way.distance - list.scrollTop >= 1; ) {
    const now = await frame()
    if (now - last > way.limit) late += 1
    list.scrollTop += Math.min((now - last) * way.speed, way.distance - list.scrollTop)
    last = now
  }
  return late
}

async function scroll(page: Page, url: string): Promise<Scrolled> {
  await page.goto(url)
  await page.getByText('Person 0', { exact: true }).waitFor()
  const session = await page.context().newCDPSession(page)
  await session.send('Performance.enable')
  const metric = async (name: string) => {
    const { metrics } = await session.send('Performance.getMetrics')
    return metrics.find((each) => each.name === name)?.value ?? Number.NaN
  }
  const before = await metric('TaskDuration')
  const way = { distance: ROWS * ROW_HEIGHT, speed: SPEED, limit: LATE }
  const late = await page.evaluate(scrollList, way)
  await page.getByText(`Person ${ROWS}`, { exact: true }).waitFor()
  const work = ((await metric('TaskDuration')) - before) * 1000
  await session.send('HeapProfiler.collectGarbage')
  return { late, work, memory: (await metric('JSHeapUsedSize')) / 1000 }
}

/** A thousand rows of a list of five thousand, scrolled by. */
export const scrolling: Measure = async () => {
  const app = await startServices(await buildWeb(GALLERY))
  const floor = await startServices(await buildWeb('tools/bench/FloorList.tsx'))
  const browser = await chromium.launch({ executablePath: chromiumPath() })
  const phone = { viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true }
  const list = new URLSearchParams({
    page: 'lists',
    only: 'PrimaryFlatList, 5,000 rows',
    palette: 'light',
  })
  try {
    const rows = await scroll(await browser.newPage(phone), `${app.url}/?${list}`)
    const least = await scroll(await browser.newPage(phone), floor.url)
    return [
      {
        name: `Frames over ${LATE} ms, ${ROWS} rows scrolled`,
        unit: 'frames',
        app: rows.late,
        goal: 10,
      },
      { name: 'Work for it', unit: 'ms', app: rows.work, floor: least.work },
      { name: 'Memory after it', unit: 'kB', app: rows.memory, floor: least.memory },
    ]
  } finally {
    await browser.close()
    await app.stop()
    await floor.stop()
  }
}
