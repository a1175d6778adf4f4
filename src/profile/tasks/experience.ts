/*
 * Loads and saves recruiters' education and service history, and loads the overview and events
 * shown on a recruiter's profile. Fetched and saved histories both pass through one storing step,
 * which separates the signed-in user's own history from that of others and refreshes the profile
 * form for the own one. A save first merges the changes with a fresh copy from the backend, then
 * cleans, writes and stores the answer. The profile view runs the overview request first, because
 * the event ids come from its result.
 */
import { all, call, put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { isCurrentUser } from '#/core/auth/currentUser'
import { previousEntries } from '#/core/forms/refreshForm'
import { responseStatus } from '#/core/http/HttpFailure'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { refetchIfStale } from '#/core/requests/refetchIfStale'
import { noLoadingOverlay } from '#/core/requests/request'
import { runAsyncSaga, runOrThrow } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { mergeLists } from '#/core/utils/mergeLists'
import { eventActions } from '#/home/events/requests'
import { cleanExperience, toLocalHistory } from '#/profile/history'
import { historyFields } from '#/profile/profileForm'
import type { RecruiterExperience } from '#/profile/records'
import { userActions } from '#/profile/requests'
import { ownRecruiterExperienceSelector } from '#/profile/selectors'
import { profileForm, refreshProfileForm } from '#/profile/tasks/form'

/** Fetches a recruiter's history; empty when there is none, which the backend may also say with a 404. */
function* fetchHistory(id: string): SagaGenerator<RecruiterExperience> {
  try {
    const { educationHistory, militaryService } = (yield* ApiService.fetchRecruiterExperienceData(
      id,
    )).data.data
    // A missing section of the answer leaves its lists undefined, so an account with only military
    // service still loads.
    return {
      civilianEducation: educationHistory?.civilian,
      militaryEducation: educationHistory?.military,
      militaryServiceExperience: militaryService?.experience,
      militaryServiceRank: militaryService?.rank,
    }
  } catch (error) {
    // Other failures must reach the caller. Taken as an empty history, a failed read would pass
    // for deleted entries in the merge before a save, and the write replaces all lists.
    if (responseStatus(error) === 404) return {}
    throw error
  }
}

/**
 * Makes no request: its params become the payload of the success action, which is how the own
 * history gets from the storing step below to the reducers.
 */
export const returnOwnRecruiterExperienceData = new AsyncSaga(
  userActions.RETURN_OWN_RECRUITER_EXPERIENCE_DATA,
  function* ({ params }): SagaGenerator {
    yield* put(returnOwnRecruiterExperienceData.success(params))
  },
)

export const returnOtherRecruiterExperienceData = new AsyncSaga(
  userActions.RETURN_OTHER_RECRUITER_EXPERIENCE_DATA,
  function* ({ params }): SagaGenerator {
    yield* put(returnOtherRecruiterExperienceData.success(params))
  },
)

function* store(id: string, recruiterExperience: RecruiterExperience): SagaGenerator {
  if (yield* isCurrentUser(id)) {
    const type = userActions.RETURN_OWN_RECRUITER_EXPERIENCE_DATA
    yield* runAsyncSaga(type, { recruiterExperience }, noLoadingOverlay)
    // Has to follow the run above, since it reads the form's new values from the store.
    yield* refreshProfileForm()
  } else {
    const type = userActions.RETURN_OTHER_RECRUITER_EXPERIENCE_DATA
    yield* runAsyncSaga(type, { userId: id, recruiterExperience }, noLoadingOverlay)
  }
}

export const fetchRecruiterExperienceData = new AsyncSaga(
  userActions.FETCH_RECRUITER_EXPERIENCE_DATA,
  function* ({ params: { id } }): SagaGenerator {
    yield* store(id, yield* refetchIfStale(ownRecruiterExperienceSelector, () => fetchHistory(id)))
    yield* put(fetchRecruiterExperienceData.success())
  },
).catchWith('Error retrieving recruiter experience data')

/**
 * The write replaces all four lists. Unchanged ones are sent as stored, changed ones are merged with
 * entries added on other devices.
 */
function* mergeWithStoredHistory(
  userId: string,
  changed: RecruiterExperience,
): SagaGenerator<RecruiterExperience> {
  // The store selector and the form used below belong to the signed-in user, so changes to another
  // recruiter's history are passed on without a merge.
  if (!(yield* isCurrentUser(userId))) return changed
  // Three versions go into the merge: the list as last stored here, the changed list and the
  // backend's present one. The stored one tells a deletion from an addition elsewhere. If A and B
  // were stored, the change leaves B and the backend now has A, B and C, then A was deleted here
  // and C was added on another device.
  const seen = yield* select(ownRecruiterExperienceSelector)
  const present = toLocalHistory(yield* fetchHistory(userId))
  const form = profileForm()
  // An undefined list means "not changed" and takes the present value, whereas an empty list is a
  // change that removes entries. With the editor closed there is no form, and the merge gets
  // undefined in place of its previous entries.
  const lists = historyFields.map((name) => [
    name,
    changed[name] === undefined
      ? present[name]
      : mergeLists(seen[name], changed[name], present[name], form && previousEntries(form, name)),
  ])
  return Object.fromEntries(lists)
}

export const updateRecruiterExperienceData = new AsyncSaga(
  userActions.UPDATE_RECRUITER_EXPERIENCE_DATA,
  function* ({ params: { userId, experienceObject } }): SagaGenerator {
    // Cleaning comes after the merge, so it covers the lists taken from the backend as well as the
    // changed ones.
    const history = cleanExperience(yield* mergeWithStoredHistory(userId, experienceObject))
    const { data } = yield* ApiService.updateRecruiterExperienceData(userId, history)
    // Stores the history from the backend's answer rather than the one that was sent, and for the
    // own user refreshes the form with it.
    yield* store(userId, data.data)
    yield* put(updateRecruiterExperienceData.success())
  },
).catchWith('Error updating recruiter experience data')

export const fetchRecruiterOverviewData = new AsyncSaga(
  userActions.FETCH_RECRUITER_OVERVIEW_DATA,
  function* ({ params: { id } }): SagaGenerator {
    // Both requests run at the same time. If either fails, the saga fails too and no partial
    // overview is reported.
    const { achievements, events } = yield* all({
      achievements: call(() => ApiService.getAchievements(id)),
      events: call(() => ApiService.getCheckedInEvents(id)),
    })
    const recruiterOverviewData = {
      achievements: achievements.data.data,
      eventsAttending: events.data.data,
    }
    yield* put(fetchRecruiterOverviewData.success({ userId: id, recruiterOverviewData }))
  },
).catch(function* (_, { meta }): SagaGenerator {
  // The profile load below reports the failure itself: avoids a second toast.
  const isGlobal = meta?.globalErrors !== false
  yield* put(fetchRecruiterOverviewData.error('Error retrieving recruiter data', isGlobal))
})

export const fetchRecruiterProfileViewData = new AsyncSaga(
  userActions.FETCH_RECRUITER_PROFILE_VIEW_DATA,
  function* ({ params: { id }, meta }): SagaGenerator {
    const flags = { globalLoad: meta?.globalLoad }
    const { FETCH_RECRUITER_OVERVIEW_DATA } = userActions
    // Waits for the overview and throws if it fails, so the events are not requested in that case.
    const { recruiterOverviewData } = yield* runOrThrow(
      FETCH_RECRUITER_OVERVIEW_DATA,
      { id },
      flags,
    )
    const attending = recruiterOverviewData.eventsAttending ?? []
    // Entries with a missing or empty id are dropped. If none are left, the event request is
    // skipped and the profile gets an empty list.
    const ids = attending.map(({ eventId }) => eventId).filter(Boolean)
    const events = ids.length
      ? yield* runOrThrow(eventActions.GET_RECRUITER_EVENTS, { id: ids }, flags)
      : []
    yield* put(fetchRecruiterProfileViewData.success({ userId: id, events }))
  },
).catchWith('Error retrieving recruiter profile data')
