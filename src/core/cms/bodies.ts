import { cms, newCms, oldCms, readBody } from '#/core/cms/content'
import { count, list, maybe, record } from '#/core/http/shapes'

/** Answers whose body is the thing itself. */
export const bodies = {
  getAllQuestionsCount: () => readBody(count, oldCms('question/count')),
  getLinkCategoriesCount: () =>
    readBody(count, cms('vn-link-categories/count', 'vnlinkcategories/count')),
  getFeatureToggles: (userId: string | null) =>
    readBody(maybe(list), newCms('feature-toggles'), { userId }),
  getLatestReleaseVersionRecord: (includeRecruiterFeatures: boolean) =>
    readBody(maybe(record), cms('release-version-records/latest', 'releaseversionrecords/latest'), {
      includeRecruiterFeatures,
    }),
}
