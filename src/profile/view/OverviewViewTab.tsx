import { StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { MainTabCard } from '#/components/layout/tabParts'
import { VNEmptyList } from '#/components/lists/VNEmptyList'
import { selectIsOnline } from '#/core/common/selectors'
import { isDateAfter } from '#/core/dates/dates'
import { request } from '#/core/requests/request'
import { now } from '#/core/time'
import { Spacing } from '#/design/tokens'
import { EventCard } from '#/home/events/EventCard'
import { eventActions } from '#/home/events/requests'
import { HeritageWall } from '#/leaderboard/achievements/HeritageWall'
import { SectionTitle } from '#/leaderboard/achievements/RenderAchievements'
import { selectAchievements } from '#/leaderboard/achievements/selectors'
import { SectionDivider } from '#/profile/layout'
import { recruiterAchievementOverviewData, selectEventsAttending } from '#/profile/selectors'
import { TabScroll } from '#/profile/view/viewParts'

const EVENTS = 3

/** A recruiter's achievements and events. */
export function OverviewViewTab() {
  const dispatch = useDispatch()
  const isOnline = useSelector(selectIsOnline)
  const records = useSelector(recruiterAchievementOverviewData)
  const earned = records?.filter(({ completionDate }) => completionDate) ?? []
  const achievements = useSelector(selectAchievements).filter(({ name }) =>
    earned.some(({ achievementId }) => achievementId === name),
  )
  const events = useSelector(selectEventsAttending)
    .filter(({ startDate }) => startDate && isDateAfter(startDate, now()))
    .slice(0, EVENTS)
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
      {(records || !isOnline) && !achievements.length && !events.length ? (
        <VNEmptyList
          text={records ? 'Nothing to show yet' : 'Achievements and events could not be loaded'}
          style={styles.empty}
        />
      ) : null}
    </TabScroll>
  )
}

const styles = StyleSheet.create({ empty: { padding: Spacing.xl } })
