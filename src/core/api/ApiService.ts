import { geolocateUser } from '#/core/api/geolocateUser'
import { auth } from '#/core/api/operations/auth'
import { chats } from '#/core/api/operations/chats'
import { connections } from '#/core/api/operations/connections'
import { fitness } from '#/core/api/operations/fitness'
import { flights } from '#/core/api/operations/flights'
import { leaderboard } from '#/core/api/operations/leaderboard'
import { leads } from '#/core/api/operations/leads'
import { notifications } from '#/core/api/operations/notifications'
import { profile } from '#/core/api/operations/profile'
import { userTraining } from '#/core/api/operations/training'

/**
 * The backend client for sagas, one operation per endpoint:
 * `const { data: body } = yield* ApiService.getConnections(userId)`, then `body.data`.
 *
 * Each feature has its own file in `operations/`. To type a response, replace its `record` or `list`
 * there by a schema, and export the type from the feature (see `core/http/schemas.ts`).
 */
export const ApiService = {
  ...auth,
  ...chats,
  ...connections,
  ...fitness,
  ...flights,
  ...leaderboard,
  ...leads,
  ...notifications,
  ...profile,
  ...userTraining,
  geolocateUser,
}
