import { foregroundSagas } from '#/app/foreground'
import { pollingSagas } from '#/app/polling'
import { reportingSagas } from '#/app/reporting'
import { startupSagas } from '#/app/startup'
import type { TaskLists } from '#/app/taskLists/order'
import { analyticsSagas } from '#/app/trackers'
import { cacheSagas } from '#/core/cache/tasks'
import { toastSagas } from '#/core/common/toasts'
import { personalDataSagas } from '#/core/device/personalData'
import { navigationSagas } from '#/core/navigation/tasks'
import { connectivitySagas } from '#/core/offline/tasks'
import { permissionSagas } from '#/core/permissions/tasks'
import { querySagas } from '#/core/queries/tasks'
import { releaseVersionRecordsSagas } from '#/core/releases/tasks'
import { shareSagas } from '#/core/sharing/tasks'
import { resetSagas } from '#/core/store/reset'
import { featureToggleSagas } from '#/core/toggles/tasks'
import { versionCheckSagas } from '#/core/versions/tasks'
import { sharedContentSagas } from '#/leaderboard/achievements/sharing'
import { deepLinkAndPushSagas } from '#/navigation/tasks'

export const coreTaskLists = {
  analytics: analyticsSagas,
  cache: cacheSagas,
  connectivity: connectivitySagas,
  featureToggles: featureToggleSagas,
  navigation: [navigationSagas, deepLinkAndPushSagas],
  permissions: permissionSagas,
  polling: pollingSagas,
  releaseNotes: releaseVersionRecordsSagas,
  reportingUser: reportingSagas,
  reset: resetSagas,
  sharing: [shareSagas, sharedContentSagas],
  startup: [startupSagas, querySagas, personalDataSagas],
  toastsAndForeground: [toastSagas, foregroundSagas],
  versionChecks: versionCheckSagas,
} satisfies TaskLists
