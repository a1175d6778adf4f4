import * as keys from '#/core/cache/keys'
import { cachedDaily } from '#/core/cms/cached'
import { cms } from '#/core/cms/content'
import { listOf, number, recordOf, text } from '#/core/http/schemas'

/** A kind of event at which a prospect was met. */
export const eventType = recordOf({ label: text, value: text })

/** The most that one may weigh at a height, in pounds and inches. */
export const weightStandard = recordOf({ height: number, maxWeight: number })

export const leads = {
  getSecondarySources: cachedDaily(
    listOf(eventType),
    keys.SECONDARY_SOURCES_KEY,
    cms('secondary-sources', 'secondarySources'),
  ),
}
