/*
 * Reads the list of entries out of its slice of the root state.
 */
import type { RootState } from '#/core/store/state'

export const selectChainOfCommand = (state: RootState) => state.chainOfCommand.chainOfCommand
