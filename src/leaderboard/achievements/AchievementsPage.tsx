import { ScrollView, StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { RenderAchievements } from '#/leaderboard/achievements/RenderAchievements'
import { selectAchievements, selectUserAchievements } from '#/leaderboard/achievements/selectors'

/** All achievements for the user's audience. */
export function AchievementsPage() {
  const dispatch = useDispatch()
  return (
    <ScrollView tabIndex={0} style={styles.page} contentContainerStyle={styles.content}>
      <RenderAchievements
        achievements={useSelector(selectAchievements)}
        userAchievementData={useSelector(selectUserAchievements)}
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
  content: { paddingVertical: Spacing.m, paddingHorizontal: Spacing.s },
})
