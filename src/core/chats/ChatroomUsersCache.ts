import { select } from 'typed-redux-saga'
import { selectAuthUserToken } from '#/core/auth/selectors'
import type { HttpResponse } from '#/core/http/HttpRequests'
import { HttpService } from '#/core/http/HttpService'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/**
 * Sends every request about the members of a chatroom, so that it can keep cached members up to date.
 * There is no cache yet.
 */
export const ChatroomUsersCache = {
  getCachedChatroomUsers: (roomId: string, url: string) =>
    ChatroomUsersCache.getChatroomUsersFromDb(roomId, url),

  *getChatroomUsersFromDb(_roomId: string, url: string): SagaGenerator<HttpResponse> {
    return yield* HttpService.get(url, {}, yield* select(selectAuthUserToken))
  },

  *createChatroomUser(
    url: string,
    _roomId: string,
    body: { status: string; userId: string },
  ): SagaGenerator<HttpResponse> {
    return yield* HttpService.post(url, body, {}, yield* select(selectAuthUserToken))
  },

  *deleteChatroomUser(url: string, _roomId: string, _userId: string): SagaGenerator<HttpResponse> {
    return yield* HttpService.delete(url, {}, yield* select(selectAuthUserToken))
  },
}
