/*
 * Builds the tab bar of a recruiter's profile and requests the history that decides which tabs
 * exist. The Overview tab is there from the start, while Education and Military Service join once
 * the store holds data for them.
 */
import { createTopTabs } from '#/components/navigation/createTopTabs'
import { topTabBarOptions } from '#/components/navigation/TopTabBar'
import { PROFILE_VIEW_TAB_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { userActions } from '#/profile/requests'
import { EducationViewTab } from '#/profile/view/EducationViewTab'
import { MilitaryServiceViewTab } from '#/profile/view/MilitaryServiceViewTab'
import { OverviewViewTab } from '#/profile/view/OverviewViewTab'
import { useViewedExperience, useViewedProfile } from '#/profile/view/useViewedProfile'

const { OVERVIEW, EDUCATION, MILITARY_SERVICE } = PROFILE_VIEW_TAB_ROUTES
/**
 * Created once, outside the component: a navigator made during render would be a new component
 * type each time and would remount its tabs.
 */
const Tabs = createTopTabs()

/** A recruiter's public profile. Tabs without content are hidden. */
export function ProfileTabs() {
  const { id } = useViewedProfile().user
  const history = useViewedExperience()
  useLoad(history, request(userActions.FETCH_RECRUITER_EXPERIENCE_DATA, { id }), {
    refresh: 'onOpen',
  })
  // While history is undefined, the empty object leaves all four values undefined, so only
  // Overview is shown. Either of the two values behind a tab is enough to show it.
  const {
    civilianEducation,
    militaryEducation,
    militaryServiceExperience: experience,
    militaryServiceRank: ranks,
  } = history ?? {}
  return (
    <Tabs.Navigator screenOptions={topTabBarOptions}>
      <Tabs.Screen name={OVERVIEW} component={OverviewViewTab} options={{ title: 'Overview' }} />
      {civilianEducation || militaryEducation ? (
        <Tabs.Screen
          name={EDUCATION}
          component={EducationViewTab}
          options={{ title: 'Education' }}
        />
      ) : null}
      {experience || ranks ? (
        <Tabs.Screen
          name={MILITARY_SERVICE}
          component={MilitaryServiceViewTab}
          options={{ title: 'Military Service' }}
        />
      ) : null}
    </Tabs.Navigator>
  )
}
