import type { PageCursor } from '#/core/api/backend'
import { LocalCache } from '#/core/cache/LocalCache'
import { getDate, getDateIsoString, isDateAfter, subtractFromDate } from '#/core/dates/dates'
import { isRecord } from '#/core/http/schemas'
import { reporter } from '#/core/reporting/reporter'
import { parseJson } from '#/core/utils/parseJson'
import { build } from '#/platform/build'
import { createPromiseQueue } from '#/platform/promiseQueue'

/** One message or one member of a chat, as the backend sent it. */
export interface Item {
  id: string
  sort: string
}

/** What an entry holds, in the form of an answer of the backend. */
export interface CachedAnswer {
  data: unknown
  lastKey?: PageCursor | object | null
}

interface ChatCacheEntry {
  lastUpdated: string
  /** Of the app. */
  version: string
  data: CachedAnswer
}

const MAX_AGE_DAYS = 5

const isMessagesDataDateValid = (lastUpdated: string) =>
  isDateAfter(lastUpdated, subtractFromDate(getDate(), MAX_AGE_DAYS, 'days'))

export const isEntryValid = ({ lastUpdated, version }: ChatCacheEntry) =>
  Boolean(lastUpdated) && version === build.appVersion && isMessagesDataDateValid(lastUpdated)

export const isItem = (value: unknown): value is Item =>
  isRecord(value) && typeof value.id === 'string' && typeof value.sort === 'string'

/** The cursor of the page that follows these items. */
export function cursorAfter(items: readonly Item[]): PageCursor | undefined {
  const last = items.at(-1)
  return last && { id: { S: last.id }, sort: { S: last.sort } }
}

const enqueue = createPromiseQueue()

/** The chats' entries on the device under one prefix, by the chat's id. */
export function chatEntries(prefix: string) {
  const keyOf = (chatId: string) => `${prefix}_${chatId}`

  /** An unreadable entry counts as missing. */
  async function read(chatId: string): Promise<ChatCacheEntry | undefined> {
    const entry = parseJson(await LocalCache.get(keyOf(chatId)).catch(() => undefined))
    return isRecord(entry) && isRecord(entry.data)
      ? (entry as unknown as ChatCacheEntry)
      : undefined
  }

  return {
    read,

    /**
     * Writes the result of `update`, nothing for undefined. Changes of one entry run one after another,
     * so that none is lost. A failed write is only reported: the message that it follows has been
     * sent, and must not be sent again.
     */
    change: (
      chatId: string,
      update: (held: CachedAnswer | undefined) => CachedAnswer | undefined,
    ) =>
      enqueue(async () => {
        try {
          const data = update((await read(chatId))?.data)
          if (!data) return
          const entry = { lastUpdated: getDateIsoString(), version: build.appVersion, data }
          await LocalCache.set(keyOf(chatId), JSON.stringify(entry))
        } catch (error) {
          reporter.captureException(error)
        }
      }, keyOf(chatId)),
  }
}
