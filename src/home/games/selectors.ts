import type { RootState } from '#/core/store/state'

export const selectGames = (state: RootState) => state.game.games
