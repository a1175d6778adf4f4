/*
 * Loads a page that measures its own store costs, once per run, and reports the median of each
 * cost. The runs share one server and one browser and follow each other, so they don't compete for
 * the processor.
 */
import { chromium } from '@playwright/test'
import { startServices } from '../../e2e/services.ts'
import { buildWeb } from '../buildWeb.ts'
import { chromiumPath } from '../chromium.ts'
import { type Measure, median } from './measure.ts'
import type { StoreCosts } from './StoreApp.tsx'

const RUNS = 5

/** What the state costs on a phone with 2,000 referrals, 300 scores and 200 parked requests. */
export const store: Measure = async () => {
  const services = await startServices(await buildWeb('tools/bench/StoreApp.tsx'))
  const browser = await chromium.launch({ executablePath: chromiumPath() })
  const costs: StoreCosts[] = []
  try {
    for (let run = 0; run < RUNS; run++) {
      // A page made by the browser itself gets its own context, so no run finds what an earlier
      // one stored.
      const page = await browser.newPage()
      await page.goto(services.url)
      // Waits until the page has set a truthy value, which is then copied out before the page
      // closes.
      const found = await page.waitForFunction(() => Reflect.get(globalThis, 'storeCosts'))
      costs.push((await found.jsonValue()) as StoreCosts)
      await page.close()
    }
  } finally {
    await browser.close()
    await services.stop()
  }
  const middle = (name: keyof StoreCosts) => median(costs.map((cost) => cost[name]))
  return [
    { name: 'One action through the whole store', unit: 'ms', app: middle('action'), goal: 0.1 },
    { name: 'Restoring a full store', unit: 'ms', app: middle('restore'), goal: 150 },
    { name: 'Longest hold while it is written', unit: 'ms', app: middle('held'), goal: 16 },
  ]
}
