/*
 * Describes what users save in the app as data, so that one test can put every kind of write
 * through the same steps. A test opens the page with `show`, writes with `save`, may look for the
 * unsent write with `isWaiting`, recognizes its requests by `sends`, and compares what `held`
 * reads from the services with `arrived`. The expected values build on records that the services
 * already hold, and a write that arrived twice would change most counts and lists. The recruiter's
 * writes are read back from `user-recruiter`, the member's from `user-dep`.
 */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Page } from '@playwright/test'
import { ROOT } from '../../tools/processes.ts'
import { expect } from '../fixture.ts'
import { press } from '../phone.ts'
import type { Services } from '../services.ts'
import { fill } from './editor.ts'
import { attach, chooseTest, endVideo, skipAll, workout } from './members.ts'
import { type callsOf, dispatch, open } from './store.ts'

interface Backend {
  /** Calls as the user who wrote. */
  call: Awaited<ReturnType<typeof callsOf>>
  control: Services['control']
  /** When the app was online again, by its own clock. */
  reconnected: number
}

/** Something that users save from a page of the app. */
export interface Write {
  what: string
  /** Opens the page, which also works without a network if it was open before. */
  show(page: Page): Promise<unknown>
  save(page: Page): Promise<unknown>
  /** Opens the page on which the write shows until it is sent. */
  isWaiting?(page: Page): Promise<unknown>
  /** The requests that write it: each matches an address, a blank and the body. */
  sends: RegExp[]
  /** A request that may arrive twice when its response is lost. */
  canDouble?: boolean
  held(backend: Backend): Promise<unknown>
  /** What is held once it has arrived once. */
  arrived: unknown
}

/**
 * Screens beneath the open one can hold the same text, so hidden matches are filtered out before
 * the first is taken.
 */
const visible = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible()

/**
 * This must be the room that `newestMessages` reads, or sent messages would not be found there.
 */
const openChat = (page: Page) =>
  open(page, 'SendMessagePage', { chatId: 'room-4', chatType: 'CHATROOM' })

/**
 * Waits for an earlier message, so the conversation has loaded before a test goes on, perhaps
 * without a network.
 */
async function showChat(page: Page) {
  await openChat(page)
  await visible(page, 'Eleven cards filled in.')
}

async function send(page: Page, text: string) {
  await page.getByRole('textbox', { name: 'Send Message' }).fill(text)
  await press(page, 'Send')
}

async function areUnsent(page: Page) {
  await openChat(page)
  // Two fits both writes that use this: the messages `One` and `Two`, and the photo, which is held
  // as a picture and a text.
  await expect(page.getByLabel('Not sent').filter({ visible: true })).toHaveCount(2)
}

/**
 * Lists the latest three messages, newest first. One without text is told by the type of its
 * attachment, as with `image/jpg`.
 */
const newestMessages = async ({ call }: Backend) => {
  const { messages } = await call('/chatrooms/chatrooms/room-4/messages?limit=3')
  return messages.map(
    ({ message, attachmentType }: Record<string, string>) => message || attachmentType,
  )
}

/** How many leads have this address, and how many texts went to this number. */
const lead = (route: string, email: string, phoneNumber: string) => ({
  show: (page: Page) => open(page, route),
  // The labels get ` Field` added, so `Zip Code` fills the field `Zip Code Field`. Pressing the
  // notice at the end also proves that the lead was queued.
  async save(page: Page) {
    const fields = { 'First Name': 'Ada', 'Last Name': 'Ferris', 'Zip Code': '43215' }
    const contact = { 'Phone Number': phoneNumber, Email: email }
    for (const [label, text] of Object.entries({ ...fields, ...contact }))
      await fill(page, `${label} Field`, text)
    await press(page, 'Send Button')
    await page.getByText('Added to Queue').click()
  },
  sends: [new RegExp(`/lead/leads .*${email}`)],
  async held({ call, control }: Backend) {
    const leads = await call('/lead/leads?userId=user-recruiter&fastTrack=true&hidden=false')
    const outbox = await control<{ kind: string; to: string }[]>('GET', 'outbox')
    // The first number counts leads with this address, the second texts to this number. A lead
    // sent twice would give 2 first. `[1, 1]` is a lead with a text, `[1, 0]` one without, so each
    // lead needs an address and a number of its own.
    return [
      leads.filter((each: { email?: string }) => each.email === email).length,
      outbox.filter(({ kind, to }) => kind === 'sms' && to === phoneNumber).length,
    ]
  },
})

