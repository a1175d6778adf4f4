import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import { chainOfCommandActions } from '#/training/chainOfCommand/requests'
import type { ChainOfCommandEntry } from '#/training/records'

interface ChainOfCommandFields {
  chainOfCommand: readonly ChainOfCommandEntry[]
}

type ChainOfCommandState = RecordOf<ChainOfCommandFields>

declare module '#/core/store/state' {
  interface RootState {
    chainOfCommand: ChainOfCommandState
  }
}

const ChainOfCommandState = Record<ChainOfCommandFields>({ chainOfCommand: [] })

export const chainOfCommand = slice(ChainOfCommandState(), (on) => {
  on(chainOfCommandActions.GET_CHAIN_OF_COMMAND, (state, entries) =>
    state.set('chainOfCommand', entries),
  )
})
