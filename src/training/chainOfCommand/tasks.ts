/*
 * Fetches the chain of command from the CMS and passes the entries on to the slice.
 */
import { put } from 'typed-redux-saga'
import { CmsService } from '#/core/cms/CmsService'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { chainOfCommandActions } from '#/training/chainOfCommand/slice'

/** An empty response keeps the current list. */
export const getChainOfCommand = new AsyncSaga(
  chainOfCommandActions.GET_CHAIN_OF_COMMAND,
  function* (): SagaGenerator {
    const { data } = yield* CmsService.getChainOfCommand()
    // The slice replaces its list with whatever success carries, so an empty one would wipe the
    // entries already on screen.
    if (data.length) yield* put(getChainOfCommand.success(data))
  },
)

export function* chainOfCommandSagas(): SagaGenerator {
  yield* latestRequest(getChainOfCommand)
}
