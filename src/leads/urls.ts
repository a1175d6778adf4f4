import { config } from '#/core/config/config'
import { queryStringURL } from '#/core/http/url'

/** The public referral form of a lead; undefined without one. */
export const referralUrl = (leadId?: string | null) =>
  leadId ? queryStringURL(`${config.urls.siteUrl}/referral`, { id: leadId }) : undefined

/** A recruiter's own lead form. The form sends on the lead or the event that its link names. */
export const recruiterProfileUrl = (userId: string, leadId?: string, eventId?: string) =>
  queryStringURL(`${config.urls.siteUrl}/recruiter/${encodeURIComponent(userId)}`, {
    leadId: leadId || undefined,
    eventId: eventId || undefined,
  })
