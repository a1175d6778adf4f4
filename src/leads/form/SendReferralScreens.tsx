import { createTopTabs } from '#/components/navigation/createTopTabs'
import { topTabBarOptions } from '#/components/navigation/TopTabBar'
import { SEND_REFERRAL_TAB_ROUTES } from '#/core/navigation/routes'
import { TextFormPage } from '#/leads/form/TextFormPage'
import { GenericApplicationPage } from '#/leads/links/GenericApplicationPage'

const { Navigator, Screen } = createTopTabs()

/** The lead form that works offline, beside the application link. */
export function SendReferralManagerPage() {
  return (
    <Navigator screenOptions={topTabBarOptions}>
      <Screen
        name={SEND_REFERRAL_TAB_ROUTES.RECRUITER}
        component={TextFormPage}
        options={TextFormPage.navigationOptions}
      />
      <Screen
        name={SEND_REFERRAL_TAB_ROUTES.RECRUITING_SERVICES}
        component={GenericApplicationPage}
        options={GenericApplicationPage.navigationOptions}
      />
    </Navigator>
  )
}

SendReferralManagerPage.navigationOptions = { title: 'Send Referral' }
