/*
 * Chooses what appears below the leaderboard header. `RoleTabs` picks a view by the user's role: a
 * single tab with the recruits, or the tabs for tasks, team and league. For the latter,
 * `RecruitTabs` loads the boards and tasks of the shown week and decides between a loading view,
 * the tabs, a failure and a notice. The week arrives from the page through `useNavigationProps`,
 * and is passed on to the tabs together with the state of the tasks' load.
 */
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { NavigationProps, useNavigationProps } from '#/components/layout/NavigationProps'
import { LoadState } from '#/components/lists/LoadState'
import { createTopTabs } from '#/components/navigation/createTopTabs'
import { lightTopTabBarOptions, type TopTabOptions } from '#/components/navigation/TopTabBar'
import { leaderboardTabsByRole, leaderboardViewsByRole } from '#/core/navigation/byRole'
import { navigate } from '#/core/navigation/requests'
import {
  LEADERBOARD_TAB_ROUTES,
  LEADERBOARD_VIEW_ROUTES,
  NAV_ROUTES,
} from '#/core/navigation/routes'
import type { AnyScreen } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { joinLoads, useLoad } from '#/core/requests/useLoad'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { FontFamilies, FontSizes } from '#/design/tokens'
import { LeagueRank, LeagueTab } from '#/leaderboard/page/LeagueTab'
import { LeaderboardLoadingView, Notice } from '#/leaderboard/page/parts'
import { CompletedTaskCount, TasksTab } from '#/leaderboard/page/TasksTab'
import { RecruitsTab, TeamRank, TeamTab } from '#/leaderboard/page/TeamTab'
import { leaderboardActions, tasksRequest } from '#/leaderboard/requests'
import {
  selectHasBoards,
  selectLeague,
  selectPreviousAllTasks,
  selectPreviousWeekLeague,
  selectTasks,
} from '#/leaderboard/selectors'
import { useFilteredNavForRole } from '#/profile/useFilteredNavForRole'
import { userConnectionStatus } from '#/recruiters/connections/records'
import { getRecruiterConnectionSelector } from '#/recruiters/connections/selectors'

/**
 * Created once, outside the components: a navigator made during a render would be a new component
 * type each time, and React would mount its tabs afresh.
 */
const Tabs = createTopTabs()
const R = LEADERBOARD_TAB_ROUTES

/**
 * Makes no request here, because `RecruitsTab` loads its members itself.
 */
const RecruiterTabs = () => (
  <Tabs.Navigator
    screenOptions={{
      ...lightTopTabBarOptions,
      tabBarLabelStyle: { fontSize: FontSizes.m },
      tabBarItemStyle: { minHeight: 60 },
    }}
  >
    <Tabs.Screen name={R.RECRUITER_TEAM} component={RecruitsTab} options={{ title: 'Team' }} />
  </Tabs.Navigator>
)

/**
 * The order of the returns matters. The loading view comes first, but only while there are no
 * boards. Then a league is enough for the tabs, even if its reload failed. A failure is shown only
 * when there is nothing else to show, and the notice is what remains.
 */
function RecruitTabs() {
  const navigationProps = useNavigationProps()
  const { isPrevious = false } = navigationProps
  const current = useSelector(selectLeague)
  const previous = useSelector(selectPreviousWeekLeague)
  const league = isPrevious ? previous : current
  const hasBoards = useSelector(selectHasBoards)
  // Without a connection the status is undefined, which counts as having no recruiter.
  const hasRecruiter =
    useSelector(getRecruiterConnectionSelector)?.status === userConnectionStatus.ACCEPTED

  const { GET_PREVIOUS_LEADERBOARD, FETCH_CURRENT_LEADERBOARDS } = leaderboardActions
  // Follows the shown week: a change of `isPrevious` changes both the stored league and the
  // request that goes with it.
  const load = useLoad(
    league,
    request(isPrevious ? GET_PREVIOUS_LEADERBOARD : FETCH_CURRENT_LEADERBOARDS),
    { refresh: 'onFocus' },
  )
  // Loaded apart from the boards, so that failed tasks don't hide the standings. `TasksTab`
  // receives this load through `NavigationProps` and shows its state there.
  const tasksLoad = useLoad(
    useSelector(isPrevious ? selectPreviousAllTasks : selectTasks),
    request(tasksRequest(isPrevious)),
    { refresh: 'onFocus' },
  )

  // Reloads leave the notice of somebody without a league, also when they fail.
  if (load.state === 'loading' && !hasBoards) return <LeaderboardLoadingView />
  // For this week the two are the same value. `current` matters for last week: somebody who had no
  // league then but has one now still gets the tabs, with last week's tasks.
  if (league || current)
    return (
      <NavigationProps {...navigationProps} tasksLoad={tasksLoad}>
        <LeaderboardTabs hasRecruiter={hasRecruiter} />
      </NavigationProps>
    )
  // After a start without a network the recruiter is unknown, too.
  if (load.state === 'failed' && !hasBoards)
    return <LoadState load={joinLoads(load, tasksLoad)} what="leaderboards" />
  // Reached when there is no league to show and neither a first load nor its failure explains
  // that.
  return <NoLeaderboard hasRecruiter={hasRecruiter} />
}

