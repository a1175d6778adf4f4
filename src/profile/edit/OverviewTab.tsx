import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { SectionDivider } from '#/components/layout/tabParts'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { Spacing } from '#/design/tokens'
import { HeritageWall } from '#/leaderboard/achievements/HeritageWall'
import {
  achievementActions,
  selectAchievements,
  selectUserAchievements,
} from '#/leaderboard/achievements/slice'
import { EditTab } from '#/profile/edit/EditTab'
import { userActions } from '#/profile/requests'
import { isStudentRecruiterSelector } from '#/profile/selectors'

export function OverviewTab() {
  return (
    <EditTab>
      <Achievements />
      <RoleAction />
    </EditTab>
  )
}

/** The first row of achievements. */
function Achievements() {
  const dispatch = useDispatch()
  const { width } = useWindowDimensions()
  const achievements = useSelector(selectAchievements)
  const userAchievementData = useSelector(selectUserAchievements)
  return (
    <View style={styles.wall}>
      <HeritageWall
        achievements={achievements}
        userAchievementData={userAchievementData}
        displayAmount={width <= 320 ? 3 : 4}
      />
      <Button
        variant="ghost"
        onPress={() => dispatch(request(achievementActions.NAVIGATE_TO_ACHIEVEMENTS_PAGE))}
      >
        More
      </Button>
      <SectionDivider />
    </View>
  )
}

/** Student recruiters can drop the student role; other users request a role. */
function RoleAction() {
  const dispatch = useDispatch()
  const isStudent = useSelector(isStudentRecruiterSelector)
  return (
    <View style={styles.role}>
      <Text scale="s" style={styles.text}>
        {isStudent
          ? 'After graduation and you are ready to create leads, you will want to turn into a full recruiter.'
          : 'If you are a recruiter, flight chief, etc and need more access, request a role.'}
      </Text>
      {isStudent ? (
        <Button onPress={() => dispatch(request(userActions.REMOVE_STUDENT_RECRUITER_ROLE))}>
          Switch To Full Recruiter
        </Button>
      ) : (
        <Button onPress={() => dispatch(navigate(NAV_ROUTES.ROLE_REQUEST_PAGE))}>
          Role Request
        </Button>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  wall: { flexGrow: 1 },
  role: { padding: Spacing.m, gap: Spacing.m },
  text: { textAlign: 'center' },
})
