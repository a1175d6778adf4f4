/*
 * Shows the standing of the user's league as a list, and the user's own place as the number above
 * the tab. Both parts learn from `useLeaderboardTab` which week is meant and then read that week
 * from the store. The list keeps the order of the stored members, and a row's place is its
 * position in it. Between the rows of this week, `bandBelow` decides where a coloured band
 * replaces the plain divider.
 */
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Text } from '#/components/base/Text'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { Triangle } from '#/design/icons/Triangle'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { type Band, bandBelow } from '#/leaderboard/page/bands'
import { MemberRow } from '#/leaderboard/page/MemberRow'
import { TabNumber } from '#/leaderboard/page/parts'
import { useLeaderboardTab } from '#/leaderboard/page/tabProps'
import type { LeaderboardMember } from '#/leaderboard/records'
import {
  selectLeagueIndex,
  selectLeagueMembers,
  selectPreviousLeagueIndex,
  selectPreviousWeekLeagueMembers,
} from '#/leaderboard/selectors'
import { loggedInUserIdSelector } from '#/profile/selectors'

/** The members of the user's league in their standing, and who would move up or down. */
export function LeagueTab() {
  const { isPrevious, scrolling } = useLeaderboardTab()
  const userId = useSelector(loggedInUserIdSelector)
  // Serves as the list's data for this week and also as the league in which `bandBelow` looks up a
  // member's place.
  const current = useSelector(selectLeagueMembers)
  const previous = useSelector(selectPreviousWeekLeagueMembers)
  return (
    <PrimaryFlatList
      {...scrolling}
      tabIndex={0}
      level={0}
      accessibilityLabel="League List"
      data={isPrevious ? previous : current}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <MemberRow
          member={item}
          index={index}
          isOwn={item.id === userId}
          detail={item.squadronName || 'No Squadron'}
        />
      )}
      ItemSeparatorComponent={({ leadingItem }: { leadingItem: LeaderboardMember }) => {
        // `leadingItem` is the member above the divider. In a league of 11 below the top tier, the
        // divider after place 10 becomes the 'rank up' band; with 10 members there is none, as
        // nobody stands below the line. Last week's list has plain dividers.
        const band = isPrevious ? null : bandBelow(leadingItem, current)
        return band ? <ListItemRankDivider band={band} /> : <ListItemDivider />
      }}
    />
  )
}

/** The user's place, when the user is on the board. */
export function LeagueRank() {
  const { isPrevious } = useLeaderboardTab()
  // A missing index becomes -1, so one check covers both ways of not being on the board. The check
  // has to be `>= 0`, because the leader has index 0 and is shown as 1.
  const index = useSelector(isPrevious ? selectPreviousLeagueIndex : selectLeagueIndex) ?? -1
  return index >= 0 ? <TabNumber>{index + 1}</TabNumber> : null
}

function ListItemRankDivider({ band }: { band: Band }) {
  // One triangle serves both directions: it is turned by 180 degrees for 'rank down' and then
  // stands below the label instead of above it.
  const isUp = band === 'rank up'
  const triangle = (
    <Triangle size={9} tone="utility" style={!isUp && { transform: [{ rotate: '180deg' }] }} />
  )
  return (
    <View style={[styles.band, isUp ? styles.up : styles.down]}>
      {isUp && triangle}
      <Text tone="utility" scale="s" weight="subheading" style={styles.label}>
        {band}
      </Text>
      {!isUp && triangle}
    </View>
  )
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', justifyContent: 'center', minHeight: Spacing.xxl },
  up: { backgroundColor: LightPalette.background.positive },
  down: { backgroundColor: LightPalette.background.negative },
  label: { textTransform: 'uppercase' },
})
