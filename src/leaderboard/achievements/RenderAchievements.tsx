import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useLineLimit } from '#/components/base/fontScale'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { Spacing } from '#/design/tokens'
import { AchievementPicture } from '#/leaderboard/achievements/AchievementPicture'
import { type Achievement, sortOf, type UserAchievement } from '#/leaderboard/achievements/slice'

type RenderAchievementsProps = {
  achievements: readonly Achievement[]
  /** The records of the person whose achievements these are. */
  userAchievementData?: readonly UserAchievement[]
  /** How many to show; all, when absent or 0. */
  displayAmount?: number
  onPress: (achievement: Achievement, record: UserAchievement | undefined) => void
}

/** Achievements in rows, faint until they are earned. */
export function RenderAchievements({
  achievements,
  userAchievementData = [],
  displayAmount,
  onPress,
}: RenderAchievementsProps) {
  const { width } = useWindowDimensions()
  const lineLimit = useLineLimit()
  const tileWidth = width <= 320 ? '33%' : '25%'
  return (
    <View style={styles.grid}>
      {achievements.slice(0, displayAmount || undefined).map((achievement) => {
        const { id, name, displayName } = achievement
        const record = userAchievementData.find(({ sort }) => sort === sortOf(name))
        const isEarned = Boolean(record?.completionDate)
        return (
          <Touchable
            key={id}
            activeOpacity={1}
            accessibilityLabel={`${displayName}, ${isEarned ? 'earned' : 'not earned yet'}`}
            style={[styles.tile, { width: tileWidth }]}
            onPress={() => onPress(achievement, record)}
          >
            <View style={styles.icon}>
              <AchievementPicture icon={iconOf(achievement)} achieved={isEarned} />
            </View>
            <Text scale="s" weight="heading" numberOfLines={lineLimit(1)} style={styles.name}>
              {displayName}
            </Text>
          </Touchable>
        )
      })}
    </View>
  )
}

/** The icon of the last step reached, or else the achievement's own. */
function iconOf({ icon, subGoals = [] }: Achievement) {
  const last = subGoals.reduce((a, b) => (b.goal >= a.goal ? b : a), { goal: 0, iconUrl: '' })
  return last.iconUrl || icon?.url
}

/** The title of a section of achievements. */
export const SectionTitle = styled(Text, {
  marginTop: Spacing.m,
  marginLeft: Spacing.m,
  marginBottom: Spacing.s,
})

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { paddingVertical: Spacing.s },
  // On a wide screen the names have to be in sight, too.
  icon: { alignSelf: 'center', width: '68%', maxWidth: 96, aspectRatio: 1 },
  name: { textAlign: 'center' },
})
