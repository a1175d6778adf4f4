/*
 * Lists the achievements held in the store and opens the page of the one pressed. Achievements and
 * the user's records are selected separately, and the grid joins them by the record's `sort`.
 * Until the load has succeeded, its state is shown in place of the list.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { LoadState } from '#/components/lists/LoadState'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { RenderAchievements } from '#/leaderboard/achievements/RenderAchievements'
import {
  achievementActions,
  selectAchievements,
  selectUserAchievements,
} from '#/leaderboard/achievements/slice'

/** All achievements for the user's audience. */
export function AchievementsPage() {
  const dispatch = useDispatch()
  const achievements = useSelector(selectAchievements)
  // A record can be missing for an achievement. Its tile is then faint, and a press passes on
  // undefined as `userAchievement`.
  const userAchievementData = useSelector(selectUserAchievements)
  // They come with the user's data, but not when the app was started without a network.
  const load = useLoad(achievements, request(achievementActions.FETCH_ACHIEVEMENTS))
  // This return has to stay below the hooks: React needs them called in the same order on every
  // render, whether loaded or not.
  if (load.state !== 'loaded') return <LoadState load={load} what="achievements" />
  return (
    <ScrollView tabIndex={0} style={styles.page} contentContainerStyle={styles.content}>
      <RenderAchievements
        achievements={achievements}
        userAchievementData={userAchievementData}
        onPress={(item, userAchievement) =>
          dispatch(navigate(NAV_ROUTES.VIEW_ACHIEVEMENT_PAGE, { item, userAchievement }))
        }
      />
    </ScrollView>
  )
}

AchievementsPage.navigationOptions = { title: 'Heritage Wall', palette: LightPalette }

const styles = StyleSheet.create({
  page: { backgroundColor: LightPalette.background.level0 },
  content: { paddingVertical: Spacing.m },
})
