import { useEffect, useEffectEvent } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { LoadFailure } from '#/components/lists/LoadFailure'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { authUserIdSelector } from '#/core/auth/selectors'
import { inTab, navigationActions } from '#/core/navigation/requests'
import { NAV_ROUTES, TAB_ROUTES } from '#/core/navigation/routes'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { MemberRow } from '#/leaderboard/page/MemberRow'
import { LeaderboardLoadingView, Notice, TabNumber } from '#/leaderboard/page/parts'
import { useLeaderboardTab } from '#/leaderboard/page/tabProps'
import { recruiterTeamRequests } from '#/leaderboard/requests'
import {
  selectIsGettingLeagueOrTeam,
  selectLeague,
  selectPreviousWeekTeamMembers,
  selectRecruiterTeamError,
  selectTeamMembers,
} from '#/leaderboard/selectors'
import {
  isRecruiterSelector,
  loggedInUserApplicantLabelSelector,
  loggedInUserIdSelector,
} from '#/profile/selectors'

function useTeam() {
  const { isPrevious, scrolling } = useLeaderboardTab()
  const members = useSelector(isPrevious ? selectPreviousWeekTeamMembers : selectTeamMembers)
  return { isPrevious, scrolling, members }
}

/** The standing of the user's team, or of a recruiter's recruits. */
export function TeamTab() {
  const dispatch = useDispatch()
  const { isPrevious, scrolling, members } = useTeam()
  const userId = useSelector(authUserIdSelector)
  const isRecruiter = useSelector(isRecruiterSelector)
  const hasLeague = useSelector(selectLeague) !== null
  const isLoading = useSelector(selectIsGettingLeagueOrTeam)
  const hasFailed = useSelector(selectRecruiterTeamError) !== undefined

  function load() {
    // Everybody else gets the team together with the league, from the page.
    if (!isRecruiter || hasLeague) return
    for (const type of recruiterTeamRequests) dispatch(request(type, undefined, noLoadingOverlay))
  }
  const loadFirst = useEffectEvent(load)
  useEffect(() => loadFirst(), [])

  if (isRecruiter && !members.length)
    return hasFailed ? (
      <LoadFailure what="Members" onRetry={load} />
    ) : (
      <TeamTabEmptyView isPrevious={isPrevious} />
    )
  if (isLoading) return <LeaderboardLoadingView />
  return (
    <ThemeProvider palette={LightPalette}>
      <PrimaryFlatList
        {...scrolling}
        tabIndex={0}
        level={0}
        accessibilityLabel="Team List"
        data={members}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <MemberRow member={item} index={index} isOwn={item.id === userId} />
        )}
        ItemSeparatorComponent={ListItemDivider}
      />
    </ThemeProvider>
  )
}

/** The user's place in the team; 0 for somebody who has none. */
export function TeamRank() {
  const { members } = useTeam()
  const userId = useSelector(loggedInUserIdSelector)
  return <TabNumber>{members.findIndex(({ id }) => id === userId) + 1}</TabNumber>
}

function TeamTabEmptyView({ isPrevious }: { isPrevious: boolean }) {
  const dispatch = useDispatch()
  const label = useSelector(loggedInUserApplicantLabelSelector)
  const connections = inTab(TAB_ROUTES.MENU_TAB, NAV_ROUTES.CONNECTIONS_PAGE)
  return (
    <Notice
      title={`No ${label} Members In ${isPrevious ? 'Previous' : 'Current'} League`}
      text={`Go to the Connections page to check that ${label} members have an upcoming or no EAD date.       Members will be added to the league at the end of the week.`}
    >
      <Button onPress={() => dispatch(request(navigationActions.NAVIGATE, connections))}>
        Connections
      </Button>
    </Notice>
  )
}
