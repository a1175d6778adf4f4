/*
 * Runs the career tasks against prepared answers and checks the resulting state, the requests sent
 * and what is kept on the device. Each test starts a feature of its own with the slices it needs,
 * then sends requests and reads the store through the selectors. The device's storage is the
 * exception: one memory store lasts for the whole file, so the tests about likes first write the
 * value that they start from.
 */
import type { Career } from '#/careers/records'
import { careersActions } from '#/careers/requests'
import { createOpenJobsSelector, selectCareers, selectLikedCareers } from '#/careers/selectors'
import { CareersState, careers } from '#/careers/slice'
import { careerSagas } from '#/careers/tasks'
import { authActions } from '#/core/auth/actions'
import { config } from '#/core/config/config'
import { request } from '#/core/requests/request'
import { successType } from '#/core/requests/requestType'
import { AchievementState, achievement } from '#/leaderboard/achievements/slice'
import { UserState, user } from '#/profile/slice'
import { ConnectState, connect } from '#/recruiters/connections/slice'
import { type Answers, refusal, startFeature, wholeBody } from '#/testing/startFeature'
import { token } from '#/testing/token'

/**
 * Jest lifts the mocks below above this line and lets their factories refer to outside variables
 * only if the name begins with "mock". The getters put off reading it until a store is used, when
 * it has its value.
 */
const mockDevice = { store: jest.requireActual('#/testing/memoryStore').memoryStore().store }
jest.mock('#/platform/secureStore', () => ({
  get secureStore() {
    return mockDevice.store
  },
}))
// Returns the same memory store as the secure one, so a test finds a value there whichever of the
// two the code wrote to.
jest.mock('#/platform/keyValueStore', () => ({
  get keyValueStore() {
    return mockDevice.store
  },
}))

const { SEARCH_CAREERS_BY_CATEGORY, TOGGLE_CAREER_LIKE, GET_CAREER_QUALIFICATIONS } = careersActions

const aviation = { id: 1, slug: 'aviation', title: 'Aviation' }
/**
 * The title equals the slug and the category is aviation unless "more", which is spread last, says
 * otherwise.
 */
const careerOf = (slug: string, more: Partial<Career> = {}): Career => ({
  slug,
  title: slug,
  careerCategory: aviation,
  ...more,
})

/**
 * The default state already holds the category, so no test has to load the categories first. A
 * test that passes its own state replaces this one completely.
 */
function start(answers: Answers = {}, state = CareersState({ categories: [aviation] })) {
  return startFeature({
    slices: { careers, user, connect, achievement },
    state: {
      careers: state,
      user: UserState(),
      connect: ConnectState(),
      achievement: AchievementState(),
    },
    tasks: [careerSagas],
    answers,
  })
}

/**
 * The encoded form of filters[careerCategory][id][$eq]=1, where 1 is the id of aviation. The
 * answers are found by the request's text, so the encoding and the order of the parameters count.
 */
const CATEGORY = 'GET /vdr-careers-v2?filters%5BcareerCategory%5D%5Bid%5D%5B%24eq%5D=1'
/**
 * Page and page count are the same in each answer; only the total and the careers differ.
 */
const pageOf = (total: number, ...data: Career[]) =>
  wholeBody({ data, meta: { pagination: { page: 1, pageCount: 2, total } } })

test('each request for more careers of a category loads the next page until there are none', async () => {
  const { store, request, sent } = start({
    [`${CATEGORY}&populate=*`]: pageOf(3, careerOf('a'), careerOf('b')),
    [`${CATEGORY}&pagination%5Bpage%5D=2&populate=*`]: pageOf(3, careerOf('c')),
  })
  const slugs = () => selectCareers(store.getState()).map(({ slug }) => slug)
  await request(SEARCH_CAREERS_BY_CATEGORY, { category: aviation, init: true })
  expect(slugs()).toEqual(['a', 'b'])
  await request(SEARCH_CAREERS_BY_CATEGORY, { category: aviation })
  expect(slugs()).toEqual(['a', 'b', 'c'])
  // All 3 careers of the total are loaded by now, so this request sends nothing and the number
  // sent stays at 2.
  await request(SEARCH_CAREERS_BY_CATEGORY, { category: aviation })
  expect(sent()).toHaveLength(2)

  // Starting over replaces the list: "c" from the second page is gone, and the two careers of the
  // first are not doubled.
  await request(SEARCH_CAREERS_BY_CATEGORY, { category: aviation, init: true })
  expect(slugs()).toEqual(['a', 'b'])
})

test('a career that is opened by its slug is loaded, also from late in its category', async () => {
  const { store, request, sent } = start({
    'GET /vdr-careers-v2?populate=*&filters[slug][$eq]=z': [careerOf('z')],
    'GET /vdr-careers-v2?populate=*&filters[slug][$eq]=gone': [],
    [`${CATEGORY}&populate=*`]: pageOf(30, careerOf('a')),
  })
  await request(SEARCH_CAREERS_BY_CATEGORY, { career: { slug: 'z' } })
  // The category's first page holds only "a" out of 30, so "z" can't have come from there. It is
  // added behind the page's careers.
  expect(selectCareers(store.getState()).map(({ slug }) => slug)).toEqual(['a', 'z'])
  // The category's careers are loaded by now: only the career itself is requested.
  await request(SEARCH_CAREERS_BY_CATEGORY, { career: { slug: 'z' } })
  // Two requests the first time, for the career and for its category, and one the second time.
  expect(sent()).toHaveLength(3)
  // There is no such career: nothing has failed.
  await request(SEARCH_CAREERS_BY_CATEGORY, { career: { slug: 'gone' } })
})

