import { careerSlices } from '#/app/slices/careers'
import { coreSlices } from '#/app/slices/core'
import { fitnessSlices } from '#/app/slices/fitness'
import { flightSlices } from '#/app/slices/flights'
import { homeSlices } from '#/app/slices/home'
import { leaderboardSlices } from '#/app/slices/leaderboard'
import { leadSlices } from '#/app/slices/leads'
import { messagingSlices } from '#/app/slices/messaging'
import { profileSlices } from '#/app/slices/profile'
import { qrCodeSlices } from '#/app/slices/qrcodes'
import { recruiterSlices } from '#/app/slices/recruiters'
import { trainingSlices } from '#/app/slices/training'
import type { Slices } from '#/core/store/rootReducer'
import type { PersistedSlice } from '#/core/store/storedSlice'

export const slices: Slices = {
  ...careerSlices,
  ...coreSlices,
  ...fitnessSlices,
  ...flightSlices,
  ...homeSlices,
  ...leaderboardSlices,
  ...leadSlices,
  ...messagingSlices,
  ...profileSlices,
  ...qrCodeSlices,
  ...recruiterSlices,
  ...trainingSlices,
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
  awaitingTraining: { personal: true, notPersisted: ['isProgressLoaded'] },
  flight: { personal: true },
  navigation: {},
  offlineQueue: {},
  permissions: {},
  referral: { personal: true, notPersisted: ['piiData'] },
  user: { personal: true },
}
