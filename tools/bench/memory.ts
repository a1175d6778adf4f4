/*
 * Opens every route of the app in one page, notes what the page holds, repeats the tour and
 * compares. Since the first tour is the floor, what a screen loads once and keeps is in both
 * figures, and growth beyond it comes from repeated visits. Both readings follow a forced garbage
 * collection, and the page must not be reloaded between them, as that would empty it.
 */
import { type CDPSession, chromium, type Page } from '@playwright/test'
import { enter, WITH_STORE } from '../../e2e/core/store.ts'
import { startServices } from '../../e2e/services.ts'
import { NAV_ROUTES } from '../../src/core/navigation/routes.ts'
import { buildWeb } from '../buildWeb.ts'
import { chromiumPath } from '../chromium.ts'
import type { Measure } from './measure.ts'

/**
 * Counts the first tour too, so nine more follow it.
 */
const ROUNDS = 10

/**
 * This and the samples below are handed to the page as arguments of `evaluate`, so they must stay
 * plain data; a function could not cross over.
 */
const chat = { chatId: 'room-3', chatType: 'CHATROOM' }
const exercise = { id: 1, slug: 'plank', name: 'Plank', videoLinks: [{ url: '/videos/v1' }] }
/**
 * Shared by several screens: the exercise stands inside its subcategory, beside the week that is
 * selected.
 */
const position = {
  subcategory: { id: 1, slug: 'front', name: 'Front', workoutCardExercises: [exercise] },
  selectedWeek: 1,
}
const routine = { id: 100, title: 'Day 1' }
/**
 * The routine is given twice, as part of its program and by itself, because the screens for a day
 * take both.
 */
const day = { program: { id: 1, title: 'Ready', routines: [routine] }, routine }
const selectedCategory = { categorySlug: 'militaryTime', displayName: 'MILITARY TIME' }
const resource = { id: 'DRILLS', name: 'Drills', subCategories: [] }
const event = {
  sort: 'qr_talluxEvent_1',
  qrType: 'talluxEvent',
  name: 'Air show',
  start: '2027-05-01T14:00:00.000Z',
  end: '2027-05-01T18:00:00.000Z',
}
/**
 * Wraps the event the way the drop-off forms receive it, one level deeper than the screens that
 * take it as `data`.
 */
const verified = { data: { status: {}, qrCode: event } }
const unit = { sort: 'qr_unit_1', name: 'Harbor Band', component: 'HV', description: 'Music' }
const training = { id: 'TRPV', title: 'TRPV Training' }

/** What the screens show that take parameters. */
const PARAMS: Readonly<Record<string, object>> = {
  BmtPhotosFolder: { flight: 'Flight 412', activity: 'Field Week' },
  BmtWorkoutPage: { title: 'Daily Training', difficulty: 'Intermediate' },
  BmtWorkoutRoutineSelectionPage: { slug: 'core', name: 'Core Strength' },
  CareerPage: { slug: 'medic' },
  careersByCategoryPage: { category: 'cyber' },
  CareerCategoriesPage: { component: 'HV', slogan: 'Look further. Reach higher.' },
  ChatMembersPage: chat,
  EditRecruiterQrCodePage: { data: event },
  EditUnitQrCodePage: { data: unit },
  ExerciseListPage: position,
  ExercisePage: position,
  FAQsPage: { id: 1 },
  FAQSResultsPage: { id: 1 },
  FAQSAnswerPage: { faqData: { question: 'Who?', answer: 'You.' }, categoryFAQs: [] },
  FitnessExercisePage: { ...day, exerciseCompleted: 0 },
  FitnessProgramPage: { programId: 1, title: 'Ready' },
  FitnessRoutineCompletePage: day,
  FitnessRoutinePage: day,
  FlashCardsPage: { selectedCategory },
  IftRecruiterPage: { userId: 'user-dep' },
  LinkOrdersPage: { scannedWeekGroupId: 'week-group-3-16' },
  LinksPage: { slug: 'pay' },
  ManageGroupTray: chat,
  ProgramTrainingPage: training,
  ProgramTrainingCompletePage: training,
  ProgramTrainingVideoPage: {
    programId: 'TRPV',
    programTitle: 'TRPV Training',
    item: { id: '1', type: 'Video', duration: '2 minutes', youtubeVideoId: 'video' },
  },
  QrDropOffFormPage: verified,
  QrDropOffLocationFormPage: verified,
  QuizPage: { selectedCategory },
  RecruiterPage: { recruiter: { id: 1, firstName: 'Ann', lastName: 'Lee' } },
  RecruitingQrCodeDetailPage: { data: event },
  resourceListPage: { resource },
  resourceSubCategoryListPage: { resource },
  SendMessagePage: chat,
  ShareWeekGroupPage: { weekGroupName: '3-16', selectedWeekGroup: 'g' },
  TrainingScheduleTimerPage: { exercise, ...position, currentExerciseNum: 1 },
  UnitQrCodeDetailPage: { data: unit },
  WorkoutPage: { selectedWeek: 1, currentExerciseNum: 0 },
}

