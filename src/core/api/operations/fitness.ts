import { get, post } from '#/core/api/backend'
import { list, nothing } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'

export const fitness = {
  getIftAttempts: (userId: string) => get(list, encoded`/user/users/${userId}/iftAttempts`),
  createIftAttempts: (userId: string, attempt: object) =>
    post(nothing, encoded`/user/users/${userId}/iftAttempts`, attempt),
}
