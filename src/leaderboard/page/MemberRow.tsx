/*
 * Draws one row of a board, for the league as well as for the team: place, name, an optional
 * detail and the points. The same values are joined into one label for screen readers, and the
 * user's own row gets a different background.
 */
import { StyleSheet } from 'react-native'
import { Text } from '#/components/base/Text'
import { ListItem } from '#/components/lists/ListItem'
import { counted } from '#/core/utils/format'
import { Spacing } from '#/design/tokens'
import type { LeaderboardMember } from '#/leaderboard/records'
import { fullName } from '#/profile/fullName'

type MemberRowProps = {
  member: LeaderboardMember
  /** Counted from 0. */
  index: number
  /** The row of the signed-in user. */
  isOwn: boolean
  /**
   * Second line of the row. The team boards pass none, and `filter(Boolean)` then drops it from
   * the label, which would otherwise contain an empty part between two commas.
   */
  detail?: string
}

/** A member's place, name and points on a board. */
export const MemberRow = ({ member, index, isOwn, detail }: MemberRowProps) => (
  <ListItem
    accessibilityLabel={[
      `${index + 1}. ${fullName(member)}`,
      detail,
      counted(member.value, 'point'),
    ]
      .filter(Boolean)
      .join(', ')}
    primary={{ title: fullName(member), titleLines: 2, detail }}
    thumbnail={<Text style={styles.place}>{` ${index + 1} `}</Text>}
    secondary={{
      title: (
        <Text accessibilityLabel="User Score" tone="subtle">
          {`${member.value} pts`}
        </Text>
      ),
    }}
    background={isOwn ? 'level1' : undefined}
  />
)

/**
 * The minimum width and right alignment keep 9 and 10 in line.
 */
const styles = StyleSheet.create({
  place: { minWidth: 28, marginLeft: Spacing.m, textAlign: 'right' },
})
