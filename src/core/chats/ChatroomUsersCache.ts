/*
 * Reads, adds and removes the members of a chatroom at the backend, and mirrors the outcome in one
 * device entry per room. A cached read falls back to a request when readCurrent rejects the entry,
 * which depends on the entry that ChatMessageCache keeps for the same room. Fetched lists replace
 * the entry, while an added or removed member edits the list already held.
 */
import isEqual from 'fast-deep-equal'
import { call, select } from 'typed-redux-saga'
import { failIfUserChanged } from '#/core/api/failIfUserChanged'
import { selectAuthUserToken, selectSessionUserId } from '#/core/auth/selectors'
import { CHATROOM_USERS_KEY } from '#/core/cache/keys'
import { messageEntries } from '#/core/chats/ChatMessageCache'
import {
  type CachedAnswer,
  chatEntries,
  cursorAfter,
  type Item,
  isEntryValid,
  isItem,
} from '#/core/chats/chatEntries'
import { isDateBefore } from '#/core/dates/dates'
import { acceptStatus } from '#/core/http/acceptStatus'
import type { HttpResponse } from '#/core/http/HttpRequests'
import { HttpService } from '#/core/http/HttpService'
import { isRecord } from '#/core/http/schemas'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

const entries = chatEntries(CHATROOM_USERS_KEY)

/**
 * Gives an empty list for a missing entry or data that is no array, and drops members without a
 * text `id` and `sort`.
 */
const membersIn = (held: CachedAnswer | undefined) =>
  Array.isArray(held?.data) ? held.data.filter(isItem) : []

/** The cached list, unless it is older than the cached messages of the chat. */
async function readCurrent(roomId: string): Promise<CachedAnswer | undefined> {
  // Without a messages entry there is nothing to compare with, so the member list then counts as
  // outdated too.
  const [entry, messages] = await Promise.all([entries.read(roomId), messageEntries.read(roomId)])
  const isCurrent =
    entry &&
    isEntryValid(entry) &&
    messages &&
    isDateBefore(messages.lastUpdated, entry.lastUpdated)
  return isCurrent ? entry.data : undefined
}

/**
 * The answer without the time at which the user has last read the chat. Each request sets it anew, and
 * the list would never be equal to the one before.
 */
function withoutOwnReadTime(answer: Record<string, unknown>, userId: string | null): CachedAnswer {
  if (!Array.isArray(answer.data)) return answer as unknown as CachedAnswer
  const data = answer.data.map((member) => {
    // The underscore keeps user 1 from matching `user_11`, which also ends with 1.
    if (!isItem(member) || !member.sort.endsWith(`_${userId}`)) return member
    const { lastTimeMessageRead: _, ...own } = member as Item & { lastTimeMessageRead?: unknown }
    return own
  })
  return { ...answer, data }
}

/** Sends every request about the members of a chatroom, and keeps their lists on the device. */
export const ChatroomUsersCache = {
  *getCachedChatroomUsers(roomId: string, url: string): SagaGenerator<HttpResponse> {
    const data = yield* call(readCurrent, roomId)
    return data
      ? { status: 200, data }
      : yield* ChatroomUsersCache.getChatroomUsersFromDb(roomId, url)
  },

  // An equal list is not written. Once newer messages outdate the entry, readCurrent gives
  // undefined, which differs from the answer, so the same list is written again and gets a new
  // date.
  *getChatroomUsersFromDb(roomId: string, url: string): SagaGenerator<HttpResponse> {
    const token = yield* select(selectAuthUserToken)
    const response = yield* failIfUserChanged(HttpService.get(url, {}, token))
    if (!isRecord(response.data)) return response
    const data = withoutOwnReadTime(response.data, yield* select(selectSessionUserId))
    // An open chat asks every few seconds, and the list can be long.
    if (!isEqual(data, yield* call(readCurrent, roomId)))
      yield* call(entries.change, roomId, () => data)
    // The caller gets the list without the user's own read time, just as a cached read returns it.
    return { ...response, data }
  },

  *createChatroomUser(
    url: string,
    roomId: string,
    body: { status: string; userId: string },
  ): SagaGenerator<HttpResponse> {
    const token = yield* select(selectAuthUserToken)
    const response = yield* acceptStatus(409, HttpService.post(url, body, {}, token))
    const created = isRecord(response.data) ? response.data.data : undefined
    if (isItem(created))
      yield* call(entries.change, roomId, (held: CachedAnswer | undefined) => {
        // The new member goes first, so the cursor still follows the last member held; with none
        // held it follows the new one.
        const data = [created, ...membersIn(held)]
        return { data, lastKey: cursorAfter(data) }
      })
    return response
  },

  *deleteChatroomUser(url: string, roomId: string, userId: string): SagaGenerator<HttpResponse> {
    const token = yield* select(selectAuthUserToken)
    const response = yield* acceptStatus(404, HttpService.delete(url, {}, token))
    yield* call(entries.change, roomId, (held: CachedAnswer | undefined) => {
      const members = membersIn(held)
      const index = members.findIndex(({ sort }) => sort.endsWith(userId))
      // Undefined makes `change` write nothing, so the entry keeps its date.
      if (index < 0) return undefined
      const data = members.filter((_, at) => at !== index)
      // The removed member may be the one that the cursor names, so the cursor is built again from
      // the new last member. Without a cursor before, or without members left, it is null.
      return { data, lastKey: held?.lastKey ? (cursorAfter(data) ?? null) : null }
    })
    return response
  },
}
