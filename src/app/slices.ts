import * as careers from '#/app/slices/careers'
import * as core from '#/app/slices/core'
import * as fitness from '#/app/slices/fitness'
import * as flights from '#/app/slices/flights'
import * as home from '#/app/slices/home'
import * as leaderboard from '#/app/slices/leaderboard'
import * as leads from '#/app/slices/leads'
import * as messaging from '#/app/slices/messaging'
import * as profile from '#/app/slices/profile'
import * as qrcodes from '#/app/slices/qrcodes'
import * as recruiters from '#/app/slices/recruiters'
import * as training from '#/app/slices/training'
import type { Slices } from '#/core/store/rootReducer'
import type { PersistedSlice } from '#/core/store/storedSlice'

export const slices: Slices = {
  ...careers,
  ...core,
  ...fitness,
  ...flights,
  ...home,
  ...leaderboard,
  ...leads,
  ...messaging,
  ...profile,
  ...qrcodes,
  ...recruiters,
  ...training,
}

/**
 * The slices that the device keeps across restarts. They hold what their initial state shows
 * (records, lists, maps), and plain data inside that.
 */
export const persisted: { [slice in keyof Slices]?: PersistedSlice } = {
  auth: {
    secrets: ['token', 'refreshToken', 'localRefreshToken', 'localAuthToken'],
    // Holds the password of an account being created.
    notPersisted: ['accountCreationDetails'],
  },
  awaitingTraining: {
    personal: true,
    notPersisted: ['isProgressLoaded'],
    large: ['weightLog', 'ptHistory'],
  },
  flight: { personal: true },
  fourteenWeekWorkoutStore: { personal: true, notPersisted: ['beginnerWorkoutPdf'] },
  navigation: {},
  offlineQueue: {},
  permissions: {},
  referral: { personal: true, notPersisted: ['piiData', 'searchText'], large: ['referrals'] },
  user: { personal: true },
}
