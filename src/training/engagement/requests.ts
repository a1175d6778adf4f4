import { NAV_ROUTES, TAB_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { requestType } from '#/core/requests/requestType'

export const atpEngagementTypes = {
  OPENED_APP: 'openedApp',
  COMPLETED_QUIZ: 'completedQuiz',
  COMPLETED_FLASHCARDS: 'completedFlashcards',
  COMPLETED_WORKOUTS: 'completedWorkouts',
  SENT_MESSAGE: 'sentMessage',
} as const

/** The engagement that opening a screen is reported as. */
export const atpNavigationEngagementTypes = {
  [NAV_ROUTES.DEP_MENU_PAGE]: 'openedAtpPage',
  [NAV_ROUTES.MESSAGES_PAGE]: 'openedMessages',
  [TAB_ROUTES.MESSAGES_TAB]: 'openedMessages',
  [NAV_ROUTES.SEND_MESSAGE_PAGE]: 'openChat',
} as const

type Values<T> = T[keyof T]
export type Engagement =
  Values<typeof atpEngagementTypes> | Values<typeof atpNavigationEngagementTypes>

export const atpEngagementActions = {
  /** Reports what members waiting for training do in the app; nothing for anybody else. */
  LOG_ATP_ACTION: requestType<{ type: Engagement }>('LOG_ATP_ACTION'),
}

/**
 * Reports what a member has done, without a network later. The lane keeps the queue from dropping the second
 * of two equal reports.
 */
export const reportEngagement = (type: Engagement) =>
  request(atpEngagementActions.LOG_ATP_ACTION, { type }, { retryOnFail: true, lane: 'engagement' })
