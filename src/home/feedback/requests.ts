import { requestType } from '#/core/requests/requestType'

export interface Feedback {
  type: 'suggestion' | 'issue' | 'question'
  message: string
}

/** Holds the sender's address: the offline queue may send it before the user's record is loaded. */
export interface SentFeedback extends Feedback {
  email?: string
}

export const feedbackActions = {
  /** Sends a message to the makers of the app, and empties the form of the same name. */
  SUBMIT_FEEDBACK: requestType<SentFeedback>('SUBMIT_FEEDBACK'),
}
