import { type AnalyticsEvent, CATEGORY } from '#/core/analytics/records'
import { config } from '#/core/config/config'
import { type Query, queryStringURL } from '#/core/http/url'
import { type Log, navigateToLink } from '#/core/links/links'
import { openWebBrowser } from '#/core/links/openers'
import type { RootState } from '#/core/store/state'

type User = NonNullable<RootState['user']['loggedInUser']>

/** What is recorded of the press; fields besides the known ones become part of the event's value. */
type Press = Omit<AnalyticsEvent, 'value'> & { [field: string]: unknown }

/** Opens the site's referral form. What the query says of the referrer goes nowhere else. */
export function applyNowAndNavigate(log?: Log, analytics?: Press, query: Query = {}) {
  const form = `${config.urls.siteUrl}/referral`
  if (log && analytics) {
    const { category, action, label = form, ...details } = analytics
    const impersonal = Object.entries(query).filter(([key]) => !key.startsWith('referrer'))
    log({ category, action, label, value: { ...Object.fromEntries(impersonal), ...details } })
  }
  navigateToLink(openWebBrowser, queryStringURL(form, query))
}

/** The same form, told who refers when somebody is signed in. */
export function handleReferAFriend(log: Log, action: string, label?: string, user?: User | null) {
  const referrer = user && {
    referrerEmailAddress: user.email,
    referrerFirstName: user.firstName,
    referrerLastName: user.lastName,
    referrerKmnIdentification: user.kmnIdentification,
    referrerCssEmail: user.cssEmail,
  }
  applyNowAndNavigate(
    log,
    { action, label, category: CATEGORY.REFER_A_FRIEND, userLoggedIn: Boolean(user) },
    { referAFriend: true, ...referrer },
  )
}
