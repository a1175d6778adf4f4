import { useCallback, useRef } from 'react'
import { useStore } from 'react-redux'
import type { Store } from 'redux'
import { backendUrl, parseResponse } from '#/core/api/backend'
import { authActions } from '#/core/auth/actions'
import { selectSessionUserId } from '#/core/auth/selectors'
import {
  NOTIFICATION_TYPES,
  notificationAction,
  removeNotification,
  type ToastNotification,
} from '#/core/common/actions'
import { createSeenFailuresSelector } from '#/core/common/selectors'
import { responseStatus } from '#/core/http/HttpFailure'
import { HttpRequests, type HttpResponse, type Token } from '#/core/http/HttpRequests'
import type { Schema } from '#/core/http/schemas'
import type { Query } from '#/core/http/url'
import {
  hashKey,
  type QueryKey,
  queryClient,
  type UseMutationOptions,
  type UseQueryOptions,
  useMutation,
  useQuery,
} from '#/core/queries/queries'
import { inBackground, request } from '#/core/requests/request'
import { type Outcome, Run } from '#/core/requests/runs'
import type { RootState } from '#/core/store/state'

/**
 * Calls the backend with the access token of the signed-in user and returns the answer's `data`. After a
 * 401 the token is renewed and the call repeated once. Put values into a path with `encoded`.
 */
export interface BackendClient {
  get<T>(schema: Schema<T>, path: string, query?: Query): Promise<T>
  post<T>(schema: Schema<T>, path: string, body?: unknown): Promise<T>
  put<T>(schema: Schema<T>, path: string, body?: unknown): Promise<T>
  delete<T>(schema: Schema<T>, path: string, query?: Query): Promise<T>
}

/** For calls that the two hooks below don't cover, such as the pages of `useInfiniteQuery`. */
export function useBackend(): BackendClient {
  const store = useStore<RootState>()
  const call = async <T>(schema: Schema<T>, send: (token: Token) => Promise<HttpResponse>) =>
    parseResponse(schema, await sendWithToken(store, send)).data.data
  const { getRequest, postRequest, putRequest, deleteRequest } = HttpRequests
  return {
    get: (schema, path, query) =>
      call(schema, (token) => getRequest(backendUrl(path), query, token)),
    post: (schema, path, body) =>
      call(schema, (token) => postRequest(backendUrl(path), body, {}, token)),
    put: (schema, path, body) =>
      call(schema, (token) => putRequest(backendUrl(path), body, {}, token)),
    delete: (schema, path, query) =>
      call(schema, (token) => deleteRequest(backendUrl(path), query, token)),
  }
}

/** After a 401 it renews the access token and sends once more. */
async function sendWithToken(
  store: Store<RootState>,
  send: (token: Token) => Promise<HttpResponse>,
) {
  const session = () => {
    const state = store.getState()
    return { token: state.auth.token, userId: selectSessionUserId(state) }
  }
  // Read for each call: a token captured while drawing can have expired or be another user's.
  const { token, userId } = session()
  try {
    return await send(token)
  } catch (error) {
    if (responseStatus(error) !== 401 || !userId) throw error
    // Unless another call has renewed it since.
    if (session().token === token) await renewToken(store)
    const renewed = session()
    if (renewed.token === token || renewed.userId !== userId) throw error
    return send(renewed.token)
  }
}

let renewal: Promise<Outcome> | undefined

/** Calls that fail together share one renewal: a second request would cancel the first. */
async function renewToken({ dispatch }: Store<RootState>) {
  renewal ??= new Promise<Outcome>((resolve) => {
    const run = new Run()
    dispatch({ ...request(authActions.REFRESH_TOKEN, undefined, inBackground), run })
    run.onSettled(resolve)
  }).finally(() => {
    renewal = undefined
  })
  const { error } = await renewal
  // Queries repeat what failed without a network, but no 401.
  if (error) throw error.error
}

/** Reads a whole body, not only its `data`, from any service, without a token. */
export async function getPublic<T>(schema: Schema<T>, url: string, query?: Query) {
  return schema((await HttpRequests.getRequest(url, query)).data)
}

/**
 * Reads from the backend through the query cache:
 *
 *     useBackendQuery(['unitQRCodes'], (backend) => backend.get(listOf(qrCode), '/recruiting/qrs/unit'))
 */
