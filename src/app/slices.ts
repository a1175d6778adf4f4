import { missing } from '#/app/missing'
import { careers } from '#/careers/slice'
import { amplitudeAnalytics } from '#/core/analytics/slice'
import { auth } from '#/core/auth/slice'
import { common } from '#/core/common/slice'
import { navigation } from '#/core/navigation/slice'
import { offlineQueue } from '#/core/offline/slice'
import { permissions } from '#/core/permissions/slice'
import { releaseVersionRecords } from '#/core/releases/slice'
import type { Slices } from '#/core/store/rootReducer'
import type { PersistedSlice } from '#/core/store/storedSlice'
import { transient } from '#/core/store/transient'
import { featureToggleStore } from '#/core/toggles/slice'
import { versionCheckStore } from '#/core/versions/slice'
import { flight } from '#/flights/slice'
import { bmt } from '#/flights/weeks/slice'
import { event } from '#/home/events/slice'
import { achievement } from '#/leaderboard/achievements/slice'
import { referral } from '#/leads/slice'
import { notification } from '#/messaging/notifications/slice'
import { message } from '#/messaging/slice'
import { user } from '#/profile/slice'
import { connect } from '#/recruiters/connections/slice'

/** Every slice of the state. To add one, put its reducer in the place of `missing`. */
const table = {
  achievement,
  amplitudeAnalytics,
  appQuestions: missing('home/questionnaire/slice'),
  auth,
  awaitingTraining: missing('training/slice'),
  bmt,
  bmtWorkoutStore: missing('fitness/bmtWorkout/slice'),
  careers,
  chainOfCommand: missing('training/chainOfCommand/slice'),
  common,
  connect,
  event,
  faqs: missing('home/faqs/slice'),
  featureToggleStore,
  fitnessProgramStore: missing('fitness/programs/slice'),
  fitnessPlanStore: missing('fitness/plans/slice'),
  flight,
  fourteenWeekWorkoutStore: missing('fitness/fourteenWeeks/slice'),
  game: missing('home/games/slice'),
  iftExercise: missing('fitness/iftExercise/slice'),
  iftForm: missing('fitness/iftForm/slice'),
  leaderboard: missing('leaderboard/slice'),
  link: missing('home/links/slice'),
  message,
  navigation,
  news: missing('home/news/slice'),
  notice: missing('home/notices/slice'),
  notification,
  offlineQueue,
  otherLinks: missing('training/otherLinks/slice'),
  ots: missing('flights/ots/slice'),
  permissions,
  poiData: missing('home/poi/slice'),
  qrCode: missing('qrcodes/slice'),
  recommendations: missing('home/recommendations/slice'),
  referral,
  releaseVersionRecords,
  religiousService: missing('training/religiousServices/slice'),
  search: missing('home/search/slice'),
  timerSettings: missing('fitness/timer/slice'),
  transient,
  user,
  versionCheckStore,
  video: missing('home/channels/slice'),
} satisfies Slices & Record<string, unknown>

export const slices = Object.fromEntries(
  Object.entries(table).filter(([, row]) => typeof row === 'function'),
) as unknown as Slices

/**
 * The slices that the device keeps across restarts. They hold what their initial state shows
 * (records, lists, maps), and plain data inside that.
 */
export const persisted: { [slice in keyof typeof table]?: PersistedSlice } = {
  auth: {
    secrets: ['token', 'refreshToken', 'localRefreshToken', 'localAuthToken'],
    // Holds the password of an account being created.
    notPersisted: ['accountCreationDetails'],
  },
  awaitingTraining: { personal: true },
  flight: { personal: true },
  navigation: {},
  offlineQueue: {},
  permissions: {},
  referral: { personal: true, notPersisted: ['piiData'] },
  user: { personal: true },
}
