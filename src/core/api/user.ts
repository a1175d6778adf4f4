import {
  all,
  flag,
  listOf,
  nullable,
  recordOf,
  text,
  textOrNumber,
  texts,
} from '#/core/http/schemas'

export const documents = listOf(recordOf({}, all(text, 'documentTitle', 'documentLink')))

export const userFields = {
  ...all(text, 'email', 'contactEmail', 'firstName', 'lastName', 'kmnIdentification'),
  /** The address of the unit's commander support staff. */
  cssEmail: text,
  ...all(nullable(text), 'phoneNumber', 'rank', 'squadronName', 'flightName', 'branchOfService'),
  /** The path of the picture at the content service, or on this device once downloaded. */
  avatar: nullable(text),
  /** Twelve digits that others enter or scan to connect. */
  connectionCode: text,
  ...all(texts, 'roles', 'viewedFeatures'),
  acceptedPiiVerificationAt: nullable(textOrNumber),

  // Recruiters have these as well.
  recruiterCode: text,
  ...all(nullable(text), 'recruiterComponent', 'recruiterLeadType'),
  ...all(text, 'website', 'websiteOverview', 'calendarLink', 'googleBusinessPageUrl'),
  ...all(text, 'facebookUrl', 'youtubeUrl', 'linkedInUrl', 'instagramUrl', 'twitterUrl'),
  ...all(text, 'officePhone', 'address', 'city', 'state', 'zipCode'),
  hideLeadsCapture: flag,
  documents: nullable(documents),
}

/** A user's record. */
export const user = recordOf({ id: text }, userFields)

export type User = ReturnType<typeof user>
