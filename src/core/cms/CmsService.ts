import { app } from '#/core/cms/operations/app'
import { careers } from '#/core/cms/operations/careers'
import { fitness } from '#/core/cms/operations/fitness'
import { flights } from '#/core/cms/operations/flights'
import { home } from '#/core/cms/operations/home'
import { leaderboard } from '#/core/cms/operations/leaderboard'
import { leads } from '#/core/cms/operations/leads'
import { messaging } from '#/core/cms/operations/messaging'
import { places } from '#/core/cms/operations/places'
import { profile } from '#/core/cms/operations/profile'
import { training } from '#/core/cms/operations/training'
import { getChatroomAttachmentUrl, getUserAvatarUrl, uploads } from '#/core/cms/operations/uploads'

/**
 * The content service, for sagas. Each feature has its own file in `operations/`. To type a list, put
 * the schema of its entries there in place of `list`, and export the type from the feature:
 *
 *     export const career = recordOf({ slug: text, title: text }, { vdscCode: text })
 *     getAllCareers: () => readContent(listOf(career), newCms('vdr-careers-v2')),
 *
 *     export type Career = ReturnType<typeof career>
 *
 * Cached lists (`cachedDaily`, `cachedNightly`) return the content as `data`. Calls that fetch each
 * time (`readContent`) return the HTTP response, with the content as `data.data`.
 */
export const CmsService = {
  ...app,
  ...careers,
  ...fitness,
  ...flights,
  ...home,
  ...leaderboard,
  ...leads,
  ...messaging,
  ...places,
  ...profile,
  ...training,
  ...uploads,
  getUserAvatarUrl,
  getChatroomAttachmentUrl,
}