/**
 * The part of the page's global object that the tour uses. The cast to it is not checked, so it
 * has to match what the app puts there.
 */
interface Exposed {
  NavigationService: {
    navigate(name: string, params?: object): void
    goBack(): void
  }
}

/** Opens each screen, lets it load, and goes back. */
const visitAll = (page: Page) =>
  page.evaluate(
    async ([routes, params]) => {
      // This function runs in the browser and sees nothing of this module, which is why the routes
      // and parameters come in as arguments.
      const { NavigationService: navigation } = globalThis as unknown as Exposed
      const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time))
      for (const route of routes) {
        // A route without an entry in PARAMS is opened with undefined, so a new screen that needs
        // parameters needs an entry there too.
        navigation.navigate(route, params[route])
        // A fixed time, not a sign that the screen is ready. With the pause after going back, each
        // route takes at least 200 ms, so a hundred routes would take 20 seconds a tour.
        await wait(150)
        // Some screens ask for a permission.
        document.querySelector<HTMLElement>('.phone-dialog button')?.click()
        // Leaves the screen before the next one opens; otherwise they would pile up, and open
        // screens would count as growth.
        navigation.goBack()
        await wait(50)
      }
    },
    [Object.values(NAV_ROUTES), PARAMS] as const,
  )

/** What the page holds after a garbage collection. */
async function held(session: CDPSession) {
  // Without this, objects that are no longer used but not yet cleared away would count, and the
  // figure would depend on when the browser last collected.
  await session.send('HeapProfiler.collectGarbage')
  const { metrics } = await session.send('Performance.getMetrics')
  const metric = (name: string) => metrics.find((each) => each.name === name)?.value ?? Number.NaN
  // The heap comes in bytes and is given in thousands of them; the nodes are a plain count. A
  // metric that is not found gives NaN.
  return { memory: metric('JSHeapUsedSize') / 1000, elements: metric('Nodes') }
}

/** An hour of use: every screen opened ten times, beside the first time. */
export const memory: Measure = async () => {
  const services = await startServices(await buildWeb(WITH_STORE))
  // Code that the browser compiles bit by bit would look like a leak. Phones compile none.
  const args = ['--js-flags=--no-opt --no-maglev --no-sparkplug --no-flush-bytecode']
  const browser = await chromium.launch({ executablePath: chromiumPath(), args })
  try {
    const page = await browser.newPage({
      viewport: { width: 390, height: 844 },
      baseURL: services.url,
    })
    await page.goto('/')
    await enter(page, 'recruiter')
    const session = await page.context().newCDPSession(page)
    // The metrics can be read only once this domain is enabled for the session.
    await session.send('Performance.enable')
    await visitAll(page)
    // Taken after a whole tour rather than at the start, so that loading each screen for the first
    // time does not look like a leak.
    const first = await held(session)
    // Starts at 1 because the tour above was the first, which makes ten in all.
    for (let round = 1; round < ROUNDS; round++) await visitAll(page)
    // If the first reading is 40,000 kB and this one 46,000 kB, the ratio is 1.15 and misses the
    // goal of 1.1; 43,000 kB would give 1.08 and meet it.
    const last = await held(session)
    const name = `with every screen opened ${ROUNDS} times, beside once`
    return [
      {
        name: `Memory ${name}`,
        unit: 'kB',
        app: last.memory,
        floor: first.memory,
        goal: 1.1,
      },
      {
        name: `Elements ${name}`,
        unit: '',
        app: last.elements,
        floor: first.elements,
        goal: 1.1,
      },
    ]
  } finally {
    await browser.close()
    await services.stop()
  }
}
