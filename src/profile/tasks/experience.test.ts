/*
 * Runs the experience sagas against canned backend answers and checks the store, the open form and
 * the requests sent. The first tests use the signed-in user u1, whose history also feeds the
 * profile form; u2 and u3 stand for other recruiters, whose data is held per id. Where a test uses
 * a form, it is opened before the fetch, so the response has to be merged into it.
 */
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { RootState } from '#/core/store/state'
import { eventSagas } from '#/home/events/tasks'
import type { ProfileFormValues } from '#/profile/profileForm'
import type { RecruiterExperience } from '#/profile/records'
import { userActions } from '#/profile/requests'
import {
  militaryRankSelector,
  otherRecruiterExperienceSelector,
  ownRecruiterExperienceSelector,
  selectPersonData,
} from '#/profile/selectors'
import { user } from '#/profile/slice'
import { userSagas } from '#/profile/tasks/userSagas'
import { openForm } from '#/testing/openForm'
import { startProfile } from '#/testing/profile'
import { type Answers, refusal, startFeature } from '#/testing/startFeature'
import { inTimeZone } from '#/testing/timeZone'

const rank = (name: string, year?: number) =>
  year ? { rank: name, date: `${year}-01-01T12:00:00Z` } : { rank: name }
/**
 * The newest entry, C from 2023, is neither first nor last, and the last one has no date. The
 * current rank "C" expected below therefore has to come from the dates and not from the position.
 */
const ranks = [rank('A', 2019), rank('C', 2023), rank('B', 2021), rank('?')]
const historyOf = (id: string) => `GET /user/users/${id}/recruiterExperience`
const own = { [historyOf('u1')]: { militaryService: { rank: ranks } } }
const lists = {
  civilianEducation: null,
  militaryEducation: null,
  militaryServiceExperience: null,
  militaryServiceRank: null,
}

test("merges the user's own history into the open form, keeping unsaved changes", async () => {
  const { run, store } = startProfile({ loggedInUser: { id: 'u1' } }, own)
  const form = await openForm<ProfileFormValues>(userActions.UPDATE_USER_DATA, {})
  // Edited before the fetch, so the response meets a form with an unsaved change.
  form.change('firstName', 'Bea')
  await run(() => runAsyncSaga(userActions.FETCH_RECRUITER_EXPERIENCE_DATA, { id: 'u1' }))
  expect(form.getState().values).toMatchObject({ firstName: 'Bea', militaryServiceRank: ranks })
  expect(militaryRankSelector(store.getState())).toBe('C')
})

test.each<[string, (state: RootState) => RecruiterExperience | undefined]>([
  ['u1', ownRecruiterExperienceSelector],
  ['u2', (state) => otherRecruiterExperienceSelector(state, 'u2')],
])(
  'shows the dates in the history of %s as the same days in every time zone',
  async (id, select) => {
    // Midnight UTC on 5 March is still 4 March, 16:00, in Los Angeles and already 09:00 on 5 March
    // in Tokyo. Showing the instant as it stands would give a different day in Los Angeles.
    const militaryService = { rank: [{ rank: 'A', date: '2024-03-05T00:00:00Z' }] }
    const { run, store } = startProfile(
      { loggedInUser: { id: 'u1' } },
      { [historyOf(id)]: { militaryService } },
    )
    await run(() => runAsyncSaga(userActions.FETCH_RECRUITER_EXPERIENCE_DATA, { id }))
    const day = () => {
      // A new state object, so that selectors check their inputs again.
      const [first] = select({ ...store.getState() })?.militaryServiceRank ?? []
      // Without an entry this gives a day around the start of 1970, so a missing history fails the
      // test.
      return new Date(first?.date ?? 0).toDateString()
    }
    for (const zone of ['Asia/Tokyo', 'America/Los_Angeles', 'UTC'])
      expect(inTimeZone(zone, day)).toBe('Tue Mar 05 2024')
  },
)

test('deletes entries at once, keeping unsaved changes in the form', async () => {
  // Drops rank A and leaves C, B and the undated entry.
  const left = ranks.slice(1)
  const { run, sent } = startProfile(
    { loggedInUser: { id: 'u1' } },
    { ...own, 'POST /user/users/u1/recruiterExperience': { militaryServiceRank: left } },
  )
  const form = await openForm<ProfileFormValues>(userActions.UPDATE_USER_DATA, {})
  await run(() => runAsyncSaga(userActions.FETCH_RECRUITER_EXPERIENCE_DATA, { id: 'u1' }))
  // The form now holds the unsaved rank D and still lists A, which the update below deletes.
  form.change('militaryServiceRank', [...ranks, rank('D')])
  await run(() =>
    runAsyncSaga(userActions.UPDATE_RECRUITER_EXPERIENCE_DATA, {
      userId: 'u1',
      experienceObject: { ...lists, militaryServiceRank: [...left, {}] },
    }),
  )
  // The empty entry is not sent, and neither is D, which exists only in the form.
  expect(sent().at(-1)?.[1]).toEqual({ ...lists, militaryServiceRank: left })
  // A is gone from the form after the save, while the unsaved D stays behind the stored entries.
  expect(form.getState().values.militaryServiceRank).toEqual([...left, rank('D')])
})

test("two recruiters' profiles load side by side, each with its own data", async () => {
  // The empty id must not reach the event request: the only event answer defined below is the one
  // for id 3, which belongs to "events_3".
  const attending = [{ eventId: 'events_3' }, { eventId: '' }]
  const answers: Answers = {
    [historyOf('u2')]: { militaryService: { rank: ranks } },
    'GET /achievements?userId=u2': [{ sort: 'achievement_login', progress: 1 }],
    'GET /user/users/u2/events': attending,
    'GET /events?populate=*&filters[id][$eq]=3': [{ id: 3 }],
    [historyOf('u3')]: refusal(404),
    'GET /achievements?userId=u3': refusal(503),
  }
  const { request, store } = startFeature({
    slices: { user },
    tasks: [userSagas, eventSagas],
    answers,
  })
  const { FETCH_RECRUITER_PROFILE_VIEW_DATA, FETCH_RECRUITER_EXPERIENCE_DATA } = userActions
  // The profile load of u3 is refused, so the test waits for all requests to settle; Promise.all
  // would reject at the first failure.
  await Promise.allSettled(
    ['u2', 'u3'].flatMap((id) => [
      request(FETCH_RECRUITER_PROFILE_VIEW_DATA, { id }),
      request(FETCH_RECRUITER_EXPERIENCE_DATA, { id }),
    ]),
  )
  const held = (id: string) => {
    const { overview, events } = selectPersonData(store.getState(), id)
    return [otherRecruiterExperienceSelector(store.getState(), id), overview, events]
  }
  expect(held('u2')).toEqual([
    { ...lists, militaryServiceRank: ranks },
    { achievements: [{ sort: 'achievement_login', progress: 1 }], eventsAttending: attending },
    [{ id: 3 }],
  ])
  // The 404 on the history counts as four empty lists. The 503 on the achievements fails the whole
  // overview, so neither the overview nor the events are stored.
  expect(held('u3')).toEqual([lists, undefined, undefined])
})
