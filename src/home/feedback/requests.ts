import { requestType } from '#/core/requests/requestType'

export interface Feedback {
  type: 'suggestion' | 'issue' | 'question'
  message: string
}

export const feedbackActions = {
  /** Sends a message to the makers of the app, and empties the form of the same name. */
  SUBMIT_FEEDBACK: requestType<Feedback>('SUBMIT_FEEDBACK'),
}