/**
 * The checklist, the workout and the weight are all kept in this one group of the record. Each
 * call reads it afresh.
 */
const training = (backend: Backend) => backend.call('/user/users/user-dep/info/training')

const showPlan = async (page: Page) => {
  await open(page, 'FitnessPlanSelectionPage')
  await press(page, '14-Week Training Schedule')
  await press(page, 'Training Schedule Button')
}

/**
 * Choosing the answer `role-special` leads to the question whose key is `billet-code`. The value
 * and the keys must match across both lists, or the follow-up would not be found.
 */
const roleQuestions = {
  initialQuestions: [
    {
      key: 'user-role',
      title: 'Who are you?',
      type: 'radio-select',
      options: [{ value: 'role-special', label: 'I recruit' }],
      followUpQuestions: { 'role-special': ['billet-code'] },
    },
  ],
  followUpQuestions: [
    {
      key: 'billet-code',
      title: 'Which is your code?',
      type: 'text-input',
      options: [{ value: 'billet-code', label: 'Recruiter code' }],
    },
  ],
}

/** What a recruiter saves. */
export const recruiterWrites: Write[] = [
  {
    what: 'messages',
    show: showChat,
    async save(page) {
      // Sent one after the other, so that the order is known: newest first, `Two` stands before
      // `One`.
      for (const text of ['One', 'Two']) await send(page, text)
    },
    isWaiting: areUnsent,
    sends: [/"One"/, /"Two"/],
    held: newestMessages,
    arrived: ['Two', 'One', 'Eleven cards filled in. I will call them this week.'],
  },
  {
    what: 'feedback',
    show: (page) => open(page, 'SubmitFeedbackPage'),
    async save(page) {
      await fill(page, 'Feedback Type', 'Suggestion')
      await fill(page, 'Feedback', 'More cake')
      await press(page, 'Submit Feedback')
      // The press waits for the notice, so `save` doesn't end before the feedback is in the queue.
      await page.getByText('Added to Queue').click()
    },
    sends: [/\/reports.*More cake/s],
    canDouble: true,
    held: ({ control }) => control('GET', 'reports'),
    arrived: [
      expect.objectContaining({
        message: '[suggestion]: More cake',
        fingerprint: ['recruiter@demo.test'],
      }),
    ],
  },
  { what: 'texted lead', ...lead('ReferralTab', 'ada@demo.test', '2105550134'), arrived: [1, 1] },
  {
    what: 'typed lead',
    ...lead('LeadFormPage', 'ben@demo.test', '2105550135'),
    async isWaiting(page) {
      await open(page, 'SendLeadLandingPage')
      // A string must match the whole text of the element around the label: the word directly
      // followed by the count. `OFFLINE1` would fail.
      await expect(page.getByText('OFFLINE').locator('..')).toHaveText('OFFLINE2')
    },
    arrived: [1, 0],
  },
  {
    what: 'role request',
    // Nothing to open beforehand: `save` puts the questions in the store and opens the modal
    // itself.
    show: async () => {},
    async save(page) {
      await dispatch(page, { type: 'GET_APP_QUESTIONS_SUCCESS', payload: roleQuestions })
      await open(page, 'QuestionnaireModal')
      await page.getByRole('radio', { name: 'I recruit' }).click()
      await press(page, 'Continue')
      await fill(page, 'Recruiter code', 'r7')
      // The second press of a double one is ignored.
      await page.clock.runFor(1000)
      await press(page, 'Continue')
      await visible(page, "We've received your request")
      await press(page, 'Close')
      await visible(page, 'Your role request will be sent when you are online')
    },
    sends: [/createRoleRequest/, /"recruiterCode"/],
    // Checks both requests of this write: the mail that the role request causes, and the code on
    // the user's record. The code is typed as `r7` and held as `R7`.
    async held({ call, control }) {
      const mails = await control<{ subject: string }[]>('GET', 'outbox')
      const { recruiterCode } = await call('/user/users/user-recruiter')
      return [mails.filter(({ subject }) => subject === 'Your role request').length, recruiterCode]
    },
    arrived: [1, 'R7'],
  },
]

