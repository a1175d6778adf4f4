/*
 * Records which features a user has seen, based on the requests that log page views. Each of the
 * two exported sagas loops without end: it waits for a page view, compares the route with its own
 * page and, if the user's record does not list the feature, sends an update and waits for it.
 */
import { select, take } from 'typed-redux-saga'
import { analyticsActions } from '#/core/analytics/requests'
import { CONNECTIONS_TAB_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import { reporter } from '#/core/reporting/reporter'
import type { RequestAction } from '#/core/requests/request'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { userActions } from '#/profile/requests'
import { loggedInUserSelector } from '#/profile/selectors'

/** Values of `viewedFeatures` in a user's record. */
const featureNavigationConstants = {
  MESSAGES: 'MESSAGES',
  CONNECTIONS: 'CONNECTIONS',
} as const

/** Adds the feature to the user's `viewedFeatures` on the first view of its page. */
const watchFirstVisit = (page: string, viewedFeature: string) =>
  function* (): SagaGenerator {
    // Page views logged while an update runs are not taken, so a quick second visit does not send
    // the same update again.
    while (true) {
      // Inside the loop, so that a failed update is reported and the saga lives on to try again at
      // the next visit.
      try {
        const { params }: RequestAction<{ route?: string }> = yield* take(
          analyticsActions.LOG_PAGE_VIEW,
        )
        const viewed = (yield* select(loggedInUserSelector))?.viewedFeatures
        if (params.route === page && !viewed?.includes(viewedFeature))
          yield* runAsyncSaga(userActions.UPDATE_USER, { user: { viewedFeature } })
      } catch (error) {
        reporter.captureException(error)
      }
    }
  }

export const watchConnectionsNavigation = watchFirstVisit(
  CONNECTIONS_TAB_ROUTES.CONNECTED,
  featureNavigationConstants.CONNECTIONS,
)
export const watchMessagesNavigation = watchFirstVisit(
  NAV_ROUTES.MESSAGES_PAGE,
  featureNavigationConstants.MESSAGES,
)
