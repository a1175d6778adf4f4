import type { ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { useIsCramped } from '#/components/base/fontScale'
import { Heading } from '#/components/base/Heading'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { ListItem } from '#/components/lists/ListItem'
import { LoadState } from '#/components/lists/LoadState'
import {
  ListItemDivider,
  ListItemSectionDivider,
  listContentStyles,
} from '#/components/lists/listParts'
import { ThemedRefreshControl } from '#/components/lists/ThemedRefreshControl'
import { useRefresh } from '#/components/lists/useRefresh'
import { VNEmptyList } from '#/components/lists/VNEmptyList'
import { VNSectionList } from '#/components/lists/VNSectionList'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { inBackground, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { useNow } from '#/core/useNow'
import { counted } from '#/core/utils/format'
import { searchFor } from '#/core/utils/textSearch'
import { LightPalette, withOpacity } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { formatTimestampForList } from '#/messaging/chat/chatTimes'
import { chatroomType } from '#/messaging/records'
import { messageActions, messageType } from '#/messaging/requests'
import {
  type ListedChatroom,
  selectLatestChatrooms,
  selectLatestMessagesSorted,
} from '#/messaging/selectors'
import { Avatar } from '#/profile/Avatar'
import { fullName } from '#/profile/fullName'
import { loggedInUserApplicantLabelSelector } from '#/profile/selectors'
import { getApprovedConnections } from '#/recruiters/connections/selectors'

const UNKNOWN = 'Unknown User'

const isDirect = ({ type }: ListedChatroom) => type === chatroomType.DIRECT

/** The sections that have chats, and in them those whose name contains the text. */
function useSections(searchText: string) {
  const { GROUP, DIRECT, atp } = useSelector(selectLatestMessagesSorted)
  const label = useSelector(loggedInUserApplicantLabelSelector)
  const connections = useSelector(getApprovedConnections)

  const names = new Map(connections.map(({ profile }) => [profile?.id, fullName(profile)]))
  const nameOf = (room: ListedChatroom) =>
    isDirect(room) ? (names.get(room.otherUser?.profile?.id) ?? UNKNOWN) : room.name
  const matches = searchFor(searchText)
  return [
    { id: chatroomType.ATP, title: label, data: atp },
    { id: messageType.CHATROOM, title: 'Group Messages', data: GROUP },
    { id: messageType.DIRECT, title: 'Direct Messages', data: DIRECT },
  ]
    .map((section) => ({
      ...section,
      data: section.data.filter((room) => matches(nameOf(room))),
    }))
    .filter(({ data }) => data.length > 0)
}

const { GET_LATEST_MESSAGES } = messageActions
const loadChats = request(GET_LATEST_MESSAGES, undefined, inBackground)
/** The members of large groups take megabytes: too much for each return from a chat. */
const loadChatsAndMembers = request(GET_LATEST_MESSAGES, { updateUsers: true }, inBackground)

type OpenChatsListProps = { searchText: string; searchField: ReactNode }

/** All chats of the user by kind, each list newest first. */
export function OpenChatsList({ searchText, searchField }: OpenChatsListProps) {
  const sections = useSections(searchText)
  // The poll alone would leave a new chat out for half a minute.
  const load = useLoad(useSelector(selectLatestChatrooms), loadChats, {
    refresh: 'onFocus',
    byHand: loadChatsAndMembers,
  })
  const text = searchText ? `No chats found for "${searchText}"` : 'You have no open chats'
  const none = <VNEmptyList text={text} style={styles.empty} />
  return (
    <VNSectionList
      level={0}
      sections={sections}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <ChatRow room={item} />}
      renderSectionHeader={({ section }) => <ListSectionHeader>{section.title}</ListSectionHeader>}
      ItemSeparatorComponent={ListItemDivider}
      renderSectionFooter={({ section }) =>
        section === sections.at(-1) ? null : <ListItemSectionDivider />
      }
      contentContainerStyle={[styles.content, listContentStyles(LightPalette)]}
      renderStickyHeader={searchField}
      refreshControl={<ThemedRefreshControl {...useRefresh(load)} />}
      ListEmptyComponent={
        load.state === 'loaded' ? (
          none
        ) : (
          <LoadState load={load} what="chats" loading={null} empty={none} />
        )
      }
    />
  )
}

/** Breaks "Last Wednesday at 12:06" after the day, which leaves the chat's name its room. */
const TIME_WIDTH = 96
const NO_BREAK_SPACE = '\u00a0'

function ChatRow({ room }: { room: ListedChatroom }) {
  const dispatch = useDispatch()
  const { fontScale } = useWindowDimensions()
  const isCramped = useIsCramped()
  const now = useNow()
  const { id: chatId, type, userCount = 0, latestMessage, otherUser } = room
  const other = otherUser?.profile
  const title = isDirect(room) ? fullName(other) || UNKNOWN : room.name
  const date = isDirect(room) ? room.updatedAt : latestMessage?.updatedAt
  const time = date && formatTimestampForList(date, now).replace(/ (?=[\d:]+$)/, NO_BREAK_SPACE)
  const members = isDirect(room) ? undefined : counted(userCount, 'Member')
  const atSide = {
    title: members,
    detail: time && (
      <Text
        scale="s"
        tone="nonessential"
        style={[styles.time, { maxWidth: TIME_WIDTH * fontScale }]}
      >
        {time}
      </Text>
    ),
  }
  const below = (
    <Text scale="s" tone="nonessential">
      {[members, time].filter(Boolean).join(', ')}
    </Text>
  )
  const chat = { chatId, chatType: messageType.CHATROOM, chatroomType: type }
  return (
    <ListItem
      icon={isDirect(room) ? <Avatar profile={other} /> : <Avatar group={room} />}
      primary={{
        title,
        detail: latestMessage?.message.trim(),
        secondaryDetail: isCramped && below,
      }}
      secondary={isCramped ? undefined : atSide}
      badgeCount={room.unreadMessageCount}
      showActionIcon={false}
      onPress={() => dispatch(navigate(NAV_ROUTES.SEND_MESSAGE_PAGE, chat))}
    />
  )
}

const ListSectionHeader = ({ children }: { children: string }) => (
  <SectionHeaderBand>
    <Heading scale="s" tone="default">
      {children}
    </Heading>
  </SectionHeaderBand>
)

const SectionHeaderBand = styled(View, (palette) => ({
  paddingVertical: Spacing.s,
  paddingHorizontal: Spacing.m,
  backgroundColor: withOpacity(palette.background.level0, 0.7),
}))

const styles = StyleSheet.create({
  time: { textAlign: 'right' },
  content: { flexGrow: 1 },
  empty: { flex: 1, justifyContent: 'center' },
})