/** From left to right, each with a number above its name. */
const tabs: ReadonlyMap<string, [component: AnyScreen, options: TopTabOptions]> = new Map([
  [R.RECRUIT_TASKS, [TasksTab, { title: 'Tasks', tabBarIcon: () => <CompletedTaskCount /> }]],
  [R.RECRUIT_TEAM, [TeamTab, { title: 'Team Rank', tabBarIcon: () => <TeamRank /> }]],
  [R.RECRUIT_LEAGUE, [LeagueTab, { title: 'League Rank', tabBarIcon: () => <LeagueRank /> }]],
])

const { background, text } = LightPalette
/**
 * Active and inactive labels have the same colour, so the indicator is what marks the selected
 * tab.
 */
const tabBarOptions: TopTabOptions = {
  ...lightTopTabBarOptions,
  tabBarIconAbove: true,
  tabBarActiveTintColor: text.default,
  tabBarInactiveTintColor: text.default,
  tabBarStyle: { backgroundColor: background.level1 },
  tabBarIndicatorStyle: { backgroundColor: text.action },
  tabBarLabelStyle: { fontFamily: FontFamilies.openSansRegular, fontSize: FontSizes.s },
  tabBarItemStyle: { minHeight: 60 },
}

function LeaderboardTabs({ hasRecruiter }: { hasRecruiter: boolean }) {
  // Which tabs remain depends on the user's roles and on whether a recruiter has accepted the
  // connection.
  const shown = useFilteredNavForRole(tabs, (roles) => leaderboardTabsByRole(roles, hasRecruiter))
  return (
    <Tabs.Navigator screenOptions={tabBarOptions}>
      {[...shown].map(([name, [component, options]]) => (
        <Tabs.Screen key={name} name={name} component={component} options={options} />
      ))}
    </Tabs.Navigator>
  )
}

/** For somebody who does not compete this week. */
function NoLeaderboard({ hasRecruiter }: { hasRecruiter: boolean }) {
  const dispatch = useDispatch()
  const findRecruiter = () =>
    dispatch(navigate(NAV_ROUTES.FIND_RECRUITER_PAGE, { canNavigateBack: true }))
  // With an accepted recruiter there is nothing left to do but wait for the next league, so that
  // notice has no button. Otherwise the button leads to the page for finding one.
  return hasRecruiter ? (
    <Notice
      title="League Currently In Progress"
      text="You will be added to the leaderboard at the start of the next league."
    />
  ) : (
    <Notice
      title="Recruiter Connection Required"
      text="Connect with a recruiter to participate in the leaderboard."
    >
      <Button onPress={findRecruiter}>Find a Recruiter</Button>
    </Notice>
  )
}

const views = new Map([
  [LEADERBOARD_VIEW_ROUTES.RECRUITER, RecruiterTabs],
  [LEADERBOARD_VIEW_ROUTES.RECRUIT, RecruitTabs],
])

/** A recruiter sees the recruits, everybody else the tasks, the team and the league. */
export function RoleTabs() {
  // Takes the first view left for the user's roles. If none is left, `View` is undefined and the
  // area below the header stays empty.
  const [View] = useFilteredNavForRole(views, leaderboardViewsByRole).values()
  return <ThemeProvider palette={LightPalette}>{View ? <View /> : null}</ThemeProvider>
}
