import { requestType } from '#/core/requests/requestType'
import type { Game } from '#/home/games/records'

export const gamesActions = {
  GET_ALL_GAMES: requestType<undefined, readonly Game[]>('GET_ALL_GAMES'),
}
