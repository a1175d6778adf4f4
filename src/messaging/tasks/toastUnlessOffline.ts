import { put, select } from 'typed-redux-saga'
import { addError } from '#/core/common/actions'
import { selectIsOnline } from '#/core/common/selectors'
import { connection } from '#/core/http/HttpRequests'
import type { RequestAction } from '#/core/requests/request'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/**
 * An error handler with this text. Without a network, background requests show no toast: there is
 * nothing that the user could do.
 */
export const toastUnlessOffline = (error: string) =>
  function* (_: unknown, { type, meta }: RequestAction): SagaGenerator {
    const isOnline = (yield* select(selectIsOnline)) && !connection.isLost
    const isToast = meta?.globalErrors === true || isOnline
    yield* put(addError({ id: type, global: isToast, error }))
  }
