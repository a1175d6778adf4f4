import { cms, newCms, readBody, readContent } from '#/core/cms/content'
import { all, listOf, optional, recordOf, text, textOrNumber, unchecked } from '#/core/http/schemas'

/** A switch that the content service sets for a user. */
export const featureToggle = recordOf({ name: text }, { value: unchecked })

/** The oldest version of the app in which a screen may be used. */
export const routeVersion = recordOf({ name: text }, { minimumVersion: text })

/** What a release of the app brought; an update's `link` leads to its demonstration. */
export const releaseVersionRecord = recordOf(
  {},
  {
    ...all(text, 'name', 'description'),
    date: textOrNumber,
    updates: listOf(recordOf({ name: text }, all(text, 'description', 'link'))),
  },
)

export const app = {
  getFeatureToggles: (userId: string | null) =>
    readBody(optional(listOf(featureToggle)), newCms('feature-toggles'), { userId }),
  getLatestReleaseVersionRecord: (includeRecruiterFeatures: boolean) =>
    readBody(
      optional(releaseVersionRecord),
      cms('release-version-records/latest', 'releaseversionrecords/latest'),
      { includeRecruiterFeatures },
    ),
  getVersionChecks: () =>
    readContent(
      optional(listOf(recordOf({}, { minimumVersion: text }))),
      newCms('minimum-versions?sort=createdAt'),
    ),
  getRouteVersions: () => readContent(optional(listOf(routeVersion)), newCms('route-versions')),
}
