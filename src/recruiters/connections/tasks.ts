/*
 * Carries out the connection requests against the backend and reports the outcome through success
 * actions, toasts and errors. The success payloads feed the reducer, which keeps the list. A new
 * connection triggers a reload of the whole list, while accepting, removing and updating change
 * single records. Signing in and editing a recruit also reload it, and a successful update goes on
 * to the chatroom prompt. The registration at the end decides which requests may cancel each
 * other.
 */
import { put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { authActions } from '#/core/auth/actions'
import { ownId } from '#/core/auth/currentUser'
import { selectIsAuthenticated } from '#/core/auth/selectors'
import { successToast } from '#/core/common/actions'
import { responseErrorText, responseStatus } from '#/core/http/HttpFailure'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { refetchIfStale } from '#/core/requests/refetchIfStale'
import { everyRequest, everySuccess, latestRequest } from '#/core/requests/register'
import { inBackground, noLoadingOverlay, request } from '#/core/requests/request'
import { SagaError } from '#/core/requests/SagaError'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { userActions } from '#/profile/requests'
import { connectionCodeSelector } from '#/profile/selectors'
import { triggerATPPrompt } from '#/recruiters/connections/atpPrompt'
import { userConnectionStatus, userRelationshipTypes } from '#/recruiters/connections/records'
import { userConnectionActions } from '#/recruiters/connections/requests'
import { selectConnections } from '#/recruiters/connections/selectors'

const toast = (description: string) => successToast('Success', description)

const refusal = (message: string) => new SagaError({ title: 'Error', message })

export const initiateConnection = new AsyncSaga(
  userConnectionActions.INITIATE_CONNECTION,
  function* ({ params }): SagaGenerator {
    // Typed codes with dashes or spaces and scanned links all come through here: "3100 4420 0101"
    // becomes 310044200101. The length is checked after this step, and the comparison with the
    // user's own code relies on it as well.
    const code = params.code.replace(/[^0-9]/g, '')
    if (code.length !== 12) throw refusal('Connection Code is not valid')
    if (code === (yield* select(connectionCodeSelector)))
      throw refusal('Connection Code cannot be identical to yours')

    const { status } = (yield* ApiService.initiateConnection(
      yield* ownId(),
      code,
      userRelationshipTypes.GENERAL,
    )).data.data
    const isAccepted = status === userConnectionStatus.ACCEPTED
    yield* put(toast(isAccepted ? 'Connection request accepted' : 'Connection is pending approval'))
    yield* put(initiateConnection.success({ isAccepted }))
    // The response is not a complete connection record, so the list is reloaded.
    yield* put(request(initiateGetConnections.REQUEST, undefined, noLoadingOverlay))
  },
).catch(function* (error): SagaGenerator {
  // The refusals thrown above carry no response status, so they pass both tests and are rethrown
  // unchanged. Only a 409 or a 404 is translated, with the backend's own text preferred.
  const status = responseStatus(error)
  if (status === 409) throw refusal(responseErrorText(error) || 'Connection already requested')
  if (status === 404) throw refusal(responseErrorText(error) || 'Invalid connection code')
  throw error
})

export const getConnections = new AsyncSaga(
  userConnectionActions.GET_CONNECTIONS,
  function* (): SagaGenerator {
    const id = yield* ownId()
    // The selector lets the helper notice that the stored list changed during the request. An
    // answer from before a removal would otherwise bring the removed row back.
    const { data } = (yield* refetchIfStale(selectConnections, () => ApiService.getConnections(id)))
      .data
    // Entries with a missing or empty profile are dropped, since they name nobody the lists could
    // show.
    const connections = data.filter(({ profile }) => profile && Object.keys(profile).length > 0)
    yield* put(getConnections.success({ connections }))
  },
).catch(function* (error): SagaGenerator {
  const reason = error instanceof Error ? error.message : String(error)
  yield* put(getConnections.error(`Error getting connections: ${reason}`, false))
})

/** A separate request type: takeLatest would cancel a GET_CONNECTIONS that is still running. */
const initiateGetConnections = new AsyncSaga(
  userConnectionActions.INITIATE_GET_CONNECTIONS,
  function* (): SagaGenerator {
    // Signed out, nothing is fetched, but success is still put so that whoever waits for this
    // request is released.
    if (yield* select(selectIsAuthenticated))
      yield* getConnections.saga({
        type: getConnections.REQUEST,
        params: undefined,
        meta: inBackground,
      })
    yield* put(initiateGetConnections.success())
  },
)

export const acceptConnection = new AsyncSaga(
  userConnectionActions.ACCEPT_CONNECTION,
  function* ({ params: { connectionId } }): SagaGenerator {
    const { data } = yield* ApiService.acceptConnection(yield* ownId(), connectionId)
    yield* put(acceptConnection.success(data.data))
    yield* put(toast('You are now connected'))
  },
).catchWith('Error accepting connection')

export const removeConnection = new AsyncSaga(
  userConnectionActions.REMOVE_CONNECTION,
  function* ({ params: { connectionId } }): SagaGenerator {
    yield* ApiService.removeConnection(yield* ownId(), connectionId)
    // The backend's answer is not used; the reducer removes the record whose sort equals this id.
    yield* put(removeConnection.success({ id: connectionId }))
    yield* put(toast('Connection was removed'))
  },
).catchWith('Error removing connection')

export const updateConnection = new AsyncSaga(
  userConnectionActions.UPDATE_CONNECTION,
  function* ({ params }): SagaGenerator {
    const { userId, connectionId, relationshipType, awaitingTraining, showNotification } = params
    const { data } = yield* ApiService.updateConnection(userId, connectionId, relationshipType)
    // The flag is not part of the backend's answer. It is copied from the parameters because the
    // chatroom prompt starts from this success action and sees nothing but its payload. Left out,
    // it counts as false there, which can lead to an offer to remove the recruit.
    yield* put(
      updateConnection.success({ connection: data.data, isAwaitingTraining: awaitingTraining }),
    )
    if (showNotification) yield* put(toast('Connection was updated'))
  },
).catchWith('Error updating connection')

/**
 * Runs the saga directly instead of dispatching a request, so the takeLatest registration below
 * does not apply to it.
 */
function* reload(): SagaGenerator {
  yield* initiateGetConnections.saga({
    type: initiateGetConnections.REQUEST,
    params: undefined,
    meta: noLoadingOverlay,
  })
}

export function* connectionSagas(): SagaGenerator {
  yield* everySuccess(authActions.INIT_AUTH, reload)
  // The reducer has already patched the edited recruit in the list; this fetches the backend's
  // version afterwards.
  yield* everySuccess(userActions.UPDATE_RECRUIT, reload)
  yield* latestRequest(initiateGetConnections, initiateConnection, getConnections)
  // takeLatest would cancel the first of two quick removals and leave its row in the list.
  yield* everyRequest(removeConnection, acceptConnection, updateConnection)
  // The success payload has the shape of the prompt's parameters, so it is handed over as it is.
  yield* everySuccess(userConnectionActions.UPDATE_CONNECTION, ({ payload: params }) =>
    triggerATPPrompt.saga({ type: triggerATPPrompt.REQUEST, params }),
  )
}
