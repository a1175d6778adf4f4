/*
 * Shows the achievements a viewed recruiter has earned and the first few events that are not yet
 * past. The person's id comes from the surrounding profile context, and the store entry for that
 * id supplies both lists, so the request made here reaches the screen by way of the store. Each
 * section appears only when its list has entries, and LoadState below them is given the load and
 * the text for having nothing to show.
 */
import { StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { MainTabCard } from '#/components/layout/tabParts'
import { LoadState } from '#/components/lists/LoadState'
import { VNEmptyList } from '#/components/lists/VNEmptyList'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import type { RootState } from '#/core/store/state'
import { useNow } from '#/core/useNow'
import { Spacing } from '#/design/tokens'
import { isPast } from '#/home/events/dates'
import { EventCard } from '#/home/events/EventCard'
import { eventActions } from '#/home/events/requests'
import { HeritageWall } from '#/leaderboard/achievements/HeritageWall'
import { SectionTitle } from '#/leaderboard/achievements/RenderAchievements'
import { selectAchievements } from '#/leaderboard/achievements/slice'
import { SectionDivider } from '#/profile/layout'
import { userActions } from '#/profile/requests'
import { selectPersonData } from '#/profile/selectors'
import { useViewedProfile } from '#/profile/view/useViewedProfile'
import { TabScroll } from '#/profile/view/viewParts'

const EVENTS = 3

/** A recruiter's achievements and events. */
export function OverviewViewTab() {
  const dispatch = useDispatch()
  const { id } = useViewedProfile().user
  const data = useSelector((state: RootState) => selectPersonData(state, id))
  // An achievement without a completionDate is not counted as earned. The fallback to an empty
  // array covers a person whose overview is not in the store yet.
  const earned = data.overview?.achievements?.filter(({ completionDate }) => completionDate) ?? []
  // The shared list is matched by its name against achievementId. The filter runs on the
  // selector's result, not inside the selector: a new array returned from there would differ on
  // every store update and force a render each time.
  const achievements = useSelector(selectAchievements).filter(({ name }) =>
    earned.some(({ achievementId }) => achievementId === name),
  )
  const now = useNow()
  // Events without a startDate are dropped. The cut keeps the stored order, so of five coming
  // events the first three stored are shown, not necessarily the soonest.
  const events = (data.events ?? [])
    .filter(({ startDate }) => startDate && !isPast(startDate, now))
    .slice(0, EVENTS)
  // Passes one number for both lists: 0 achievements and 2 events give 2, and only two empty lists
  // give 0.
  const load = useLoad(
    achievements.length || events.length,
    request(userActions.FETCH_RECRUITER_PROFILE_VIEW_DATA, { id }),
    { refresh: 'onOpen' },
  )
  return (
    <TabScroll>
      {achievements.length ? (
        <>
          <HeritageWall
            achievements={achievements}
            userAchievementData={earned}
            displayAmount={earned.length}
          />
          <SectionDivider />
        </>
      ) : null}
      <SectionDivider />
      {events.length ? (
        <>
          <SectionTitle tone="contrast" weight="heading" scale="l" accessibilityRole="header">
            Events Attending
          </SectionTitle>
          {events.map((event) => (
            <MainTabCard key={event.id}>
              <EventCard
                event={event}
                onPress={() => dispatch(request(eventActions.SELECT_EVENT, event))}
              />
            </MainTabCard>
          ))}
        </>
      ) : null}
      <LoadState
        load={load}
        what="achievements and events"
        empty={<VNEmptyList text="Nothing to show yet" style={styles.empty} />}
      />
    </TabScroll>
  )
}

const styles = StyleSheet.create({ empty: { padding: Spacing.xl } })
