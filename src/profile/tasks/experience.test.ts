import { action, successType } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import { eventActions } from '#/home/events/slice'
import type { ProfileFormValues } from '#/profile/profileForm'
import { userActions } from '#/profile/requests'
import {
  militaryRankSelector,
  otherRecruiterExperienceSelector,
  ownRecruiterExperienceSelector,
  recruiterOverviewDataSelector,
  selectEventsAttending,
} from '#/profile/selectors'
import { openForm } from '#/testing/openForm'
import { startProfile } from '#/testing/profile'
import { type Answers, refusal } from '#/testing/startFeature'
import { inTimeZone } from '#/testing/timeZone'

const rank = (name: string, year?: number) =>
  year ? { rank: name, date: `${year}-01-01T12:00:00Z` } : { rank: name }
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
  form.change('firstName', 'Bea')
  await run(() => runAsyncSaga(userActions.FETCH_RECRUITER_EXPERIENCE_DATA, { id: 'u1' }))
  expect(form.getState().values).toMatchObject({ firstName: 'Bea', militaryServiceRank: ranks })
  expect(militaryRankSelector(store.getState())).toBe('C')
})

test.each([
  ['u1', ownRecruiterExperienceSelector],
  ['u2', otherRecruiterExperienceSelector],
])(
  'shows the dates in the history of %s as the same days in every time zone',
  async (id, select) => {
    const militaryService = { rank: [{ rank: 'A', date: '2024-03-05T00:00:00Z' }] }
    const { run, store } = startProfile(
      { loggedInUser: { id: 'u1' } },
      { [historyOf(id)]: { militaryService } },
    )
    await run(() => runAsyncSaga(userActions.FETCH_RECRUITER_EXPERIENCE_DATA, { id }))
    const day = () => {
      // A new state object, so that selectors check their inputs again.
      const [first] = select({ ...store.getState() }).militaryServiceRank ?? []
      return new Date(first?.date ?? 0).toDateString()
    }
    for (const zone of ['Asia/Tokyo', 'America/Los_Angeles', 'UTC'])
      expect(inTimeZone(zone, day)).toBe('Tue Mar 05 2024')
  },
)

test('deletes entries at once, keeping unsaved changes in the form', async () => {
  const left = ranks.slice(1)
  const { run, sent } = startProfile(
    { loggedInUser: { id: 'u1' } },
    { ...own, 'POST /user/users/u1/recruiterExperience': { militaryServiceRank: left } },
  )
  const form = await openForm<ProfileFormValues>(userActions.UPDATE_USER_DATA, {})
  await run(() => runAsyncSaga(userActions.FETCH_RECRUITER_EXPERIENCE_DATA, { id: 'u1' }))
  form.change('militaryServiceRank', [...ranks, rank('D')])
  await run(() =>
    runAsyncSaga(userActions.UPDATE_RECRUITER_EXPERIENCE_DATA, {
      userId: 'u1',
      experienceObject: { ...lists, militaryServiceRank: [...left, {}] },
    }),
  )
  expect(sent().at(-1)?.[1]).toEqual({ ...lists, militaryServiceRank: left })
  expect(form.getState().values.militaryServiceRank).toEqual([...left, rank('D')])
})

describe('of another recruiter', () => {
  const attending = [{ eventId: 'events_3' }, { eventId: '' }]
  const answers: Answers = {
    [historyOf('u2')]: { militaryService: { rank: ranks } },
    'GET /achievements?userId=u2': [{ sort: 'achievement_login', progress: 1 }],
    'GET /user/users/u2/events': attending,
    [historyOf('u3')]: refusal(404),
    'GET /achievements?userId=u3': refusal(503),
  }

  async function view(id: string, { run, store }: ReturnType<typeof startProfile>) {
    store.dispatch(action(userActions.SET_SELECTED_USER, { user: { id } }))
    await run(() => runAsyncSaga(userActions.FETCH_RECRUITER_PROFILE_VIEW_DATA, { id })).catch(
      () => undefined,
    )
    await run(() => runAsyncSaga(userActions.FETCH_RECRUITER_EXPERIENCE_DATA, { id }))
    const state = store.getState()
    return [
      otherRecruiterExperienceSelector(state),
      recruiterOverviewDataSelector(state),
      selectEventsAttending(state),
    ]
  }

  test("clears the previous recruiter's data", async () => {
    const profile = startProfile({ loggedInUser: { id: 'u1' } }, answers)
    expect(await view('u2', profile)).toEqual([
      { ...lists, militaryServiceRank: ranks },
      { achievements: [{ sort: 'achievement_login', progress: 1 }], eventsAttending: attending },
      [],
    ])
    expect(profile.actions).toContainEqual(
      expect.objectContaining({
        type: eventActions.GET_RECRUITER_EVENTS,
        params: { id: ['events_3'] },
      }),
    )
    profile.store.dispatch({
      type: successType(eventActions.GET_RECRUITER_EVENTS),
      payload: [{ id: 3 }],
    } as never)
    expect(selectEventsAttending(profile.store.getState())).toEqual([{ id: 3 }])
    expect(await view('u3', profile)).toEqual([lists, {}, []])
  })
})
