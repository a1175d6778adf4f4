/*
 * Tests the home page with its questionnaire, its search and its tabs, with and without a network.
 * The tests enter the app, search or switch tabs, and read the outcome from the page, from `where`
 * or from the app's store on `globalThis`. Answers of the services can be replaced, delayed or
 * made to fail, which forces orders of loading that would otherwise depend on luck.
 */
import type { Page } from '@playwright/test'
import { navigate, where } from './core/places.ts'
import { dispatch, enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import { press } from './phone.ts'

test.use({ alone: WITH_STORE })

const tab = (page: Page, name: string) =>
  page.getByRole('tab', { name: `Home Menu ${name} Option` }).click()

/**
 * `fill` replaces the keyword of an earlier search, so searches can follow each other without
 * clearing the field.
 */
async function search(page: Page, keyword: string) {
  await page.getByLabel('Search Vantor App').fill(keyword)
  await page.getByLabel('Search Vantor App').press('Enter')
}

/**
 * Asks the app and not the phone: the store may learn of a change a while after `phone.set`, so
 * the tests poll this before they go on.
 */
const isOnline = (page: Page) =>
  page.evaluate(() => {
    const { store } = globalThis as unknown as {
      store: { getState(): { common: { online: boolean } } }
    }
    return store.getState().common.online
  })

/** Whether the questionnaire's answers are on the device, which a reload would cut short. */
const hasStoredAnswers = (page: Page) =>
  page.evaluate(() => {
    const { store } = globalThis as unknown as {
      store: {
        getState(): {
          appQuestions: { questionnaireCompleted: boolean; questionnaireState: object | null }
        }
      }
    }
    const { questionnaireCompleted, questionnaireState } = store.getState().appQuestions
    // Either will do: a finished questionnaire, or the state of one that was left halfway.
    return questionnaireCompleted || questionnaireState !== null
  })

/** The card or row of a search result on show. */
const hit = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first()

test('a questionnaire that was left in the middle is resumed and finished', async ({
  page,
  services,
}) => {
  await services.control('DELETE', 'answers')
  // A reload drops what the page holds in memory, so only what was stored survives it.
  const restart = async () => {
    await page.reload()
    await enter(page)
  }
  await enter(page)
  await page.getByRole('radio', { name: 'Somebody I know is in training' }).press('Space')
  await press(page, 'Continue')
  await expect(page.getByText('Do you know their flight number?')).toBeVisible()
  await press(page, 'Close')
  await expect.poll(() => hasStoredAnswers(page)).toBe(true)

  // The card must not show first and be pushed aside by recommendations that load slowly.
  await services.answer({
    method: 'GET',
    path: '/content/**/recommendations',
    body: { data: [{ name: 'Loaded late', route: 'MenuPage' }] },
    delay: 1500,
  })
  await restart()
  const recommendation = page.getByText('Loaded late')
  const card = page.getByText('New to Vantor?')
  await card.waitFor()
  // `count` doesn't retry. The recommendations take 1.5 seconds, so a 1 here means that the card
  // has waited for them.
  expect(await recommendation.count()).toBe(1)
  // Must open at the question about the flight number, where it was left, and not at the first
  // one: `No` answers that question.
  await card.click()
  await page.getByRole('radio', { name: 'No', exact: true }).click()
  await press(page, 'Continue')
  await expect(page.getByText("Once you know your Corwen's flight number")).toBeVisible()
  await press(page, 'Follow the BMT Experience, See Photos of Basic Military Training')
  await expect.poll(() => where(page)).toBe('menuTab: MenuPage > BmtSearch')

  await restart()
  // Waits for the late recommendations first; before they are there, a missing card would prove
  // nothing.
  await expect(recommendation).toBeVisible()
  await expect(card).toHaveCount(0)
})

test('the questionnaire gives way to the login that it opens', async ({ page }) => {
  await enter(page)
  const question = { id: 1, key: 'hobby', title: 'What do you like?', type: 'radio-select' }
  const payload = { initialQuestions: [question], followUpQuestions: [] }
  // Puts one question straight into the store, so the modal has something to show whatever the
  // service offers.
  await dispatch(page, { type: 'GET_APP_QUESTIONS_SUCCESS', payload })
  await navigate(page, 'QuestionnaireModal')
  await press(page, 'Continue')
  await page.getByRole('button', { name: /^Create an Account/ }).click()
  // The path has to begin with both stacks: the modal between them would mean that the login had
  // opened on top of it.
  await expect.poll(() => where(page)).toMatch(/^AppStack > AuthStack/)
})

test('results of every kind open where they belong, and the way back leads to them', async ({
  page,
  phone,
}) => {
  // Triples the time limit, for ten searches and the pages they open.
  test.slow()
  await enter(page, 'general')
  // Keyword, text of the hit, and a part of the place where it opens. The rounds share one page,
  // so each has to leave it ready for the next.
  for (const [keyword, text, place] of [
    ['traffic control', 'Air Traffic Control', 'CareerPage'],
    ['open day river', /^Open Day at/, 'EventPage'],
    ['how old', 'How old do I have to be?', 'FAQSAnswerPage'],
    ['alfa', /^Alfa to Zulu/, 'GamePage'],
    ['week by week', 'Basic Training, Week by Week', 'ChannelPage'],
    ['412', 'Flight 412', 'BmtLanding'],
    ['originals', 'Papers', 'PackingListPage'],
  ] as const) {
    await search(page, keyword)
    await expect(page.getByText(`found for "${keyword}"`)).toBeVisible()
    await hit(page, text).click()
    // `message` names the keyword when the poll fails, since the rounds look alike otherwise.
    await expect.poll(() => where(page), { message: keyword }).toContain(place)
    // Games take the whole screen.
    await expect(page.getByRole('tablist')).toHaveCount(place === 'GamePage' ? 0 : 1)
    // Going home must show the results again without a new search.
    await navigate(page, 'HomePage')
    await expect(hit(page, text)).toBeVisible()
  }
  // These hits are checked by the phone's `open` log instead of by a place in the app: three hits,
  // three entries.
  for (const [keyword, text] of [
    ['pay allowances', 'Pay and allowances'],
    ['crosswind', 'Landing in a crosswind'],
    ['bird strike', 'Crew lands safely after bird strike'],
  ] as const) {
    await search(page, keyword)
    await hit(page, text).click()
  }
  await expect.poll(() => phone.log('open')).toHaveLength(3)

  // One press closes the keyboard and opens the tab.
  const field = page.getByLabel('Search Vantor App')
  await field.focus()
  await phone.set({ keyboard: 300 })
  await tab(page, 'News')
  await expect(field).not.toBeFocused()

  // The network comes and goes while another tab shows its own results.
  const article = hit(page, 'Crew lands safely after bird strike')
  await expect(article).toBeVisible()
  await phone.set({ network: 'none' })
  // The loss is awaited before the return: switched back too soon, the app might not notice any
  // change.
  await expect.poll(() => isOnline(page)).toBe(false)
  await phone.set({ network: 'wifi' })
  await expect.poll(() => isOnline(page)).toBe(true)
  // A reload set off by the network's return could still replace the results, so it gets half a
  // second before the check.
  await page.waitForTimeout(500)
  await expect(article).toBeVisible()
})

test('a repeated search shows all of its results too', async ({ page }) => {
  await enter(page, 'general')
  await tab(page, 'FAQ')
  // Of 17 results, which come in two pages.
  const last = page.getByText('My recruiter does not answer')
  for (const _ of ['first', 'second']) {
    await search(page, 'a')
    // The second search has to start over, or the last result of the first would still be in view.
    await expect(last).not.toBeInViewport()
    // How many turns of the wheel it takes depends on when the second page arrives, so the step
    // repeats, 400 pixels at a time. The short timeout inside keeps one round from using up the
    // ten seconds.
    await expect(async () => {
      await page.mouse.move(200, 600)
      await page.mouse.wheel(0, 400)
      await expect(last).toBeInViewport({ timeout: 200 })
    }).toPass({ timeout: 10_000 })
  }
})

test('no events are missing after the network came back behind another tab', async ({
  page,
  phone,
}) => {
  await enter(page, 'general')
  await tab(page, 'Events')
  const first = page.getByRole('button', { name: / Event, Delayed Entry Family Evening/ })
  await expect(first).toBeVisible()
  // The events have been loaded and are now out of sight when the network goes.
  await tab(page, 'All')
  await phone.set({ network: 'none' })
  await expect.poll(() => isOnline(page)).toBe(false)
  await phone.set({ network: 'wifi' })
  await expect.poll(() => isOnline(page)).toBe(true)
  // Lets the tab behind react to the return before it is opened.
  await page.waitForTimeout(500)
  await tab(page, 'Events')
  await expect(first).toBeVisible()
})

test('what a start and a search without a network missed comes when it is back', async ({
  page,
  phone,
  services,
}) => {
  // The questionnaire has its questions.
  await services.control('DELETE', 'answers')
  // Comes before `enter`, so that the start itself finds no network.
  await phone.set({ network: 'none' })
  await expect.poll(() => isOnline(page)).toBe(false)
  await enter(page)
  await expect(page.getByText('The content could not be loaded')).toBeVisible()
  // Nobody has started what fails here by hand. Toasts take a moment, and are gone after three seconds.
  await page.waitForTimeout(1000)
  // `count` looks once. A check that retries would wait until the toasts had gone, and pass in
  // spite of them.
  expect(await page.getByText(/^Error/).count()).toBe(0)
  await tab(page, 'Videos')
  await search(page, 'landing')
  await expect(page.getByText('The results could not be loaded')).toBeVisible()
  // What is typed but not submitted is not searched for.
  await page.getByLabel('Search Vantor App').fill('landings of the year')

  // The return alone must set off both: the questions appear, and the search for `landing` is made
  // up for.
  await phone.set({ network: 'wifi' })
  await expect(page.getByText('What brings you here?')).toBeVisible()
  await press(page, 'Close')
  await expect(page.getByText('Landing in a crosswind')).toBeVisible()
  await tab(page, 'All')
  await expect(page.getByText('Eight new dates for the fitness test')).toBeVisible()
})

test('links and questions open before their tabs have loaded them', async ({ page }) => {
  await enter(page, 'general')
  await navigate(page, 'LinksPage', { slug: 'marrowford', name: 'Marrowford' })
  await expect(page.getByText('River Walk')).toBeVisible()
  await navigate(page, 'HomePage')
  // Takes the ids from the service, so that they fit the data it runs with.
  const content = await page.request.get('/content/api/faq-categories?filters[primary][$eq]=true')
  const [category] = (await content.json()).data
  const [child] = category.childCategories
  // Recommendations may give the ids as texts.
  await navigate(page, 'FAQsPage', { id: String(category.id) })
  await expect(page.getByText(child.name)).toBeVisible()
  await navigate(page, 'FAQSResultsPage', { id: String(child.id) })
  await expect(page.getByText(/^\d+ results?$/)).toBeVisible()
})

test('no tab repeats requests that fail, bring nothing or have no network', async ({
  page,
  phone,
  services,
}) => {
  test.slow()
  await enter(page, 'general')
  await search(page, 'flying')
  /** Each visit may try again, once for each kind of content; a loop sends dozens of requests. */
  const expectQuiet = async () => {
    // `tabs` is declared further down, which works because the first call comes after it.
    for (const name of tabs) {
      // Empties the record, so that each tab is judged by its own requests. The pause below gives
      // a loop time to show.
      await services.control('DELETE', 'requests')
      await tab(page, name)
      await page.waitForTimeout(800)
      const requests = await services.control<{ path: string }[]>('GET', 'requests')
      const paths = requests.map(({ path }) => path.split('?')[0] ?? '')
      // Queries were cut off, so `/a?page=1` and `/a?page=2` count as one path. Three of a kind
      // pass; with a fourth, the path is reported.
      const repeated = paths.filter((path) => paths.filter((other) => other === path).length > 3)
      expect(repeated, name).toEqual([])
    }
  }
  const tabs = ['All', 'Videos', 'FAQ', 'News', 'Games', 'Links', 'Careers', 'Events']
  // First failures with status 503, then successful answers with an empty list. Searches by POST
  // fail in both rounds.
  for (const body of [undefined, { data: [] }]) {
    const answer = { status: body ? 200 : 503, body }
    await services.answer({ method: 'GET', path: '/content/**', ...answer })
    await services.answer({ method: 'POST', path: '/search/**', status: 503 })
    await expectQuiet()
  }
  await phone.set({ network: 'none' })
  await expect.poll(() => isOnline(page)).toBe(false)
  await expectQuiet()
})
