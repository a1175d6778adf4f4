import { AuthState, auth } from '#/core/auth/slice'
import { type AddErrorAction, commonActions, type ToastNotification } from '#/core/common/actions'
import { config } from '#/core/config/config'
import { type NavigateParams, navigationActions } from '#/core/navigation/requests'
import type { Action } from '#/core/requests/requestType'
import { event } from '#/home/events/slice'
import { UserState, user } from '#/profile/slice'
import { userSagas } from '#/profile/tasks/userSagas'
import { connect } from '#/recruiters/connections/slice'
import { answerRequests } from '#/testing/services'
import { startStore } from '#/testing/store'
import { token } from '#/testing/token'

/** By method and path: the answered record, what `refusal` gives, or an error when no answer comes. */
export type Answers = Record<string, unknown>

export const refusal = (status: number, error?: string) => ({ status, error })

const isRefusal = (answer: unknown): answer is ReturnType<typeof refusal> =>
  typeof answer === 'object' && answer !== null && 'status' in answer && 'error' in answer

/** The user tasks at work for "u1", or for a guest, with the services' answers given. */
export function startProfile(
  held: Parameters<typeof UserState>[0] = {},
  answers: Answers = {},
  access: string | null = token(600),
) {
  const { apiUrl, vdreCmsServiceApiUrl } = config.urls
  const requests = answerRequests(({ method, url }) => {
    const answer = answers[`${method} ${url.replace(apiUrl, '').replace(vdreCmsServiceApiUrl, '')}`]
    if (answer instanceof Error) return answer
    if (isRefusal(answer)) return { status: answer.status, body: JSON.stringify(answer) }
    const body = url.startsWith(apiUrl) ? { data: answer ?? {} } : answer
    return { body: JSON.stringify(body) }
  })
  const signedIn = AuthState({ token: access, refreshToken: access })
  const slices = {
    auth: (state = signedIn, action: Action) => auth(state, action),
    user: (state = UserState(held), action: Action) => user(state, action),
  }
  const started = startStore({ ...slices, connect, event }, userSagas)
  const seen = <A extends Action>(type: string) =>
    started.actions.filter((action): action is A => action.type === type)
  return {
    ...started,
    answers,
    /** "PUT /user/users/u1" and the body, in order. */
    sent: () =>
      requests.map(({ method, url, body }) => [`${method} ${url.replace(apiUrl, '')}`, body]),
    /** The texts of what the user was told, and of failures that only a screen shows. */
    toasts: () =>
      seen<Action<{ notification: ToastNotification }>>(commonActions.ADD_NOTIFICATION).map(
        ({ notification }) => notification.description,
      ),
    errors: () =>
      seen<AddErrorAction>(commonActions.ADD_ERROR).map(({ error, global }) => [
        error instanceof Error ? error.message : error,
        global,
      ]),
    opened: () =>
      seen<Action<{ params: NavigateParams }>>(navigationActions.NAVIGATE).map(({ params }) => [
        params.route,
        params.params,
      ]),
  }
}
