import { Record, type RecordOf } from 'immutable'
import type { game as gameSchema } from '#/core/cms/operations/home'
import { requestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'

export type Game = ReturnType<typeof gameSchema>

export const gamesActions = {
  GET_ALL_GAMES: requestType<undefined, readonly Game[]>('GET_ALL_GAMES'),
}

interface GameFields {
  games: readonly Game[]
}

type GameState = RecordOf<GameFields>

declare module '#/core/store/state' {
  interface RootState {
    game: GameState
  }
}

const GameState = Record<GameFields>({ games: [] })

export const game = slice(GameState(), (on) => {
  on(gamesActions.GET_ALL_GAMES, (state, games) => state.set('games', games))
})

export const selectGames = (state: RootState) => state.game.games