export function useBackendQuery<Answer, Data = Answer>(
  queryKey: QueryKey,
  read: (backend: BackendClient) => Promise<Answer>,
  options?: Omit<UseQueryOptions<Answer, Error, Data, QueryKey>, 'queryKey' | 'queryFn'>,
) {
  const backend = useBackend()
  return useQuery({ ...options, queryKey, queryFn: () => read(backend) })
}

/**
 * Cancels what is loading before it loads again: a first load that began before the change would be
 * awaited instead of repeated, and its old data would stay.
 */
export async function refetchStale(queryKey: QueryKey) {
  await queryClient.cancelQueries({ queryKey })
  await queryClient.invalidateQueries({ queryKey })
}

interface Toast {
  title?: string
  description?: string
}

/** What a mutation remembers from when it was sent. */
interface Sent {
  sentBy: string | null
  seenFailures: Iterable<ToastNotification>
}

interface BackendMutationOptions<Answer, Params>
  extends Pick<UseMutationOptions<Answer, Error, Params>, 'gcTime' | 'scope'> {
  /** Keys, or beginnings of keys, of the queries that this change makes stale. */
  invalidates?: readonly QueryKey[]
  successToast?: Toast
  errorToast?: Toast | ((error: Error) => Toast)
  /** For searches: a failure shows no toast once a newer call was made or `reset` was called. */
  latestOnly?: boolean
  onSuccess?: (answer: Answer, params: Params) => void
  onError?: (error: Error, params: Params) => void
}

/**
 * Changes something at the backend, or reads on demand:
 *
 *     useBackendMutation(
 *       ['createUnitQrCode'],
 *       (backend, form: UnitQrCodeForm) => backend.post(qrCode, '/recruiting/qrs/unit', form),
 *       { invalidates: [['unitQRCodes']], errorToast: { title: 'QR Generation Error' }, onSuccess },
 *     )
 *
 * Nothing in `options` runs when another user has signed in, or nobody, before the answer came.
 * `mutate` ignores a call that is being sent already: the second tap of a double tap can come before
 * the button is disabled.
 */
export function useBackendMutation<Answer, Params = void>(
  mutationKey: QueryKey,
  send: (backend: BackendClient, params: Params) => Promise<Answer>,
  options: BackendMutationOptions<Answer, Params> = {},
) {
  const {
    invalidates = [],
    successToast,
    errorToast,
    latestOnly,
    onSuccess,
    onError,
    ...rest
  } = options
  const backend = useBackend()
  const store = useStore<RootState>()
  const userId = () => selectSessionUserId(store.getState())

  const request = hashKey(mutationKey)
  function show(type: 'POSITIVE' | 'NEGATIVE', toast: Toast | undefined) {
    if (!toast) return
    const { title, description = '' } = toast
    const failureOf = type === 'NEGATIVE' ? request : undefined
    store.dispatch(
      notificationAction({ type: NOTIFICATION_TYPES[type], title, description, failureOf }),
    )
  }

  const sending = useRef<{ params: Params }>(null)
  const { mutate, reset, ...mutation } = useMutation<Answer, Params, Error, Sent>({
    ...rest,
    mutationKey,
    mutationFn: (params) => send(backend, params),
    onMutate: () => ({
      sentBy: userId(),
      seenFailures: createSeenFailuresSelector(request)(store.getState()),
    }),
    onSuccess(answer, params, { sentBy, seenFailures }) {
      if (sentBy !== userId()) return
      for (const toast of seenFailures) store.dispatch(removeNotification(toast))
      for (const queryKey of invalidates) void refetchStale(queryKey)
      show('POSITIVE', successToast)
      onSuccess?.(answer, params)
    },
    onError(error, params, context) {
      if (context?.sentBy !== userId()) return
      const isReplaced = latestOnly && sending.current?.params !== params
      if (!isReplaced)
        show('NEGATIVE', typeof errorToast === 'function' ? errorToast(error) : errorToast)
      onError?.(error, params)
    },
    onSettled(_answer, _error, params) {
      if (sending.current?.params === params) sending.current = null
    },
  })
  const mutateOnce: typeof mutate = useCallback(
    (...call) => {
      const [params] = call as [Params]
      if (sending.current && hashKey([sending.current.params]) === hashKey([params])) return
      sending.current = { params }
      mutate(...call)
    },
    [mutate],
  )
  const resetSearch = useCallback(() => {
    sending.current = null
    reset()
  }, [reset])
  return { ...mutation, mutate: mutateOnce, reset: latestOnly ? resetSearch : reset }
}
