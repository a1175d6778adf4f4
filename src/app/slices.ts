import { careers } from '#/careers/slice'
import { amplitudeAnalytics } from '#/core/analytics/slice'
import { auth } from '#/core/auth/slice'
import { common } from '#/core/common/slice'
import { navigation } from '#/core/navigation/slice'
import { queueActions } from '#/core/offline/actions'
import { offlineQueue } from '#/core/offline/slice'
import { permissions } from '#/core/permissions/slice'
import { releaseVersionRecords } from '#/core/releases/slice'
import type { Slices } from '#/core/store/rootReducer'
import type { PersistedSlice } from '#/core/store/storedSlice'
import { transient } from '#/core/store/transient'
import { featureToggleStore } from '#/core/toggles/slice'
import { versionCheckStore } from '#/core/versions/slice'
import { bmtWorkoutStore } from '#/fitness/bmtWorkout/slice'
import { fourteenWeekWorkoutStore } from '#/fitness/fourteenWeeks/slice'
import { iftExercise, iftForm } from '#/fitness/ift/slice'
import { fitnessPlanStore } from '#/fitness/plans/slice'
import { fitnessProgramStore } from '#/fitness/programs/slice'
import { timerSettings } from '#/fitness/timers/slice'
import { flight } from '#/flights/slice'
import { bmt, ots } from '#/flights/weeks/slice'
import { faqs } from '#/home/faq/slice'
import { game } from '#/home/games/slice'
import { link } from '#/home/links/slice'
import { news } from '#/home/news/slice'
import { notice } from '#/home/notices/slice'
import { poiData } from '#/home/poi/slice'
import { appQuestions } from '#/home/questionnaire/slice'
import { recommendations } from '#/home/recommendations/slice'
import { search } from '#/home/search/slice'
import { video } from '#/home/videos/slice'
import { achievement } from '#/leaderboard/achievements/slice'
import { leaderboard, leaderboardWeek } from '#/leaderboard/slice'
import { referral } from '#/leads/slice'
import { notification } from '#/messaging/notifications/slice'
import { message } from '#/messaging/slice'
import { user } from '#/profile/slice'
import { qrCode } from '#/qrcodes/slice'
import { connect } from '#/recruiters/connections/slice'
import { chainOfCommand } from '#/training/chainOfCommand/slice'
import { otherLinks } from '#/training/otherLinks/slice'
import { religiousService } from '#/training/religiousServices/slice'
import { awaitingTraining } from '#/training/slice'

export const slices: Slices = {
  achievement,
  amplitudeAnalytics,
  appQuestions,
  auth,
  awaitingTraining,
  bmt,
  bmtWorkoutStore,
  careers,
  chainOfCommand,
  common,
  connect,
  faqs,
  featureToggleStore,
  fitnessPlanStore,
  fitnessProgramStore,
  flight,
  fourteenWeekWorkoutStore,
  game,
  iftExercise,
  iftForm,
  leaderboard,
  leaderboardWeek,
  link,
  message,
  navigation,
  news,
  notice,
  notification,
  offlineQueue,
  otherLinks,
  ots,
  permissions,
  poiData,
  qrCode,
  recommendations,
  referral,
  releaseVersionRecords,
  religiousService,
  search,
  timerSettings,
  transient,
  user,
  versionCheckStore,
  video,
}

/**
 * The slices that the device keeps across restarts. They hold what their initial state shows
 * (records, lists, maps), and plain data inside that.
 */
export const persisted: { [slice in keyof Slices]?: PersistedSlice } = {
  auth: {
    // Each renewal makes the stored refresh token invalid.
    immediate: true,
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
  // A write that is lost would not arrive, and one that comes back would arrive twice.
  offlineQueue: { immediate: true, readLate: queueActions.READ_LATE },
  permissions: {},
  referral: { personal: true, notPersisted: ['piiData', 'searchText'], large: ['referrals'] },
  user: { personal: true, notPersisted: ['people'] },
}
