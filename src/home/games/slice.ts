import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { Game } from '#/home/games/records'
import { gamesActions } from '#/home/games/requests'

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
