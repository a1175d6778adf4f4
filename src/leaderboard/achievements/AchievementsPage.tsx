import { useEffect, useEffectEvent } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { LoadFailure } from '#/components/lists/LoadFailure'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { RenderAchievements } from '#/leaderboard/achievements/RenderAchievements'
import { achievementActions } from '#/leaderboard/achievements/requests'
import {
  selectAchievements,
  selectAchievementsError,
  selectUserAchievements,
} from '#/leaderboard/achievements/selectors'

/** All achievements for the user's audience. */
export function AchievementsPage() {
  const dispatch = useDispatch()
  const achievements = useSelector(selectAchievements)
  const userAchievementData = useSelector(selectUserAchievements)
  const hasFailed = useSelector(selectAchievementsError) !== undefined
  const isEmpty = achievements.length === 0

  const load = () => dispatch(request(achievementActions.FETCH_ACHIEVEMENTS))
  const loadMissing = useEffectEvent(() => {
    // They come with the user's data, but not when the app was started without a network.
    if (isEmpty) load()
  })
  useEffect(() => loadMissing(), [])

  if (isEmpty && hasFailed) return <LoadFailure what="Achievements" onRetry={load} />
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

AchievementsPage.navigationOptions = { title: 'Heritage Wall' }

const styles = StyleSheet.create({
  page: { backgroundColor: LightPalette.background.level0 },
  content: { paddingVertical: Spacing.m },
})
