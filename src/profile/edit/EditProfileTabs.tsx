import { createTopTabs } from '#/components/navigation/createTopTabs'
import { topTabBarOptions } from '#/components/navigation/TopTabBar'
import { editProfileTabsByRole } from '#/core/navigation/byRole'
import { PROFILE_TAB_ROUTES } from '#/core/navigation/routes'
import type { AnyScreen } from '#/core/navigation/screen'
import { ConsiderationsTab } from '#/profile/edit/ConsiderationsTab'
import { EducationTab } from '#/profile/edit/EducationTab'
import { GeneralTab } from '#/profile/edit/GeneralTab'
import { OverviewTab } from '#/profile/edit/OverviewTab'
import { MilitaryServiceTab } from '#/profile/edit/recruiter/MilitaryServiceTab'
import { MySiteTab } from '#/profile/edit/recruiter/MySiteTab'
import { RecruiterEducationTab } from '#/profile/edit/recruiter/RecruiterEducationTab'
import { ReferralsTab } from '#/profile/edit/recruiter/ReferralsTab'
import { useFilteredNavForRole } from '#/profile/useFilteredNavForRole'

const R = PROFILE_TAB_ROUTES

/**
 * The tabs from left to right, filtered by role. A tab is an `EditTab` of `Field`s: it belongs to the
 * editor's form and never saves by itself.
 */
const tabs: ReadonlyMap<string, [title: string, component: AnyScreen]> = new Map([
  [R.OVERVIEW, ['Overview', OverviewTab]],
  [R.GENERAL, ['General', GeneralTab]],
  [R.WEBSITE, ['My Site', MySiteTab]],
  [R.RECRUITER_EDUCATION, ['Education', RecruiterEducationTab]],
  [R.EDUCATION, ['Education', EducationTab]],
  [R.MILITARY_SERVICE, ['Military Service', MilitaryServiceTab]],
  [R.CONSIDERATIONS, ['Considerations', ConsiderationsTab]],
  [R.REFERRALS, ['Referrals', ReferralsTab]],
])

const Tabs = createTopTabs()

export function EditProfileTabs() {
  const shown = useFilteredNavForRole(tabs, editProfileTabsByRole)
  return (
    <Tabs.Navigator initialRouteName={R.GENERAL} screenOptions={topTabBarOptions}>
      {[...shown].map(([name, [title, component]]) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={component}
          options={{ title, tabBarAccessibilityLabel: `Profile Edit ${title} Option` }}
        />
      ))}
    </Tabs.Navigator>
  )
}
