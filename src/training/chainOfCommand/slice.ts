/*
 * Keeps the chain of command in an immutable record that starts with an empty list.
 */
import { Record, type RecordOf } from 'immutable'
import { requestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'
import type { ChainOfCommandEntry } from '#/training/records'

export const chainOfCommandActions = {
  GET_CHAIN_OF_COMMAND: requestType<undefined, readonly ChainOfCommandEntry[]>(
    'GET_CHAIN_OF_COMMAND',
  ),
}

interface ChainOfCommandFields {
  chainOfCommand: readonly ChainOfCommandEntry[]
}

type ChainOfCommandState = RecordOf<ChainOfCommandFields>

/**
 * Merges the slice's key into the shared root state type, so selectors can read it with its type.
 */
declare module '#/core/store/state' {
  interface RootState {
    chainOfCommand: ChainOfCommandState
  }
}

const ChainOfCommandState = Record<ChainOfCommandFields>({ chainOfCommand: [] })

export const chainOfCommand = slice(ChainOfCommandState(), (on) => {
  // The answer replaces the whole list; nothing is merged with the former entries.
  on(chainOfCommandActions.GET_CHAIN_OF_COMMAND, (state, entries) =>
    state.set('chainOfCommand', entries),
  )
})

export const selectChainOfCommand = (state: RootState) => state.chainOfCommand.chainOfCommand
