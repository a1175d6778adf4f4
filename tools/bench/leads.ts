/*
 * Fills the referral log with made-up leads and times how soon the list shows a search or a
 * filter. The leads go straight into the page's store as if a request had succeeded, so neither
 * server nor network is part of the figures. Each action is timed by the change it makes to the
 * first row, so each must lead to a different one.
 */
import { chromium, type Page } from '@playwright/test'
import { dispatch, enter, WITH_STORE } from '../../e2e/core/store.ts'
import { startServices } from '../../e2e/services.ts'
import { buildWeb } from '../buildWeb.ts'
import { chromiumPath } from '../chromium.ts'
import { type Measure, median } from './measure.ts'

const LEADS = 5000
const RUNS = 9

/**
 * All values derive from the index, so each run gets the same leads. Lead 122 is First25 Last122,
 * aged 38, 62 high and 232 in weight, and assigned to the recruiter because 122 is even.
 */
const leads = Array.from({ length: LEADS }, (_, index) => ({
  id: `lead-${index}`,
  type: 'LEAD',
  userId: 'user-recruiter',
  firstName: `First${index % 97}`,
  lastName: `Last${index}`,
  email: `lead${index}@demo.test`,
  phoneNumber: '2105550134',
  fastTrack: true,
  recruitAssignedToMe: index % 2 === 0,
  age: 16 + (index % 50),
  height: 60 + (index % 15),
  weight: 110 + (index % 130),
  leadType: 'Enlisted Accession',
  createdAt: new Date(Date.UTC(2026, 0, 1) + index * 60_000).toISOString(),
  updatedAt: new Date(Date.UTC(2026, 0, 1) + index * 60_000).toISOString(),
}))

/**
 * Heights run from 58 to 77 and so cover the leads, which go from 60 to 74. For a height of 62 the
 * limit is 154.
 */
const standards = Array.from({ length: 20 }, (_, index) => ({
  height: 58 + index,
  maxWeight: 130 + 6 * index,
}))

/** Milliseconds from an action until the list shows its result. */
const timeToShow = (page: Page, action: object) =>
  page.evaluate(async (given) => {
    const { store } = globalThis as unknown as { store: { dispatch(action: object): void } }
    // The row is found through its button. With no row the text is undefined, which also counts as
    // a state to change from or to.
    const first = () => document.querySelector('[aria-label="View actions"]')?.parentElement
    const before = first()?.textContent
    const started = performance.now()
    store.dispatch(given)
    while (first()?.textContent === before) await new Promise(requestAnimationFrame)
    return performance.now() - started
  }, action)

/** The log of a recruiter with 5,000 leads, searched and filtered. */
export const referralLog: Measure = async () => {
  const services = await startServices(await buildWeb(WITH_STORE))
  const browser = await chromium.launch({ executablePath: chromiumPath() })
  try {
    const page = await browser.newPage({
      viewport: { width: 390, height: 844 },
      baseURL: services.url,
    })
    await page.goto('/')
    await enter(page, 'recruiter')
    const meta = { globalLoad: false }
    await dispatch(page, { type: 'NAVIGATE', params: { route: 'ReferralLogPage' }, meta })
    await page.getByLabel('View actions').first().waitFor()
    // An answer that came later could replace the leads put in below.
    await page.waitForLoadState('networkidle')
    const payload = { referrals: leads, weightStandards: standards }
    await dispatch(page, { type: 'GET_REFERRALS_SUCCESS', payload })
    await page.getByText('Last0', { exact: false }).first().waitFor()

    const search = (searchText: string | null) =>
      timeToShow(page, { type: 'REFERRAL_LOG_SEARCH', searchText })
    const filter = (from: number) => {
      const destination = { talluxTf: true, lrc: false }
      const filters = { ...destination, age: [from, 60], assignedToMe: true, weightStandards: true }
      return timeToShow(page, { type: 'SET_REFERRAL_LOG_FILTERS_SUCCESS', payload: { filters } })
    }
    const times = { search: [] as number[], filter: [] as number[] }
    for (let run = 0; run < RUNS; run++) {
      // The texts go from "last12" to "last92". Clearing the search after each, outside the
      // figures, lets the next start from the full list.
      times.search.push(await search(`last${run + 1}2`))
      await search(null)
    }
    // The lowest age rises from 20 to 36, two a run. The same filter twice would leave the first
    // row as it was, and the wait would not end.
    for (let run = 0; run < RUNS; run++) times.filter.push(await filter(20 + 2 * run))
    return [
      { name: `Search ${LEADS} leads`, unit: 'ms', app: median(times.search), goal: 34 },
      { name: `Filter ${LEADS} leads`, unit: 'ms', app: median(times.filter), goal: 34 },
    ]
  } finally {
    await browser.close()
    await services.stop()
  }
}
