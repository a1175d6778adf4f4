import { amplitudeAnalytics } from '#/core/analytics/slice'
import { auth } from '#/core/auth/slice'
import { common } from '#/core/common/slice'
import { navigation } from '#/core/navigation/slice'
import { offlineQueue } from '#/core/offline/slice'
import { permissions } from '#/core/permissions/slice'
import { releaseVersionRecords } from '#/core/releases/slice'
import type { Slices } from '#/core/store/rootReducer'
import { transient } from '#/core/store/transient'
import { featureToggleStore } from '#/core/toggles/slice'
import { versionCheckStore } from '#/core/versions/slice'

export const coreSlices = {
  amplitudeAnalytics,
  auth,
  common,
  featureToggleStore,
  navigation,
  offlineQueue,
  permissions,
  releaseVersionRecords,
  transient,
  versionCheckStore,
} satisfies Partial<Slices>
