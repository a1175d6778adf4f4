import { useCallback, useLayoutEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { LoadFailure } from '#/components/lists/LoadFailure'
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
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { FontFamilies, FontSizes } from '#/design/tokens'
import { LeagueRank, LeagueTab } from '#/leaderboard/page/LeagueTab'
import { LeaderboardLoadingView, Notice } from '#/leaderboard/page/parts'
import { CompletedTaskCount, TasksTab } from '#/leaderboard/page/TasksTab'
import { TeamRank, TeamTab } from '#/leaderboard/page/TeamTab'
import { useLeaderboardTab } from '#/leaderboard/page/tabProps'
import { leaderboardActions, tasksRequest } from '#/leaderboard/requests'
import {
  selectCurrentLeaderboardsError,
  selectIsGettingCurrentLeaderboards,
  selectIsGettingPreviousLeaderboards,
  selectLeague,
  selectPreviousWeekLeague,
} from '#/leaderboard/selectors'
import { useFilteredNavForRole } from '#/profile/useFilteredNavForRole'
import { userConnectionStatus } from '#/recruiters/connections/records'
import { getRecruiterConnectionSelector } from '#/recruiters/connections/selectors'

const Tabs = createTopTabs()
const R = LEADERBOARD_TAB_ROUTES

const RecruiterTabs = () => (
  <Tabs.Navigator
    screenOptions={{
      ...lightTopTabBarOptions,
      tabBarLabelStyle: { fontSize: FontSizes.m },
      tabBarItemStyle: { minHeight: 60 },
    }}
  >
    <Tabs.Screen name={R.RECRUITER_TEAM} component={TeamTab} options={{ title: 'Team' }} />
  </Tabs.Navigator>
)

function RecruitTabs() {
  const dispatch = useDispatch()
  const { isPrevious } = useLeaderboardTab()
  const hasLeague = useSelector(selectLeague) !== null
  const hadLeague = useSelector(selectPreviousWeekLeague) !== null
  const isLoading = [
    useSelector(selectIsGettingCurrentLeaderboards),
    useSelector(selectIsGettingPreviousLeaderboards),
  ].some(Boolean)
  const hasRecruiter =
    useSelector(getRecruiterConnectionSelector)?.status === userConnectionStatus.ACCEPTED
  const hasFailed = useSelector(selectCurrentLeaderboardsError) !== undefined

  const loadLeague = useCallback(() => {
    const { GET_PREVIOUS_LEADERBOARD, FETCH_CURRENT_LEADERBOARDS } = leaderboardActions
    if (!hasLeague)
      dispatch(request(isPrevious ? GET_PREVIOUS_LEADERBOARD : FETCH_CURRENT_LEADERBOARDS))
  }, [dispatch, isPrevious, hasLeague])
  const loadTasks = useCallback(() => {
    dispatch(request(tasksRequest(isPrevious)))
  }, [dispatch, isPrevious])
  function load() {
    loadLeague()
    loadTasks()
  }
  // Before the first paint, which would otherwise say that there is no league and no task.
  useLayoutEffect(loadLeague, [loadLeague])
  useLayoutEffect(loadTasks, [loadTasks])

  if (isLoading) return <LeaderboardLoadingView />
  if (hasLeague || (isPrevious && hadLeague)) return <LeaderboardTabs hasRecruiter={hasRecruiter} />
  // After a start without a network the recruiter is unknown, too.
  if (hasFailed) return <LoadFailure what="Leaderboards" onRetry={load} />
  return <NoLeaderboard hasRecruiter={hasRecruiter} />
}

/** From left to right, each with a number above its name. */
const tabs: ReadonlyMap<string, [component: AnyScreen, options: TopTabOptions]> = new Map([
  [R.RECRUIT_TASKS, [TasksTab, { title: 'Tasks', tabBarIcon: () => <CompletedTaskCount /> }]],
  [R.RECRUIT_TEAM, [TeamTab, { title: 'Team Rank', tabBarIcon: () => <TeamRank /> }]],
  [R.RECRUIT_LEAGUE, [LeagueTab, { title: 'League Rank', tabBarIcon: () => <LeagueRank /> }]],
])

const { background, text } = LightPalette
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
  const shown = useFilteredNavForRole(tabs, (roles) => leaderboardTabsByRole(roles, hasRecruiter))
  return (
    <ThemeProvider palette={LightPalette}>
      <Tabs.Navigator screenOptions={tabBarOptions}>
        {[...shown].map(([name, [component, options]]) => (
          <Tabs.Screen key={name} name={name} component={component} options={options} />
        ))}
      </Tabs.Navigator>
    </ThemeProvider>
  )
}

/** For somebody who does not compete this week. */
function NoLeaderboard({ hasRecruiter }: { hasRecruiter: boolean }) {
  const dispatch = useDispatch()
  const findRecruiter = () =>
    dispatch(navigate(NAV_ROUTES.FIND_RECRUITER_PAGE, { canNavigateBack: true }))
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
  const [View] = useFilteredNavForRole(views, leaderboardViewsByRole).values()
  return View ? <View /> : null
}
