import { takeEvery } from 'typed-redux-saga'
import { analytics } from '#/core/analytics/client'
import { ACTION, type AnalyticsEvent, CATEGORY } from '#/core/analytics/records'
import { logEvent, logNavigation, logPageView } from '#/core/analytics/tasks'
import { authActions } from '#/core/auth/actions'
import { navigationActions } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { reporter } from '#/core/reporting/reporter'
import { everyRequest } from '#/core/requests/register'
import type { RequestAction } from '#/core/requests/request'
import { type Action, type RequestType, successType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { shareActions } from '#/core/sharing/requests'
import { fourteenWeekActions } from '#/fitness/fourteenWeeks/requests'
import { iftActions } from '#/fitness/ift/requests'
import { flightActions } from '#/flights/requests'
import { eventActions } from '#/home/events/requests'
import type { Lead } from '#/leads/records'
import { referralActions } from '#/leads/requests'
import { userConnectionActions } from '#/recruiters/connections/requests'
import { awaitingTrainingActions } from '#/training/requests'

const leadKind = (lead: Pick<Lead, 'fastTrack' | 'contactType'>, contactType = lead.contactType) =>
  `${lead.fastTrack ? 'Elite' : 'Normal'} - ${contactType}`

type Describe = (action: Action) => AnalyticsEvent | undefined
const trackers = new Map<string, Describe>()

/** Logs an event for every request of a type, once for one that the offline queue sends again. */
function onRequest<P, R>(
  type: RequestType<P, R>,
  describe: (params: P) => AnalyticsEvent | undefined,
) {
  trackers.set(type, (action) => {
    const { params, meta } = action as RequestAction<P>
    return meta?.isRetry ? undefined : describe(params)
  })
}

/** Logs an event for every success of a type. */
function onSuccess<P, R>(
  type: RequestType<P, R>,
  describe: (payload: R) => AnalyticsEvent | undefined,
) {
  trackers.set(successType(type), (action) => describe((action as Action<{ payload: R }>).payload))
}

const always = (category: keyof typeof CATEGORY, action: string) => () => ({ category, action })

onRequest(authActions.INIT_AUTH, always(CATEGORY.AUTHORIZATION, ACTION.INITIAL_AUTHORIZATION))
onSuccess(authActions.CREATE_ACCOUNT, always(CATEGORY.ACCOUNT, ACTION.CREATE_ACCOUNT))
onSuccess(authActions.LOGIN_LOCAL, always(CATEGORY.ACCOUNT, successType(authActions.LOGIN_LOCAL)))
onSuccess(authActions.CLEAR_AUTH, always(CATEGORY.ACCOUNT, successType(authActions.CLEAR_AUTH)))

onRequest(navigationActions.NAVIGATE, ({ route, params }) =>
  route === NAV_ROUTES.CAREERS_BY_CATEGORY_PAGE
    ? {
        category: CATEGORY.CAREER,
        action: ACTION.CAREER_CATEGORY_SELECTED,
        label: (params as { category?: string } | undefined)?.category,
      }
    : undefined,
)

onRequest(eventActions.SELECT_EVENT, ({ zipCode, slug }) => ({
  category: CATEGORY.EVENT,
  action: ACTION.EVENT_SELECTED,
  label: zipCode,
  value: slug,
}))

onSuccess(referralActions.CREATE_LEAD, ({ lead }) => ({
  category: CATEGORY.REFERRAL,
  action: ACTION.CREATE_LEAD_QR,
  label: leadKind(lead),
}))

onRequest(referralActions.SEND_MESSAGE_VIA_SMS, always(CATEGORY.REFERRAL, ACTION.CREATE_LEAD_SMS))
onSuccess(referralActions.SEND_MESSAGE_VIA_SMS, ({ phoneNumber, fastTrack }) => ({
  category: CATEGORY.REFERRAL,
  action: ACTION.CREATE_LEAD_SMS,
  // The area code.
  label: phoneNumber.slice(0, 3),
  value: leadKind({ fastTrack }, 'SMS'),
}))

onRequest(
  userConnectionActions.ACCEPT_CONNECTION,
  always(CATEGORY.CONNECTION, ACTION.ACCEPT_CONNECTION),
)

onSuccess(flightActions.SELECT_FLIGHT, ({ flight }) =>
  flight?.name
    ? {
        category: CATEGORY.FLIGHT,
        action: successType(flightActions.SELECT_FLIGHT),
        label: flight.name,
      }
    : undefined,
)
onRequest(flightActions.FOLLOW_FLIGHT, ({ flight }) => ({
  category: CATEGORY.FLIGHT,
  action: ACTION.FOLLOW_FLIGHT,
  value: flight?.name,
}))
onRequest(flightActions.UNFOLLOW_FLIGHT, always(CATEGORY.FLIGHT, ACTION.UNFOLLOW_FLIGHT))

onRequest(shareActions.SHARE_CONTENT, (shared) => ({
  category: CATEGORY.SHARE,
  action: ACTION.SHARE_CONTENT,
  value: shared,
}))

onRequest(
  awaitingTrainingActions.CALCULATE_PT_SCORE,
  always(CATEGORY.AWAITING_TRAINING, ACTION.CALCULATE_PT_SCORE),
)
onRequest(
  fourteenWeekActions.SAVE_TRAINING_SCHEDULE,
  always(CATEGORY.AWAITING_TRAINING, ACTION.SAVE_TRAINING_SCHEDULE),
)
onRequest(iftActions.COMPLETE_IFT, always(CATEGORY.AWAITING_TRAINING, ACTION.COMPLETE_IFT))

function* track(action: Action): SagaGenerator {
  let event: AnalyticsEvent | undefined
  try {
    event = trackers.get(action.type)?.(action)
  } catch (error) {
    reporter.captureException(error)
  }
  if (event) yield* logEvent.saga({ type: logEvent.REQUEST, params: event })
}

export function* analyticsSagas(): SagaGenerator {
  yield* takeEvery(successType(authActions.CLEAR_AUTH), () => analytics.changeUser())
  yield* takeEvery(({ type }: Action) => trackers.has(type), track)
  yield* everyRequest(logPageView, logEvent)
  yield* takeEvery(navigationActions.AFTER_NAVIGATE, logNavigation.saga)
}
