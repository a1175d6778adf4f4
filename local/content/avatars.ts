import { accounts } from '../backend/accounts.ts'
import { type Caller, callerOf } from '../backend/callers.ts'
import { fields, file, text } from '../server/check.ts'
import { type AuthGuard, anyone, get, post } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { Reply } from '../server/service.ts'
import { files } from '../store/files.ts'
import { timeKey } from '../store/records.ts'
import { pictureType } from './pictures.ts'

const MB = 2 ** 20

/** The token comes as a part of the form, not as a header. */
const self: AuthGuard<Caller> = ({ body, path }) => {
  const { token } = fields({ token: text(4000) })(body, 'The form')
  const caller = callerOf(token)
  if (caller.id !== path.id) throw new HttpError(403, 'This record belongs to another user')
  return caller
}

export const avatarEndpoints = [
  post('/user-avatar/:id/upload', self, fields({ file: file(10 * MB) }), ({ caller, body }) => {
    const type = pictureType(body.file.bytes)
    if (!type) throw new HttpError(415, 'The file is not a picture')
    if (caller.user.avatar) files.remove(`avatar/${caller.user.avatar}`)
    // A new name for every picture, so that no copy of the last one is shown.
    const avatar = `${caller.id}/${timeKey()}.${type.slice('image/'.length)}`
    files.put(`avatar/${avatar}`, { type, bytes: body.file.bytes })
    return accounts.save({ ...caller, user: { ...caller.user, avatar } })
  }),

  post('/user-avatar/:id/remove', self, fields({ filename: text(2000) }), ({ caller, body }) => {
    const { avatar } = caller.user
    // The app may send the path of its own copy, which has the same file name.
    if (!avatar || avatar.split('/').at(-1) !== body.filename.split('/').at(-1)) {
      throw new HttpError(404, 'There is no such picture')
    }
    files.remove(`avatar/${avatar}`)
    return accounts.save({ ...caller, user: { ...caller.user, avatar: null } })
  }),

  get('/user-avatar/:id/:name', anyone, ({ path }) => {
    const picture = files.get(`avatar/${path.id}/${path.name}`)
    if (!picture) throw new HttpError(404, 'There is no such picture')
    return new Reply(200, picture.type, picture.bytes, 'public, max-age=31536000, immutable')
  }),
]
