/*
 * Lets users read and edit their own record, and lets a recruiter switch one role of a connected
 * member. The check named in each route decides who may call, and the handler merges the sent
 * fields into the stored user and saves the account as a whole. A new sign-in address takes a
 * longer way: it must be free and already confirmed by a code before it is stored.
 */
import { fields, filled, flag, list, nothing, nullable, optional, text } from '../server/check.ts'
import { get, post, put } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { accounts, existing, type Role, refuseTaken, tidyEmail } from './accounts.ts'
import { recruiterOfMember, self } from './callers.ts'
import { email } from './checks.ts'
import { codes } from './codes.ts'

/**
 * Null is a value of its own here: it clears an earlier choice, while a field left out changes
 * nothing.
 */
const choice = optional(nullable(text()))
const link = optional(text(2000))

/** What people may change about themselves. The rest of a sent record is left as it is. */
const userFields = fields({
  firstName: optional(filled()),
  lastName: optional(filled()),
  email: optional(email),
  contactEmail: optional(text()),
  cssEmail: optional(text()),
  phoneNumber: choice,
  kmnIdentification: optional(text()),
  recruiterCode: optional(text(25)),
  recruiterComponent: choice,
  recruiterLeadType: choice,
  branchOfService: choice,
  rank: choice,
  website: link,
  websiteOverview: optional(text(400)),
  facebookUrl: link,
  youtubeUrl: link,
  linkedInUrl: link,
  instagramUrl: link,
  twitterUrl: link,
  googleBusinessPageUrl: link,
  calendarLink: link,
  hideLeadsCapture: optional(flag),
  documents: optional(
    nullable(list(fields({ documentTitle: optional(text()), documentLink: link }), 5)),
  ),
  viewedFeature: optional(text()),
})

export const profileEndpoints = [
  get('/user/users/:id', self, ({ caller }) => caller.user),

  put('/user/users/:id', self, userFields, ({ caller, body }) => {
    // These two are not stored as sent: the feature joins a list, and the address must be
    // confirmed first.
    const { viewedFeature, email: address, ...changes } = body
    // Merged before the checks, so that they see the result: an emptied contact email passes as a
    // removal, and an unchanged one compares equal.
    const user = { ...caller.user, ...changes }
    // Temporary passwords go there, and nothing proves whose address it is.
    if (user.contactEmail && tidyEmail(user.contactEmail) !== tidyEmail(caller.user.contactEmail)) {
      throw new HttpError(403, 'The contact email can only be removed')
    }
    // The set keeps a feature from being listed twice when it is viewed again.
    if (viewedFeature) user.viewedFeatures = [...new Set([...user.viewedFeatures, viewedFeature])]
    if (address && tidyEmail(address) !== user.email) user.email = confirmedEmail(address)
    return accounts.save({ ...caller, user })
  }),

  post('/user/users/:id/acceptPiiVerification', self, nothing, ({ caller }) => {
    const user = { ...caller.user, acceptedPiiVerificationAt: new Date().toISOString() }
    return accounts.save({ ...caller, user })
  }),

  // A recruiter marks a connected member as waiting for training, or no longer so.
  put(
    '/user/users/:id/roles',
    recruiterOfMember,
    fields({ roles: list(text(), 10) }),
    ({ path, body }) => {
      const member = existing(path.id)
      // The allowed result is worked out from the stored roles and then compared with the sent
      // ones. For a member with "general", sending "general" and "dep" fits; sending "general" and
      // "admin" gives a result of one role against two sent, and is refused.
      const others = member.user.roles.filter((role) => role !== 'dep')
      const roles: Role[] = body.roles.includes('dep') ? [...others, 'dep'] : others
      if (roles.length !== body.roles.length || !roles.every((role) => body.roles.includes(role))) {
        throw new HttpError(403, 'A recruiter may only change the role "dep"')
      }
      return accounts.save({ ...member, user: { ...member.user, roles } })
    },
  ),
]

function confirmedEmail(given: string): string {
  const address = tidyEmail(given)
  refuseTaken(address)
  if (!codes.isConfirmed(address, 'email')) {
    throw new HttpError(403, 'Confirm the new email address first')
  }
  // Comes after both checks, so a refused change does not use up the confirmation.
  codes.use(address, 'email')
  return address
}
