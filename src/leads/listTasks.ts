/*
 * Holds the sagas behind the lists of referrals and leads: loading, hiding, filtering, personal
 * details, statistics and event types. Most pair a request type with a generator that calls a
 * service and then puts its own success action, which carries the result to the store. An error
 * thrown by a call skips that action, so the store isn't told of a success that didn't happen.
 * Filters are the exception to the service calls: they are read from the registered form.
 */
import { put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { ownId } from '#/core/auth/currentUser'
import { CmsService } from '#/core/cms/CmsService'
import { weightStandard } from '#/core/cms/operations/leads'
import { getFormById } from '#/core/forms/registry'
import { listOf } from '#/core/http/schemas'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { refetchIfStale } from '#/core/requests/refetchIfStale'
import { inBackground, request } from '#/core/requests/request'
import type { Action } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { now } from '#/core/time'
import { mergeReferrals } from '#/leads/mergeReferrals'
import { REFERRAL_LOG_FILTERS, type ReferralFilters, type WeightStandard } from '#/leads/records'
import { referralActions } from '#/leads/requests'
import { selectReferrals, selectWeightStandards } from '#/leads/selectors'

export const getReferrals = new AsyncSaga(
  referralActions.GET_REFERRALS,
  function* (): SagaGenerator {
    const id = yield* ownId()
    // Taken before the requests, so that loading time doesn't make the lists look newer than they
    // are.
    const readAt = now()
    // A lead that was deleted while the lists were loading would come back.
    const [referrals, leads] = yield* refetchIfStale(selectReferrals, () => openProspects(id))
    // Awaited before the one success action that carries both, so if this fails, the lists aren't
    // stored either.
    const weightStandards = yield* loadWeightStandards()
    const merged = mergeReferrals(referrals, leads, weightStandards)
    yield* put(getReferrals.success({ referrals: merged, weightStandards, readAt }))
  },
)

/** After a lead was created: an open list doesn't load on the way back to it, unless it is empty. */
export function* reloadReferrals(): SagaGenerator {
  if ((yield* select(selectReferrals)).length > 0)
    yield* put(request(referralActions.GET_REFERRALS, undefined, inBackground))
}

/**
 * Loads the two lists one after the other; a missing list counts as empty. The filters leave out
 * what `hideReferral` and `hideLead` have marked, so hidden entries don't return with the next
 * load. `as const` keeps the pair a tuple for the destructuring in `getReferrals`.
 */
function* openProspects(userId: string) {
  const referrals = yield* ApiService.getReferrals(userId, { completed: false })
  const leads = yield* ApiService.getLeads(userId, { fastTrack: true, hidden: false })
  return [referrals.data.data ?? [], leads.data.data ?? []] as const
}

/** In ascending order of height. An empty table is fetched anew: it would disable the weight check. */
function* loadWeightStandards(): SagaGenerator<readonly WeightStandard[]> {
  const held = yield* select(selectWeightStandards)
  // Covers both undefined and an empty table; a filled one is reused without a request.
  if (held?.length) return held
  const { data } = yield* CmsService.getHeightAndWeights()
  // Heights of 70, 62 and 66 come out as 62, 66 and 70.
  return listOf(weightStandard)(data ?? []).sort((a, b) => a.height - b.height)
}

export const getReferralStats = new AsyncSaga(
  referralActions.GET_REFERRAL_STATS,
  function* (): SagaGenerator {
    const { data } = yield* ApiService.getReferralStats(yield* ownId())
    yield* put(getReferralStats.success({ stats: data.data }))
  },
).catchWith('Error getting referral stats')

export const hideReferral = new AsyncSaga(
  referralActions.HIDE_REFERRAL,
  function* ({ params: { id } }): SagaGenerator {
    // The server comes first: if it refuses, the success below isn't put and the entry isn't
    // reported as hidden.
    yield* ApiService.setReferralCompleted(id, true)
    yield* put(hideReferral.success({ id }))
  },
)

export const hideLead = new AsyncSaga(
  referralActions.HIDE_LEAD,
  function* ({ params: { id } }): SagaGenerator {
    yield* ApiService.setLeadHidden(id, true)
    yield* put(hideLead.success({ id }))
  },
)

/**
 * A function, so the form is looked up at each use. It may not be registered at that time, hence
 * the optional access in the callers.
 */
const filterForm = () => getFormById<ReferralFilters>(REFERRAL_LOG_FILTERS)

export const setReferralLogFilters = new AsyncSaga(
  referralActions.SET_REFERRAL_LOG_FILTERS,
  function* (): SagaGenerator {
    // Without a registered form there are no values, and the stored filters stay as they are.
    const filters = filterForm()?.getState().values
    if (filters) yield* put(setReferralLogFilters.success({ filters }))
  },
)

export const resetFilters = new AsyncSaga(
  referralActions.RESET_FILTERS,
  function* (): SagaGenerator {
    // Must precede the next step, which reads the form's values: in the reverse order the old
    // filters would be stored again.
    filterForm()?.restart()
    yield* runAsyncSaga(referralActions.SET_REFERRAL_LOG_FILTERS)
  },
)

export const getPiiData = new AsyncSaga(
  referralActions.GET_PII_DATA,
  function* ({ params: { referralId } }): SagaGenerator {
    // Two levels of `data`: the outer is the response body, the inner the record in it, which may
    // be absent.
    const { data } = (yield* ApiService.getReferralPiiData(referralId)).data
    // `referralId` comes last so that it wins over a field of the same name, and it ties the
    // details to their referral.
    if (data) yield* put(getPiiData.success({ piiData: { ...data, referralId } }))
  },
).catchWith('Could not get additional referral data')

/** Runs once the store holds the access token that allows it. */
export function* getPiiDataOnSuccess({
  payload: { referralId },
}: Action<{ payload: { referralId: string } }>): SagaGenerator {
  // Puts a new request instead of loading here, so the load goes through `getPiiData` with its own
  // error message.
  yield* put(getPiiData.request({ referralId }))
}

/** The event type that recruiters need most. */
const FIRST_EVENT_TYPE = 'OV'

export const getSecondarySources = new AsyncSaga(
  referralActions.GET_SECONDARY_SOURCES,
  function* (): SagaGenerator {
    const { data: options } = yield* CmsService.getSecondarySources()
    // An empty answer ends without a success action, so it doesn't replace event types loaded
    // earlier.
    if (!options?.length) return
    const first = options.find(({ value }) => value === FIRST_EVENT_TYPE)
    // Keeps the remaining order: 'A', 'OV', 'B' becomes 'OV', 'A', 'B'. Without an 'OV' entry the
    // list stays in the order it came in.
    const others = options.filter(({ value }) => value !== FIRST_EVENT_TYPE)
    yield* put(getSecondarySources.success(first ? [first, ...others] : others))
  },
).catchWith('Error getting Event Types')
