import { requestType } from '#/core/requests/requestType'

export interface Feedback {
  type: 'suggestion' | 'issue' | 'question'
  message: string
}

/** With the address of its sender: it may be sent before the record of the user is loaded again. */
export interface SentFeedback extends Feedback {
  email?: string
}

export const feedbackActions = {
  /** Sends a message to the makers of the app, and empties the form of the same name. */
  SUBMIT_FEEDBACK: requestType<SentFeedback>('SUBMIT_FEEDBACK'),
}
