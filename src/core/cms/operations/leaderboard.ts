import * as keys from '#/core/cache/keys'
import { cachedDaily, orQuery } from '#/core/cms/cached'
import { cms } from '#/core/cms/content'
import { all, flag, listOf, nullable, number, recordOf, text, texts } from '#/core/http/schemas'

/** What users can earn. */
export const achievement = recordOf(
  {
    id: number,
    /** The user's record of it has the `sort` "achievement_" and this name. */
    name: text,
    /** The progress that earns it. */
    goal: number,
  },
  {
    ...all(text, 'displayName', 'description'),
    icon: nullable(recordOf({}, { url: text })),
    subGoals: listOf(recordOf({ goal: number }, all(text, 'description', 'iconUrl'))),
    /** What kind of thing counts towards it, and below which of that kind. */
    category: text,
    details: nullable(
      recordOf({}, { shareContentType: text, ...all(texts, 'slugs', 'subCategories') }),
    ),
    ...all(flag, 'audienceRecruiter', 'audienceAtp', 'audienceGeneral'),
  },
)

export const leaderboard = {
  getAchievements: orQuery(
    cachedDaily,
    listOf(achievement),
    keys.ACHIEVEMENTS_KEY,
    cms('achievements', 'achievements'),
  ),
}
