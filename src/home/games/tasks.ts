import { put } from 'typed-redux-saga'
import { CmsService } from '#/core/cms/CmsService'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { noLoadingOverlay } from '#/core/requests/request'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { gamesActions } from '#/home/games/slice'

const getAllGames = new AsyncSaga(
  gamesActions.GET_ALL_GAMES,
  function* (): SagaGenerator {
    const { data } = yield* CmsService.getGames()
    yield* put(getAllGames.success(data))
  },
  noLoadingOverlay,
).catchWith('Error getting games')

export function* gameSagas(): SagaGenerator {
  yield* latestRequest(getAllGames)
}
