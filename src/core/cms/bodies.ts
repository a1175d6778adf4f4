/*
 * Reads counts, feature toggles and the latest release record from the content service, checking
 * the answer with a schema. Where `cms` gets two paths, the useNewCms feature decides between
 * them: with it off, the second is requested.
 */
import { cms, newCms, oldCms, readBody } from '#/core/cms/content'
import { count, list, optional, record } from '#/core/http/schemas'

/** Answers whose body is the thing itself. */
export const bodies = {
  getAllQuestionsCount: () => readBody(count, oldCms('question/count')),
  getLinkCategoriesCount: () =>
    readBody(count, cms('vn-link-categories/count', 'vnlinkcategories/count')),
  getFeatureToggles: (userId: string | null) =>
    readBody(optional(list), newCms('feature-toggles'), { userId }),
  getLatestReleaseVersionRecord: (includeRecruiterFeatures: boolean) =>
    readBody(
      optional(record),
      cms('release-version-records/latest', 'releaseversionrecords/latest'),
      {
        includeRecruiterFeatures,
      },
    ),
}
