import type { Answered } from '#/core/api/answers'
import { geolocateUser } from '#/core/api/geolocateUser'
import { achievements } from '#/core/api/operations/achievements'
import { auth } from '#/core/api/operations/auth'
import { chats } from '#/core/api/operations/chats'
import { flights } from '#/core/api/operations/flights'
import { leads } from '#/core/api/operations/leads'
import { notifications } from '#/core/api/operations/notifications'
import { users } from '#/core/api/operations/users'

const operations = {
  ...auth,
  ...users,
  ...leads,
  ...chats,
  ...notifications,
  ...achievements,
  ...flights,
}

/**
 * The backend, one operation an endpoint, each a step of a task:
 * `const { data: answer } = yield* ApiService.getConnections(userId)`, then `answer.data`.
 */
export const ApiService = { ...(operations as Answered<typeof operations>), geolocateUser }
