/*
 * Joins the endpoint lists of the sibling modules into one service under '/backend'. A request is
 * matched against the joined list in the order of the spreads, and what the handler returns goes
 * through wrap on its way out. Moving a spread can therefore change which handler answers a path
 * that two lists both fit.
 */
import { json, type Service } from '../server/service.ts'
import { achievementEndpoints } from './achievements.ts'
import { authEndpoints } from './auth.ts'
import { chatroomEndpoints } from './chatrooms.ts'
import { connectionEndpoints } from './connections.ts'
import { eventEndpoints } from './events.ts'
import { experienceEndpoints } from './experience.ts'
import { finderEndpoints } from './finder.ts'
import { flightEndpoints } from './flights.ts'
import { groupEndpoints } from './groups.ts'
import { iftEndpoints } from './ift.ts'
import { leaderboardEndpoints } from './leaderboard.ts'
import { leadEndpoints } from './leads.ts'
import { notificationEndpoints } from './notifications.ts'
import { orderEndpoints } from './orders.ts'
import { Paged } from './paged.ts'
import { profileEndpoints } from './profile.ts'
import { programTrainingEndpoints } from './programTraining.ts'
import { qrCodeEndpoints } from './qrCodes.ts'
import { securityEndpoints } from './security.ts'
import { signUpEndpoints } from './signUp.ts'

/** The first endpoint that fits answers, so named paths come before those with ':id'. */
export const backend: Service = {
  prefix: '/backend',
  // A Paged goes out as it stands; anything else is put under `data`. JSON drops a field that is
  // undefined, so a handler that returns nothing answers {"data":null}, while 0, false and '' stay
  // themselves.
  wrap: (result) => json(200, result instanceof Paged ? result : { data: result ?? null }),
  endpoints: [
    ...authEndpoints,
    ...signUpEndpoints,
    ...securityEndpoints,
    ...finderEndpoints,
    ...profileEndpoints,
    ...groupEndpoints,
    ...programTrainingEndpoints,
    ...eventEndpoints,
    ...experienceEndpoints,
    ...connectionEndpoints,
    ...notificationEndpoints,
    ...chatroomEndpoints,
    ...achievementEndpoints,
    ...leadEndpoints,
    ...leaderboardEndpoints,
    ...flightEndpoints,
    ...iftEndpoints,
    ...orderEndpoints,
    ...qrCodeEndpoints,
  ],
}
