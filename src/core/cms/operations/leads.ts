import * as keys from '#/core/cache/keys'
import { cachedDaily } from '#/core/cms/cached'
import { cms } from '#/core/cms/content'
import { list } from '#/core/http/schemas'

export const leads = {
  getSecondarySources: cachedDaily(
    list,
    keys.SECONDARY_SOURCES_KEY,
    cms('secondary-sources', 'secondarySources'),
  ),
}
