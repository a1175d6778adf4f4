/*
 * Stores files sent to a chatroom and hands them out again. An upload saves the bytes and then
 * writes a message that carries the attachment id; a download uses that same id as its path. The
 * id begins with the room, which lets the download look up the room before it reads the file.
 */
import { type Caller, callerOf } from '../backend/callers.ts'
import { roomOf, writeMessage } from '../backend/rooms.ts'
import { fields, file, text } from '../server/check.ts'
import { type AuthGuard, anyone, get, post } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { Reply } from '../server/service.ts'
import { files } from '../store/files.ts'
import { timeKey } from '../store/records.ts'

const MB = 2 ** 20

/** The form carries the access token. */
const sender: AuthGuard<Caller> = ({ body }) => callerOf(String(Object(body).token))

export const chatFileEndpoints = [
  post(
    '/chatroom-files/upload',
    sender,
    fields({ file: file(50 * MB), chatroomId: text(), message: text(2000) }),
    ({ caller, body }) => {
      // Stands before files.put, so an error thrown here leaves no file behind.
      roomOf(body.chatroomId, caller.id)
      const { name, type, bytes } = body.file
      // The type must begin with image, video or file: 'file/pdf' passes, 'application/pdf' gets
      // 415.
      if (!/^(image|video|file)\/[\w.+-]+$/.test(type)) {
        throw new HttpError(415, 'Only pictures, videos and documents can be sent')
      }
      // Slashes in the name become dashes, so 'a/b.pdf' stays one segment, 'a-b.pdf'.
      const attachmentId = `${body.chatroomId}/${timeKey()}/${name.replace(/[/\\]/g, '-')}`
      files.put(`chat/${attachmentId}`, { type, bytes })
      const more = { attachmentId, attachmentType: type }
      return writeMessage(body.chatroomId, caller.user, body.message, more)
    },
  ),

  get('/chatroom-files/**', anyone, ({ path, query }) => {
    const caller = callerOf(query.get('token'))
    roomOf(path.rest.split('/')[0] ?? '', caller.id)
    const found = files.get(`chat/${path.rest}`)
    if (!found) throw new HttpError(404, 'There is no such file')
    // Documents are for saving: a page among them must not run beside the app.
    const isMedia = /^(image\/(?!svg)|video\/)/.test(found.type)
    // 'image/png' keeps its type; 'image/svg+xml' and 'file/pdf' go out as plain bytes.
    const type = isMedia ? found.type : 'application/octet-stream'
    return new Reply(200, type, found.bytes, 'private, max-age=31536000, immutable')
  }),
]
