import { authActions } from '#/core/auth/actions'
import { AuthState, auth } from '#/core/auth/slice'
import { type AddErrorAction, commonActions, type ToastNotification } from '#/core/common/actions'
import { config } from '#/core/config/config'
import { type NavigateParams, navigationActions } from '#/core/navigation/requests'
import type { ParamsAndMeta } from '#/core/requests/request'
import { type Action, type RequestType, successType } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import type { Reducer, Slices } from '#/core/store/rootReducer'
import type { RootState } from '#/core/store/state'
import { answerRequests, type SentRequest } from '#/testing/services'
import { startStore } from '#/testing/store'
import { token } from '#/testing/token'

/**
 * By method and path ("GET /user/users/u1"): the `data` of the answer, a `wholeBody`, a `refusal`,
 * an error when no answer comes, or a function that gives one of these. Other requests are answered with an empty record.
 */
export type Answers = Record<string, unknown>

export const refusal = (status: number, error?: string) => ({ status, error })

/** For answers that hold more than `data`, such as the key of the next page, or no `data` at all. */
export const wholeBody = (body: unknown) => ({ wholeBody: body })

const isWholeBody = (answer: unknown): answer is ReturnType<typeof wholeBody> =>
  typeof answer === 'object' && answer !== null && 'wholeBody' in answer

const isRefusal = (answer: unknown): answer is ReturnType<typeof refusal> =>
  typeof answer === 'object' && answer !== null && 'status' in answer && 'error' in answer

const services = [
  config.urls.apiUrl,
  config.urls.vdreCmsServiceApiUrl,
  config.urls.vdreCmsServiceUrl,
]

const pathOf = (url: string) =>
  url.replace(services.find((address) => url.startsWith(`${address}/`)) ?? '', '')

const answerFrom =
  (answers: Answers) =>
  ({ method, url }: SentRequest) => {
    const given = answers[`${method} ${pathOf(url)}`]
    const answer = typeof given === 'function' ? given() : given
    if (answer instanceof Error) return answer
    if (isRefusal(answer)) return { status: answer.status, body: JSON.stringify(answer) }
    if (isWholeBody(answer)) return { body: JSON.stringify(answer.wholeBody) }
    return { body: JSON.stringify({ data: answer ?? {} }) }
  }

interface Feature {
  slices: Partial<Slices>
  /** Where these slices start, when not from their initial states. */
  state?: Partial<RootState>
  tasks: (() => SagaGenerator<unknown>)[]
  /** Without them the requests go where the test leads them, such as to the local services. */
  answers?: Answers
  /** The access token of the signed-in user; null for a guest. */
  access?: string | null
}

/** Runs a feature's sagas in a store of its own, with the answers of the services given. */
export function startFeature({ slices, state = {}, tasks, answers, access = token(600) }: Feature) {
  const requests = answers ? answerRequests(answerFrom(answers)) : []
  const initial: Partial<RootState> = {
    auth: AuthState({ token: access, refreshToken: access }),
    ...state,
  }
  const started = Object.fromEntries(
    Object.entries({ auth, ...slices }).map(([name, reduce]) => [
      name,
      (now = initial[name as keyof RootState], action: Action) =>
        (reduce as Reducer<unknown>)(now, action),
    ]),
  )
  const { store, actions, run } = startStore(started, ...tasks)
  const seen = <A extends Action>(...types: string[]) =>
    actions.filter((action): action is A => types.includes(action.type))

  return {
    store,
    actions,
    run,
    /** Changes what the services answer from now on. */
    answers: answers ?? {},
    /** Runs a request to its end; rejects when it fails. */
    request: <P, R>(type: RequestType<P, R>, ...params: ParamsAndMeta<P>) =>
      run(() => runAsyncSaga(type, ...params)),
    signIn: (id: string) =>
      store.dispatch({
        type: successType(authActions.LOGIN_LOCAL),
        payload: { token: token(600, { id }), refreshToken: token(600, { id }) },
      } as Action),
    /** "PUT /user/users/u1" and the body, in order. */
    sent: () => requests.map(({ method, url, body }) => [`${method} ${pathOf(url)}`, body]),
    /** The descriptions of the toasts, but for those of `errors`. */
    toasts: () =>
      seen<Action<{ notification: ToastNotification }>>(commonActions.ADD_NOTIFICATION).map(
        ({ notification }) => notification.description,
      ),
    /** The text of each failure, and whether it is shown as a toast. */
    errors: () =>
      seen<AddErrorAction>(commonActions.ADD_ERROR).map(({ error, global }) => [
        error instanceof Error ? error.message : error,
        global,
      ]),
    /** The route and parameters of each page that was opened. */
    opened: () =>
      seen<Action<{ params: NavigateParams }>>(
        navigationActions.NAVIGATE,
        navigationActions.PUSH,
      ).map(({ params }) => [params.route, params.params]),
  }
}
