/*
 * Shows the standing of a team in two settings. `TeamTab` only draws the stored members, because
 * `RecruitTabs` has already requested them. `RecruitsTab` is the recruiter's version: it makes the
 * requests itself, draws `TeamTab` once there are members, and otherwise explains their absence.
 * `TeamRank` gives the number above the tab. They all read the members through `useTeam`, so they
 * agree on the week.
 */
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { selectSessionUserId } from '#/core/auth/selectors'
import { inTab, navigationActions } from '#/core/navigation/requests'
import { NAV_ROUTES, TAB_ROUTES } from '#/core/navigation/routes'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { MemberRow } from '#/leaderboard/page/MemberRow'
import { LeaderboardLoadingView, Notice, TabNumber } from '#/leaderboard/page/parts'
import { useLeaderboardTab } from '#/leaderboard/page/tabProps'
import { leaderboardActions } from '#/leaderboard/requests'
import {
  selectHasBoards,
  selectPreviousWeekTeamMembers,
  selectTeamMembers,
} from '#/leaderboard/selectors'
import { loggedInUserApplicantLabelSelector, loggedInUserIdSelector } from '#/profile/selectors'

const { GET_RECRUITER_TEAM_LEADERBOARD, GET_PREVIOUS_RECRUITER_TEAM_LEADERBOARD } =
  leaderboardActions

/**
 * The one place that picks the members by week. The choice is made between selectors inside a
 * single `useSelector`, so the order of hooks stays the same when the week changes.
 */
function useTeam() {
  const { isPrevious, scrolling } = useLeaderboardTab()
  const members = useSelector(isPrevious ? selectPreviousWeekTeamMembers : selectTeamMembers)
  return { isPrevious, scrolling, members }
}

/** The standing of the user's team, which is loaded together with the league. */
export function TeamTab() {
  const { scrolling, members } = useTeam()
  const userId = useSelector(selectSessionUserId)
  // Unlike the league's list it has plain dividers throughout and rows without a detail.
  return (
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
  )
}

/** The standing of a recruiter's recruits. */
export function RecruitsTab() {
  const { isPrevious, members } = useTeam()
  const hasBoards = useSelector(selectHasBoards)
  // Both weeks are requested, whichever is shown, so switching the week merely picks the other
  // load. The requests ask for no overlay, since this tab has a loading view of its own.
  const previous = useLoad(
    useSelector(selectPreviousWeekTeamMembers),
    request(GET_PREVIOUS_RECRUITER_TEAM_LEADERBOARD, undefined, noLoadingOverlay),
    { refresh: 'onFocus' },
  )
  const current = useLoad(
    useSelector(selectTeamMembers),
    request(GET_RECRUITER_TEAM_LEADERBOARD, undefined, noLoadingOverlay),
    { refresh: 'onFocus' },
  )
  const load = isPrevious ? previous : current
  // Members come first, so a reload that is running or has failed does not take away a list that
  // is already there. Only an empty team gets to the failure, the loading view or the notice.
  if (members.length) return <TeamTab />
  if (load.state === 'failed') return <LoadState load={load} what="members" />
  // Reloads of an empty team leave the notice.
  if (load.state === 'loading' && !hasBoards) return <LeaderboardLoadingView />
  return <TeamTabEmptyView isPrevious={isPrevious} />
}

/** The user's place in the team; 0 for somebody who has none. */
export function TeamRank() {
  const { members } = useTeam()
  const userId = useSelector(loggedInUserIdSelector)
  // The third member has index 2 and gets 3. For somebody who is not in the team `findIndex` gives
  // -1, hence the 0, where `LeagueRank` would show no number.
  return <TabNumber>{members.findIndex(({ id }) => id === userId) + 1}</TabNumber>
}

function TeamTabEmptyView({ isPrevious }: { isPrevious: boolean }) {
  const dispatch = useDispatch()
  const label = useSelector(loggedInUserApplicantLabelSelector)
  // The page belongs to another tab, so the target names the menu tab as well as the page in it.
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
