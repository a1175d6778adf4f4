/*
 * Shows the tasks of the leaderboard and, above the tab's name, how many are complete. `TasksTab`
 * first waits for the load that `RecruitTabs` started and passed down, then draws one of two
 * lists. This week's tasks are split into daily, weekly and completed sections; last week's are a
 * flat list of the completed ones. Both take their tasks from the store and draw them with
 * `LeaderboardTaskRow`.
 */
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { Margin } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { ThickDivider } from '#/components/lists/Divider'
import { EmptyStateHeader, EmptyStateSubHeader } from '#/components/lists/emptyStateParts'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { PrimarySectionList } from '#/components/lists/PrimarySectionList'
import { formatDate } from '#/core/dates/dates'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { useNow } from '#/core/useNow'
import { Spacing } from '#/design/tokens'
import { LeaderboardTaskRow } from '#/leaderboard/page/LeaderboardTaskRow'
import {
  LeaderboardLoadingView,
  NoLeaderboardContentTextContainer,
  TabNumber,
} from '#/leaderboard/page/parts'
import { useLeaderboardTab } from '#/leaderboard/page/tabProps'
import type { LeaderboardTask } from '#/leaderboard/records'
import {
  selectDailyTasks,
  selectPreviousAllTasks,
  selectPreviousTaskTabCounts,
  selectTaskTabCounts,
  selectWeeklyTasks,
} from '#/leaderboard/selectors'
import { taskCountdowns, YEAR_DATE_FORMAT } from '#/leaderboard/weeks'

const isComplete = ({ completionDate }: LeaderboardTask) => Boolean(completionDate)
const isOpen = (task: LeaderboardTask) => !isComplete(task)
/**
 * The id is not enough as a key: for daily tasks it is the day, which the tasks of one day share.
 * `sort` tells them apart, so id 'a' with sort 2 gives 'a_2'.
 */
const keyOf = ({ id, sort }: LeaderboardTask) => `${id}_${sort}`

/** This week's tasks, or those that were completed last week. */
export function TasksTab() {
  const { isPrevious, tasksLoad: load } = useLeaderboardTab()
  // Without tasks the lists say that all are complete.
  if (load?.state === 'loading' || load?.state === 'failed')
    return <LoadState load={load} what="tasks" loading={<LeaderboardLoadingView />} />
  // Separate components, so that each calls just the hooks its own week needs.
  return isPrevious ? <PreviousTasks /> : <CurrentTasks />
}

/** How many tasks are complete. */
export function CompletedTaskCount() {
  const { isPrevious } = useLeaderboardTab()
  // Comes from the store and not from the lists below, because the number is drawn above the tab's
  // name, outside `TasksTab`.
  const counts = useSelector(isPrevious ? selectPreviousTaskTabCounts : selectTaskTabCounts)
  return <TabNumber label="Tasks Number">{counts.completed}</TabNumber>
}

function CurrentTasks() {
  const { scrolling } = useLeaderboardTab()
  const daily = useSelector(selectDailyTasks)
  const weekly = useSelector(selectWeeklyTasks)
  const now = useNow()
  // The countdowns and today's date come from the same `now`, so the heading and the choice of
  // daily tasks change together.
  const countdowns = taskCountdowns(now)
  const today = formatDate(now, YEAR_DATE_FORMAT)
  // The stored daily tasks can cover several days. Suppose yesterday and today have two each, with
  // one complete on both days: the daily section shows today's open task, the completed section
  // shows both finished ones, and yesterday's open task is in no section, as its day has passed.
  // An empty section keeps its heading and shows its `empty` text.
  const sections = [
    {
      title: 'Daily Tasks',
      subtitle: countdowns.daily,
      data: daily.filter(isOpen).filter(({ id }) => id === today),
      empty: 'All Tasks Complete',
    },
    {
      title: 'Weekly Tasks',
      subtitle: countdowns.weekly,
      data: weekly.filter(isOpen),
      empty: 'All Tasks Complete',
    },
    {
      title: 'Completed Tasks',
      subtitle: countdowns.weekly,
      data: [...daily, ...weekly].filter(isComplete),
      empty: 'No Completed Tasks',
    },
  ]
  // The footer draws the thick divider between sections and leaves it out after the last one when
  // that has rows. It finds the last section by identity, which works because the list hands back
  // the same objects that it was given in `sections`.
  return (
    <PrimarySectionList
      {...scrolling}
      level={0}
      accessibilityLabel="Tasks Section"
      sections={sections}
      keyExtractor={keyOf}
      stickySectionHeadersEnabled={false}
      renderSectionHeader={({ section: { title, subtitle } }) => (
        <>
          <View style={styles.header}>
            <Heading scale="s" tone="default" style={styles.title}>
              {title}
            </Heading>
            <Heading type="secondary" scale="s">
              {subtitle}
            </Heading>
          </View>
          <ListItemDivider />
        </>
      )}
      renderItem={({ item }) => <LeaderboardTaskRow task={item} isPrevious={false} />}
      renderSectionFooter={({ section }) => (
        <>
          {section.data.length ? null : (
            <View style={styles.empty}>
              <Text>{section.empty}</Text>
            </View>
          )}
          {section === sections.at(-1) && section.data.length ? null : <ThickDivider />}
        </>
      )}
    />
  )
}

function PreviousTasks() {
  const dispatch = useDispatch()
  const { scrolling } = useLeaderboardTab()
  // Filtered after the selector has returned. A filter inside it would build a new array on each
  // run, and `useSelector` would take that for a change and render again.
  const completed = useSelector(selectPreviousAllTasks).filter(isComplete)
  if (!completed.length) {
    return (
      <NoLeaderboardContentTextContainer>
        <EmptyStateHeader>No Completed Tasks</EmptyStateHeader>
        <EmptyStateSubHeader>
          No tasks were completed for the previous leaderboard.
        </EmptyStateSubHeader>
        <Button
          style={[Margin.top.l, Margin.bottom.m]}
          onPress={() => dispatch(navigate(NAV_ROUTES.LEADERBOARD_PAGE))}
        >
          View Current Tasks
        </Button>
      </NoLeaderboardContentTextContainer>
    )
  }
  // Passing `isPrevious` makes the rows leave out progress and place, and keeps them from being
  // pressed.
  return (
    <PrimaryFlatList
      {...scrolling}
      tabIndex={0}
      level={0}
      accessibilityLabel="Tasks Section"
      data={completed}
      keyExtractor={keyOf}
      renderItem={({ item }) => <LeaderboardTaskRow task={item} isPrevious />}
    />
  )
}

/**
 * The empty text has the same minimum height as a task row, so a section without tasks takes about
 * the space of one with a single task.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s, padding: Spacing.m },
  title: { flex: 1 },
  empty: { justifyContent: 'center', minHeight: 70, paddingHorizontal: Spacing.m },
})
