import { call, select } from 'typed-redux-saga'
import { failIfUserChanged } from '#/core/api/failIfUserChanged'
import { chatMessage } from '#/core/api/operations/chats'
import { type User, user } from '#/core/api/user'
import { selectAuthUserToken } from '#/core/auth/selectors'
import { ChatMessageCache } from '#/core/chats/ChatMessageCache'
import { newCms } from '#/core/cms/content'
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

/** The content service reads the access token from a part of the form or from the address. */
function* form(parts: Record<string, string | FilePart | null>): SagaGenerator<FormData> {
  const data = new FormData()
  for (const [name, part] of Object.entries(parts))
    data.append(
      name,
      typeof part === 'object' && part ? yield* call(files.part, part) : (part ?? ''),
    )
  return data
}

function* changeAvatar(
  userId: string,
  change: string,
  parts: Record<string, string | FilePart | null>,
): SagaGenerator<HttpResponse<User>> {
  const url = newCms(encoded`user-avatar/${userId}/` + change)
  const body = yield* form(parts)
  const { status, data } = yield* failIfUserChanged(HttpService.postFormData(url, body))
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
    const body = yield* form({ file, chatroomId, token, message })
    const url = newCms('chatroom-files/upload')
    const { status, data: answer } = yield* ChatMessageCache.sendMessage(url, body, false)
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
