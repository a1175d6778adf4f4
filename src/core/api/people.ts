import { all, listOf, nullable, recordOf, text, texts } from '#/core/http/schemas'

/** A user's record: the whole app looks into it, so that nothing in it may be of another kind. */
export const user = recordOf({
  ...all(text, 'id', 'email', 'contactEmail', 'cssEmail', 'firstName', 'lastName'),
  ...all(text, 'kmnIdentification', 'connectionCode', 'recruiterCode'),
  ...all(text, 'website', 'websiteOverview', 'calendarLink', 'googleBusinessPageUrl'),
  ...all(text, 'facebookUrl', 'youtubeUrl', 'linkedInUrl', 'instagramUrl', 'twitterUrl'),
  ...all(nullable(text), 'phoneNumber', 'avatar', 'rank', 'squadronName', 'flightName'),
  ...all(nullable(text), 'recruiterComponent', 'recruiterLeadType', 'branchOfService'),
  ...all(texts, 'roles', 'viewedFeatures'),
  documents: nullable(listOf(recordOf(all(text, 'documentTitle', 'documentLink')))),
})

export const connection = recordOf({
  ...all(text, 'id', 'sort', 'userId', 'connectToUserId', 'status', 'relationshipType'),
  ...all(text, 'firstName', 'lastName'),
  profile: user,
})
