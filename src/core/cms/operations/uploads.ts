import { call, delay, race, select } from 'typed-redux-saga'
import { failIfUserChanged } from '#/core/api/failIfUserChanged'
import { chatMessage } from '#/core/api/operations/chats'
import { type User, user } from '#/core/api/user'
import { selectAuthUserToken } from '#/core/auth/selectors'
import { ChatMessageCache } from '#/core/chats/ChatMessageCache'
import { newCms } from '#/core/cms/content'
import { HttpFailure } from '#/core/http/HttpFailure'
import type { HttpResponse } from '#/core/http/HttpRequests'
import { HttpService } from '#/core/http/HttpService'
import { isRecord } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { type FilePart, files } from '#/platform/files'

export interface PickedPicture {
  uri: string
  /** "image", say. */
  type: string
  mimeType?: string
}

export interface Attachment {
  uri: string
  name: string
  /** The two halves of the media type. */
  type: string
  extension: string
}

const MINUTE = 60_000
const MEGABYTE = 1_000_000

/**
 * Sends a form: the content service reads the access token from one of its parts or from the address.
 * Without a response it fails after a minute, and half a minute more for each megabyte.
 */
function* upload<T>(
  url: string,
  parts: Record<string, string | FilePart | null>,
  send: (form: FormData) => SagaGenerator<T>,
): SagaGenerator<T> {
  const form = new FormData()
  let size = 0
  for (const [name, part] of Object.entries(parts)) {
    const value = typeof part === 'object' && part ? yield* call(files.part, part) : (part ?? '')
    if (typeof value === 'object') size += value.size
    form.append(name, value)
  }
  const { answer } = yield* race({
    answer: call(send, form),
    late: delay(MINUTE + (size / MEGABYTE) * (MINUTE / 2)),
  })
  if (!answer) throw new HttpFailure(url)
  return answer
}

function* changeAvatar(
  userId: string,
  change: string,
  parts: Record<string, string | FilePart | null>,
): SagaGenerator<HttpResponse<User>> {
  const url = newCms(encoded`user-avatar/${userId}/` + change)
  const { status, data } = yield* upload(url, parts, (form) =>
    failIfUserChanged(HttpService.postFormData(url, form)),
  )
  return { status, data: user(data) }
}

export const uploads = {
  /** Answers the updated user. */
  *setUserAvatar(
    userId: string,
    { uri, type, mimeType }: PickedPicture,
  ): SagaGenerator<HttpResponse<User>> {
    const extension = /\.(\w+)$/.exec(uri)?.[1] ?? ''
    const file = { uri, type: mimeType ?? '', name: `${type}_file.${extension}` }
    return yield* changeAvatar(userId, 'upload', {
      file,
      token: yield* select(selectAuthUserToken),
    })
  },

  /** Answers the updated user. */
  *removeUserAvatar(userId: string, filename: string): SagaGenerator<HttpResponse<User>> {
    return yield* changeAvatar(userId, 'remove', {
      token: yield* select(selectAuthUserToken),
      filename,
    })
  },

  *sendMessageWithAttachment(
    { uri, name, type, extension }: Attachment,
    chatroomId: string,
    token: string | null,
    message: string,
  ): SagaGenerator<HttpResponse<ReturnType<typeof chatMessage>>> {
    const file = { uri, type: `${type}/${extension}`, name }
    const url = newCms('chatroom-files/upload')
    const parts = { file, chatroomId, token, message }
    const { status, data: answer } = yield* upload(url, parts, (form) =>
      ChatMessageCache.sendMessage(url, form, false),
    )
    const sent = isRecord(answer) && isRecord(answer.data) ? answer.data : answer
    return { status, data: chatMessage(sent) }
  },
}

export const getUserAvatarUrl = (userId: string, fileName: string) =>
  newCms(encoded`user-avatar/${userId}/${fileName}`)

/**
 * The id of an attachment may hold slashes, which belong to the path. Throws for one that would lead
 * elsewhere, with the access token in the query.
 */
export function getChatroomAttachmentUrl(attachmentId: string, token: string | null) {
  const path = attachmentId.split('/').map((name) => encoded`/${name}`)
  return newCms(`chatroom-files${path.join('')}${encoded`?token=${token ?? ''}`}`)
}
