import { type AnalyticsEvent, CATEGORY } from '#/core/analytics/records'
import { config } from '#/core/config/config'
import { type Query, queryStringURL } from '#/core/http/url'
import { type Log, navigateToLink } from '#/core/links/links'
import { openWebBrowser } from '#/core/links/openers'
import type { RootState } from '#/core/store/state'

type User = NonNullable<RootState['user']['loggedInUser']>

/** The analytics event of the press; additional fields are merged into its value. */
type Press = Omit<AnalyticsEvent, 'value'> & { [field: string]: unknown }

/** Opens the site's referral form. Fields of the query about the referrer are not logged. */
export function applyNowAndNavigate(log?: Log, analytics?: Press, query: Query = {}) {
  const form = `${config.urls.siteUrl}/referral`
  if (log && analytics) {
    const { category, action, label = form, ...details } = analytics
    const impersonal = Object.entries(query).filter(([key]) => !key.startsWith('referrer'))
    log({ category, action, label, value: { ...Object.fromEntries(impersonal), ...details } })
  }
  navigateToLink(openWebBrowser, queryStringURL(form, query))
}

/** Opens the referral form, prefilled with the signed-in user as the referrer. */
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
