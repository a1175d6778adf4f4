import { foregroundSagas } from '#/app/foreground'
import { missingUserSagas } from '#/app/missingUser'
import { startupSagas } from '#/app/startup'
import { toastSagas } from '#/core/common/toasts'
import { personalDataSagas } from '#/core/device/personalData'
import { navigationSagas } from '#/core/navigation/tasks'
import { querySagas } from '#/core/queries/tasks'
import { shareSagas } from '#/core/sharing/tasks'
import { sharedContentSagas } from '#/leaderboard/achievements/sharing'
import { deepLinkAndPushSagas } from '#/navigation/tasks'

export { pollingSagas as polling } from '#/app/polling'
export { reportingSagas as reportingUser } from '#/app/reporting'
export { analyticsSagas as analytics } from '#/app/trackers'
export { cacheSagas as cache } from '#/core/cache/tasks'
export { connectivitySagas as connectivity } from '#/core/offline/tasks'
export { permissionSagas as permissions } from '#/core/permissions/tasks'
export { releaseVersionRecordsSagas as releaseNotes } from '#/core/releases/tasks'
export { resetSagas as reset } from '#/core/store/reset'
export { featureToggleSagas as featureToggles } from '#/core/toggles/tasks'
export { versionCheckSagas as versionChecks } from '#/core/versions/tasks'

export const navigation = [navigationSagas, deepLinkAndPushSagas]
export const sharing = [shareSagas, sharedContentSagas]
export const startup = [startupSagas, missingUserSagas, querySagas, personalDataSagas]
export const toastsAndForeground = [toastSagas, foregroundSagas]
