/*
 * Carries out the logging requests by handing them to the analytics client, together with the
 * reduced data of the user signed in at that moment. Categories and route parameters go along just
 * for the cases listed here. `track` queues the event and returns, so the sagas don't wait for the
 * network.
 */
import { select } from 'typed-redux-saga'
import { analytics } from '#/core/analytics/client'
import { ACTION, CATEGORY } from '#/core/analytics/records'
import { analyticsActions } from '#/core/analytics/requests'
import { getUserData } from '#/core/analytics/user'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { noLoadingOverlay } from '#/core/requests/request'
import { SafeSaga } from '#/core/requests/SafeSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/**
 * A category outside this list becomes undefined, which JSON leaves out: 'CHAT' is dropped,
 * 'ON_BOARDING' is sent.
 */
const namedCategories: (string | undefined)[] = [CATEGORY.REFER_A_FRIEND, CATEGORY.ON_BOARDING]

export const logEvent = new AsyncSaga(
  analyticsActions.LOG_EVENT,
  function* ({ params: { category, action, label, value } }): SagaGenerator {
    analytics.track(action, {
      label,
      value,
      user: yield* select(getUserData),
      category: namedCategories.includes(category) ? category : undefined,
    })
  },
  noLoadingOverlay,
)

export const logPageView = new SafeSaga(
  analyticsActions.LOG_PAGE_VIEW,
  function* ({ params: { route } }): SagaGenerator {
    analytics.track('PAGE_VIEW', { route, user: yield* select(getUserData) })
  },
)

const careerRoutes: string[] = [NAV_ROUTES.CAREER_PAGE, NAV_ROUTES.CAREERS_BY_CATEGORY_PAGE]

/** Logs route parameters only for career screens: others can hold personal data. */
export const logNavigation = new AsyncSaga(
  analyticsActions.LOG_NAVIGATION,
  function* ({ params: { route, params, previousRouteName } }): SagaGenerator {
    // A route without parameters reports both as null. Parameters that lack just one leave it
    // undefined, and so out of the JSON.
    const { category, slug } = (params ?? { category: null, slug: null }) as {
      category?: unknown
      slug?: unknown
    }
    analytics.track(ACTION.NAVIGATE_TO_ROUTE, {
      value: careerRoutes.includes(route)
        ? { route, category, slug }
        : { route, previousRouteName },
      user: yield* select(getUserData),
    })
  },
)