test('likes are kept on the device, and those of former sessions stay', async () => {
  await mockDevice.store.set('LIKED_CAREERS_SLUGS', '["medic"]')
  // Reads the device and not the state, since the test is about what outlasts a session.
  const kept = async () => JSON.parse(await mockDevice.store.get('LIKED_CAREERS_SLUGS'))

  // A like that comes before the stored ones were read must not replace them.
  const first = start()
  // Nothing has read the stored likes in this session yet. Writing only the state's likes here
  // would leave ["pilot"] and lose "medic".
  await first.request(TOGGLE_CAREER_LIKE, { slug: 'pilot' })
  expect(await kept()).toEqual(['medic', 'pilot'])

  const second = start()
  second.store.dispatch(request(authActions.INIT_AUTH))
  // The dispatch returns before the stored likes are read. Waiting for setImmediate lets the
  // pending promise callbacks finish first.
  await new Promise(setImmediate)
  expect(selectLikedCareers(second.store.getState())).toEqual(['medic', 'pilot'])
  // "medic" is liked already, so the toggle takes it out.
  await second.request(TOGGLE_CAREER_LIKE, { slug: 'medic' })
  expect(await kept()).toEqual(['pilot'])
})

test("a guest's like is stored once they have signed in, and offers to do so", async () => {
  await mockDevice.store.set('LIKED_CAREERS_SLUGS', '["medic"]')
  // Null access makes this a session without a signed-in user, unlike the sessions made by
  // start().
  const guest = startFeature({
    slices: { careers },
    tasks: [careerSagas],
    answers: {},
    access: null,
  })
  await guest.request(TOGGLE_CAREER_LIKE, { slug: 'pilot' })
  expect(guest.opened()).toEqual([['EncourageLoginModal', undefined]])
  // The guest's like must not reach the device yet; so far it exists in the session only.
  expect(await mockDevice.store.get('LIKED_CAREERS_SLUGS')).toBe('["medic"]')

  const signedIn = { token: token(600), refreshToken: token(600) }
  // The success action takes the place of a real sign-in, so no answer for it is needed. The
  // initialisation that follows is what the stored likes are checked after.
  guest.store.dispatch({ type: successType(authActions.LOGIN_LOCAL), payload: signedIn })
  guest.store.dispatch(request(authActions.INIT_AUTH))
  await new Promise(setImmediate)
  expect(await mockDevice.store.get('LIKED_CAREERS_SLUGS')).toBe('["medic","pilot"]')
})

/**
 * The filter matches codes that contain the given one, so a search for "1A" also brings "11A".
 */
const VDSC = (code: string) =>
  `GET /vdsc-qualifications?populate=*&filters[vdsc][$contains]=${code}`

test("a career's rules come from its type and from the entry with exactly its code", async () => {
  // The entry for "11A" comes first on purpose: taking the first match would give a general score
  // of 90 instead of 50.
  const { store, request, sent } = start(
    {
      [VDSC('1A')]: [
        { vdsc: '11A', general: 90 },
        { vdsc: '1A', general: 50 },
      ],
      'GET /vdr-height-and-weights': [{ height: 70, maxWeight: 190 }],
    },
    CareersState({
      careers: [
        careerOf('pilot', { vdscCode: '1A', mustache: 'officer' }),
        careerOf('chaplain', { mustache: 'Specialty' }),
      ],
    }),
  )
  // Requests the rules, then reads them back from the stored career. Each is reduced to its
  // attribute name or, where it has none, to its category and value, as in ['generalScore', 50].
  const rulesOf = async (slug: string) => {
    await request(GET_CAREER_QUALIFICATIONS, { career: { slug } })
    const career = selectCareers(store.getState()).find((each) => each.slug === slug)
    return career?.careerQualifications?.evaluatedQualifications.map(
      ({ attributeName, category, value }) => attributeName ?? [category, value],
    )
  }
  const own = ['dateOfBirth', 'height', 'weight', 'degree']
  expect(await rulesOf('pilot')).toEqual([...own, ['generalScore', 50]])
  // One request for the code's entries and one for the height and weight table.
  expect(sent()).toHaveLength(2)
  // Without a code, every entry would match.
  expect(await rulesOf('chaplain')).toEqual(own.slice(1))
  expect(sent()).toHaveLength(2)
})

test('open jobs list the guard first, and lack it where it has no such job', async () => {
  const search = `GET ${config.urls.grwServiceUrl}/careers/find-your-career/_jcr_content/career-search.results.json?searchTerm=1A`
  const career = careerOf('pilot', { vdscCode: '1A', links: { slug: 'pilot' } })
  // Kept in a variable because the test replaces the answer between requests to the same address.
  const answers: Answers = { [search]: wholeBody({ item1: [{ url: '/jobs/1' }] }) }
  const { store, request } = start(answers)
  // Makes a new selector on each call, so no result is carried over from an earlier check.
  const jobs = () =>
    createOpenJobsSelector(() => career)(store.getState())?.map(({ fullUrl }) => fullUrl)
  const { grwServiceUrl, valdrenCareerPageBase, vdrcHomePage } = config.urls
  const others = [`${valdrenCareerPageBase}pilot`, vdrcHomePage]

  // Undefined means that no search has been made, which differs from the list without a guard job
  // that an empty search gives below.
  expect(jobs()).toBeUndefined()
  await request(careersActions.SEARCH_OPEN_JOBS, { career })
  expect(jobs()).toEqual([`${grwServiceUrl}/jobs/1`, ...others])
  answers[search] = wholeBody({ item1: [] })
  await request(careersActions.SEARCH_OPEN_JOBS, { career })
  expect(jobs()).toEqual(others)
  answers[search] = refusal(500)
  // A refused search must reach the caller as a rejection and not pass for an empty result.
  await expect(request(careersActions.SEARCH_OPEN_JOBS, { career })).rejects.toThrow()
})
