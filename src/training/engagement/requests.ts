import { requestType } from '#/core/requests/requestType'

export const atpEngagementTypes = {
  OPENED_APP: 'openedApp',
  COMPLETED_QUIZ: 'completedQuiz',
  COMPLETED_FLASHCARDS: 'completedFlashcards',
  COMPLETED_WORKOUTS: 'completedWorkouts',
  SENT_MESSAGE: 'sentMessage',
} as const

type Engagement =
  | (typeof atpEngagementTypes)[keyof typeof atpEngagementTypes]
  | 'openedAtpPage'
  | 'openedMessages'
  | 'openChat'

export const atpEngagementActions = {
  /** Reports what members waiting for training do in the app; nothing for anybody else. */
  LOG_ATP_ACTION: requestType<{ type: Engagement }>('LOG_ATP_ACTION'),
}
