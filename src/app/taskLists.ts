import { foregroundSagas } from '#/app/foreground'
import { type Missing, missing } from '#/app/missing'
import { pollingSagas } from '#/app/polling'
import { reportingSagas } from '#/app/reporting'
import { startupSagas } from '#/app/startup'
import { analyticsSagas } from '#/app/trackers'
import { authSagas } from '#/auth/tasks/authSagas'
import { careerSagas } from '#/careers/tasks'
import { cacheSagas } from '#/core/cache/tasks'
import { toastSagas } from '#/core/common/toasts'
import { navigationSagas } from '#/core/navigation/tasks'
import { connectivitySagas } from '#/core/offline/tasks'
import { permissionSagas } from '#/core/permissions/tasks'
import { querySagas } from '#/core/queries/tasks'
import { releaseVersionRecordsSagas } from '#/core/releases/tasks'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { shareSagas } from '#/core/sharing/tasks'
import { resetSagas } from '#/core/store/reset'
import { featureToggleSagas } from '#/core/toggles/tasks'
import { versionCheckSagas } from '#/core/versions/tasks'
import { followedFlightSagas } from '#/flights/followed/tasks'
import { flightSagas } from '#/flights/tasks'
import { bmtWeekSagas } from '#/flights/weeks/tasks'
import { eventSagas } from '#/home/events/tasks'
import { sharedContentSagas } from '#/leaderboard/achievements/sharing'
import { achievementSagas } from '#/leaderboard/achievements/tasks'
import { referralSagas } from '#/leads/tasks'
import { notificationSagas } from '#/messaging/notifications/tasks'
import { messageSagas } from '#/messaging/tasks'
import { deepLinkAndPushSagas } from '#/navigation/tasks'
import { mediaSagas } from '#/profile/media/tasks'
import { userSagas } from '#/profile/tasks/userSagas'
import { connectionSagas } from '#/recruiters/connections/tasks'

/** Starts watchers and loops, and waits for nothing. */
export type TaskList = () => SagaGenerator

/** Every task list, in the order in which they start. To add one, put it in the place of `missing`. */
export const taskLists: Readonly<Record<string, TaskList | Missing>> = {
  featureToggles: featureToggleSagas,
  achievements: achievementSagas,
  channels: missing('home/channels/tasks'),
  followedFlights: followedFlightSagas,
  authentication: authSagas,
  trainingWeeks: bmtWeekSagas,
  bmtWorkout: missing('fitness/bmtWorkout/tasks'),
  chainOfCommand: missing('training/chainOfCommand/tasks'),
  careers: careerSagas,
  toastsAndForeground: both(toastSagas, foregroundSagas),
  connectivity: connectivitySagas,
  connections: connectionSagas,
  events: eventSagas,
  feedback: missing('home/feedback/tasks'),
  flights: flightSagas,
  analytics: analyticsSagas,
  fitnessPlans: missing('fitness/plans/tasks'),
  fitnessPrograms: missing('fitness/programs/tasks'),
  fourteenWeekWorkout: missing('fitness/fourteenWeeks/tasks'),
  games: missing('home/games/tasks'),
  homeSearch: none,
  iftExercise: missing('fitness/iftExercise/tasks'),
  iftForm: missing('fitness/iftForm/tasks'),
  leaderboard: missing('leaderboard/tasks'),
  linkCategories: missing('home/links/tasks'),
  questionnaire: missing('home/questionnaire/tasks'),
  messaging: messageSagas,
  navigation: both(navigationSagas, deepLinkAndPushSagas),
  news: missing('home/news/tasks'),
  notices: missing('home/notices/tasks'),
  notifications: notificationSagas,
  permissions: permissionSagas,
  leads: referralSagas,
  religiousServices: missing('training/religiousServices/tasks'),
  reportingUser: reportingSagas,
  sharing: both(shareSagas, sharedContentSagas),
  startup: both(startupSagas, querySagas),
  reset: resetSagas,
  userProfile: userSagas,
  pointsOfInterest: missing('home/poi/tasks'),
  awaitingTraining: missing('training/tasks'),
  faqs: missing('home/faqs/tasks'),
  officerTraining: missing('flights/ots/tasks'),
  recommendations: missing('home/recommendations/tasks'),
  polling: pollingSagas,
  cache: cacheSagas,
  releaseNotes: releaseVersionRecordsSagas,
  otherLinks: missing('training/otherLinks/tasks'),
  trainingEngagement: missing('training/engagement/tasks'),
  avatar: mediaSagas,
  timerSettings: missing('fitness/timer/tasks'),
  weightLog: missing('training/weightLog/tasks'),
  versionChecks: versionCheckSagas,
  search: missing('home/search/tasks'),
}

/** The search request of the home page is served by the list of searches. */
function* none(): SagaGenerator {}

function both(first: TaskList, second: TaskList): TaskList {
  return function* () {
    yield* first()
    yield* second()
  }
}