/** What a member who waits for training saves. */
export const memberWrites: Write[] = [
  {
    what: 'checklist',
    show: (page) => open(page, 'PackingListPage'),
    async save(page) {
      await press(page, 'Papers')
      await page.getByRole('checkbox', { name: 'Your recruiter packet' }).click()
    },
    // Opens the list anew, so the tick must come from what the app has kept and not from the page
    // that was pressed.
    async isWaiting(page) {
      await open(page, 'PackingListPage')
      await press(page, 'Papers')
      await expect(page.getByRole('checkbox', { name: 'Your recruiter packet' })).toBeChecked()
    },
    sends: [/"packingList"/],
    // Keeps just the id of the ticked item, so other ticks don't matter. An id added twice would
    // still show, as a list of two.
    held: async (backend) =>
      (await training(backend)).packingList.filter((id: string) => id === 'your-recruiter-packet'),
    arrived: ['your-recruiter-packet'],
  },
  {
    what: 'workout and finished week',
    show: showPlan,
    // Finishes the last workout of week 3, which makes it 3/3, and closes the week. Then it starts
    // a workout of week 4 and marks one activity, leaving that workout open. This gives week 4
    // with 1 exercise complete.
    async save(page) {
      await press(page, 'Continue Workout')
      await workout(page)
      await visible(page, '3/3')
      await press(page, 'Complete Week')
      await press(page, 'Start Workout')
      await press(page, 'MARK AS COMPLETE')
      await press(page, 'Close Workout')
    },
    async isWaiting(page) {
      await showPlan(page)
      await expect(page.getByLabel('Fitness Plan').last()).toHaveText('WEEK 4 FITNESS PLAN')
    },
    sends: [/"isComplete":true/, /"newWeek"/],
    // Counts the workouts of week 3 only. With 3/3 done the count is 3; a workout that arrived
    // twice would make it 4, and a week finished twice could show in `weeks` or `week`.
    async held(backend) {
      const { completedWorkoutData, ...plan } = await training(backend)
      const isOfWeek = ({ weekNumber }: { weekNumber: number }) => weekNumber === 3
      return {
        workouts: completedWorkoutData.filter(isOfWeek).length,
        weeks: plan.workoutWeeksCompleted,
        week: plan.currentWorkoutWeek,
        exercises: plan.exercisesComplete,
      }
    },
    arrived: { workouts: 3, weeks: [1, 2, 3], week: 4, exercises: 1 },
  },
  {
    what: 'weight',
    show: (page) => open(page, 'WeightTrackingPage'),
    // The emptied field shows that the app took the entry, even though it is marked as not sent.
    async save(page) {
      await fill(page, 'Weight (Lbs)', '171')
      await press(page, 'Log Weight')
      await visible(page, 'Not sent yet')
      await expect(page.getByLabel('Weight (Lbs)')).toHaveValue('')
    },
    async isWaiting(page) {
      await open(page, 'WeightLogPage')
      // The difference is taken from the entry before: 171 - 172 = -1, so it is worked out without
      // the services.
      await visible(page, '171 lbs | -1 lbs')
      await visible(page, 'Not sent yet')
    },
    sends: [/"weightLog"/, /info\/assessment/],
    // Gives the whole log, newest first. The new 171 stands before the three older weights, and a
    // second arrival would put it there twice.
    held: async (backend) =>
      (await training(backend)).weightLog.map(({ weight }: { weight: string }) => weight),
    arrived: ['171', '172', '174', '178'],
  },
  {
    what: 'fitness test',
    show: chooseTest,
    async save(page) {
      await press(page, 'Start Test')
      await skipAll(page)
      // The message must show before the clock jumps, so that the results are already kept when
      // the token expires.
      await visible(page, 'Your results will be saved when you are online')
      // The access token expires. The user is still signed in, and loses no results.
      await page.clock.fastForward('02:00:00')
      // The history button proves that the results page is still there after the two hours. Going
      // back must then lead to the page with `Start Test`, not to a sign-in page.
      await page.getByRole('button', { name: 'IFT History', exact: true }).waitFor()
      await press(page, 'BACK')
      await expect(page.getByRole('button', { name: 'Start Test' })).toBeVisible()
      await expect(page.getByRole('button', { name: 'Go to IFT History' })).toBeVisible()
    },
    async isWaiting(page) {
      await open(page, 'IftHistoryPage')
      // Exactly one attempt may be marked as unsent: none would mean lost results, two a doubled
      // entry.
      await expect(page.getByRole('option', { name: /not sent yet/ })).toHaveCount(1)
    },
    sends: [/iftAttempts/],
    // The count takes in the attempts held before: 4 and the new one make 5, and a second arrival
    // would make 6.
    held: async ({ call }) => (await call('/user/users/user-dep/iftAttempts')).length,
    arrived: 5,
  },
  {
    what: 'training',
    async show(page) {
      await open(page, 'ProgramTrainingLandingPage')
      await press(page, 'TRPV Training Button')
    },
    // The video must have ended before the training can be completed here: `endVideo` waits for
    // the offer to watch again, which `No` turns down. The name is then filled in to verify the
    // training.
    async save(page) {
      await press(page, 'Watch Video Button')
      await endVideo(page)
      await press(page, 'No')
      await press(page, 'Cancel')
      await press(page, 'Complete Training Button')
      await page.getByPlaceholder('Enter your full name').fill('Jonah Reyes')
      await press(page, 'Verify & Complete Training')
      await press(page, 'Back to Training Button')
      await expect(page.getByLabel('Program Complete')).toBeVisible()
    },
    sends: [/programTraining/],
    // The time of completion must be that of the phone when offline, not that of the arrival.
    // Completed at 1000 and reconnected at 5000 gives true; a time set on arrival, say 5200, gives
    // false, as does a missing one, which becomes NaN. The second value is the number of items
    // held with the training.
    async held({ call, reconnected }) {
      const statuses = await call('/user/users/user-dep/programTraining')
      return statuses.map(({ completed, programTrainingItems }: Record<string, unknown[]>) => [
        Number(completed) < reconnected,
        programTrainingItems?.length,
      ])
    },
    arrived: [[true, 1]],
  },
]

/**
 * Sends a picture with a text. The picture goes up in a request of its own, and the services hold
 * two messages, of which the text is the newer.
 */
export const photo: Write = {
  what: 'photo',
  show: showChat,
  async save(page) {
    // The picture is read from the disk and handed over as a data URL, so picking it needs no
    // network.
    const picture = readFileSync(join(ROOT, 'local/media/track-small.jpg'), 'base64')
    const url = `data:image/jpeg;base64,${picture}`
    await attach(page, 'Attach Media', { name: 'track.jpg', type: 'image/jpeg', url })
    await send(page, 'The track')
  },
  isWaiting: areUnsent,
  sends: [/upload/, /"The track"/],
  held: newestMessages,
  arrived: ['The track', 'image/jpg', 'Eleven cards filled in. I will call them this week.'],
}
