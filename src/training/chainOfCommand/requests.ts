/*
 * Declares a request that takes no parameters and is answered with a read-only list of entries.
 */
import { requestType } from '#/core/requests/requestType'
import type { ChainOfCommandEntry } from '#/training/records'

export const chainOfCommandActions = {
  GET_CHAIN_OF_COMMAND: requestType<undefined, readonly ChainOfCommandEntry[]>(
    'GET_CHAIN_OF_COMMAND',
  ),
}
