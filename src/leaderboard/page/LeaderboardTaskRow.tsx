/*
 * Draws one leaderboard task: its title and points and, for this week, a progress bar and the
 * place where the task is done. `getTaskFeatures` looks up that place by the task's type. When the
 * task is open and a place is found, the row can be pressed, and `open` turns the place's path
 * into a navigation request. Otherwise the same content sits in a plain view.
 */
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { ProgressBar } from '#/components/layout/ProgressBar'
import { NavigationService } from '#/core/navigation/NavigationService'
import { type NavigateParams, navigationActions } from '#/core/navigation/requests'
import { request } from '#/core/requests/request'
import { AngleRight } from '#/design/icons/AngleRight'
import { LightPalette } from '#/design/palettes'
import { FontSizes, Spacing } from '#/design/tokens'
import { getTaskFeatures } from '#/leaderboard/page/taskFeatures'
import type { LeaderboardTask } from '#/leaderboard/records'

type TaskRowProps = { task: LeaderboardTask; isPrevious: boolean }

/** A task with its points and progress. An open one leads to where it is done. */
export function LeaderboardTaskRow({ task, isPrevious }: TaskRowProps) {
  const dispatch = useDispatch()
  const { type, description = '', data, value, goal, progress, completionDate } = task
  const feature = getTaskFeatures(type)
  // A task of last week counts as closed even without a completion date, so it can't be pressed
  // and gets the background of a completed one.
  const isOpen = !completionDate && !isPrevious
  // A description 'Read' with the name 'Basics' becomes 'Read - Basics'; without a name the
  // description stands alone.
  const title = data?.name ? `${description} - ${data.name}` : description

  // The path yields a `name`, while the navigation request expects a `route`, hence the renaming.
  // The cast is needed because the path is resolved at run time, where the compiler can't match
  // route and parameters.
  function open() {
    if (!feature) return
    const { name, params } = NavigationService.createDeepNavigationAction(feature.path)
    const target = { route: name, params } as NavigateParams
    dispatch(request(navigationActions.NAVIGATE, target))
  }
  // Built once for both wrappers below. The bar takes a percentage: 3 of 4 gives 75, and 6 of 4
  // would give 150 but is capped at 100, while the text still reads 6/4. A goal of 0 gives an
  // empty bar instead of a division by zero.
  const content = (
    <>
      <View style={styles.line}>
        <Text style={styles.title}>{title}</Text>
        <Text testID="TaskPoints" weight="heading" tone="positive">{`+${value} PTS`}</Text>
      </View>
      {isPrevious ? null : (
        <>
          <View style={styles.line}>
            <View style={styles.bar}>
              <ProgressBar
                progress={goal > 0 ? Math.min(100, (100 * progress) / goal) : 0}
                unfilledColor={LightPalette.background.level1}
              />
            </View>
            <Text scale="s">{`${progress}/${goal}`}</Text>
            <AngleRight size={FontSizes.xs} tone="nonessential" />
          </View>
          {feature ? (
            <Text scale="s" tone="nonessential">{`Found in ${feature.place}`}</Text>
          ) : null}
        </>
      )}
    </>
  )
  const look = [styles.task, !isOpen && styles.complete]
  // A task without a known place stays a plain view even when open, since a press would lead
  // nowhere. `accessible` makes a screen reader treat that view as one element instead of several
  // texts.
  return isOpen && feature ? (
    <Touchable style={look} onPress={open}>
      {content}
    </Touchable>
  ) : (
    <View accessible style={look}>
      {content}
    </View>
  )
}

const { level0, level1, accent } = LightPalette.background

const styles = StyleSheet.create({
  task: {
    justifyContent: 'center',
    minHeight: 70,
    gap: Spacing.xs,
    paddingVertical: Spacing.s,
    paddingHorizontal: Spacing.m,
    borderBottomWidth: 1,
    borderBottomColor: accent,
    backgroundColor: level0,
  },
  complete: { backgroundColor: level1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s },
  title: { flex: 1 },
  bar: { flex: 1 },
})
