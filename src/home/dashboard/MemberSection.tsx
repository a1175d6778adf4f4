import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Text } from '#/components/base/Text'
import { target } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { RootState } from '#/core/store/state'
import { useNow } from '#/core/useNow'
import { Connections } from '#/design/icons/Connections'
import { MenuTrophy } from '#/design/icons/MenuTrophy'
import { Messages } from '#/design/icons/Messages'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { NavigationItem } from '#/home/dashboard/NavigationItem'
import { SectionCard } from '#/home/dashboard/SectionCard'
import { selectAtpChatroom } from '#/messaging/selectors'
import { loggedInUserApplicantLabelSelector } from '#/profile/selectors'
import { selectAtpConnectionsWithUpcomingEad } from '#/recruiters/connections/selectors'

const N = NAV_ROUTES

/** The recruiter's members who wait for basic training. */
export function MemberSection() {
  const label = useSelector(loggedInUserApplicantLabelSelector)
  const chatroom = useSelector(selectAtpChatroom)
  const now = useNow()
  const enteringSoon = useSelector((state: RootState) =>
    selectAtpConnectionsWithUpcomingEad(state, now),
  ).length
  const { id: chatId = '', type: chatroomType, unreadMessageCount = 0 } = chatroom ?? {}
  return (
    <SectionCard testID="my-members-section" title={`My ${label} members`}>
      <NavigationItem
        title={`${label} Member Chat`}
        Icon={Messages}
        target={target(N.SEND_MESSAGE_PAGE, { chatId, chatType: 'CHATROOM', chatroomType })}
        badgeText={unreadMessageCount > 0 ? `${unreadMessageCount} new` : undefined}
        loading={!chatroom}
      />
      <NavigationItem
        title={`My ${label} Members`}
        Icon={Connections}
        target={target(N.CONNECTIONS_PAGE)}
      />
      {enteringSoon > 0 && (
        <View style={styles.soon}>
          <View style={styles.count}>
            <Text scale="s" weight="bold" tone="utility">
              {enteringSoon}
            </Text>
          </View>
          <Text tone="positive">EAD less than 2 Weeks</Text>
        </View>
      )}
      <NavigationItem title="Leaderboard" Icon={MenuTrophy} target={target(N.LEADERBOARD_PAGE)} />
    </SectionCard>
  )
}

const styles = StyleSheet.create({
  soon: { flexDirection: 'row', alignItems: 'center', gap: Spacing.m, marginLeft: Spacing.xxxl },
  count: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 24,
    height: 24,
    paddingHorizontal: Spacing.s,
    borderRadius: 12,
    backgroundColor: LightPalette.text.positive,
  },
})
