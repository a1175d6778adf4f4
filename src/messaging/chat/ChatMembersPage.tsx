import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { ListItem } from '#/components/lists/ListItem'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import type { SheetAction } from '#/components/sheets/showActionSheet'
import { hasAnyRole, ROLES } from '#/core/auth/roles'
import { dateFromNow } from '#/core/dates/dates'
import { inTab, navigationActions } from '#/core/navigation/requests'
import { NAV_ROUTES, TAB_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { useNow } from '#/core/useNow'
import { Identification } from '#/design/icons/Identification'
import { Message } from '#/design/icons/Message'
import { NoPhotoProfile } from '#/design/icons/NoPhotoProfile'
import { RemoveFromGroup } from '#/design/icons/RemoveFromGroup'
import { LightPalette } from '#/design/palettes'
import { NoMembers } from '#/messaging/chat/NoMembers'
import { useOpenChat } from '#/messaging/chat/useOpenChat'
import { type ChatMember, chatroomType } from '#/messaging/records'
import { messageActions, openDirectChat } from '#/messaging/requests'
import {
  groupNameOf,
  selectAllChatUsers,
  selectChatroom,
  selectChatTitle,
} from '#/messaging/selectors'
import { Avatar } from '#/profile/Avatar'
import { fullName } from '#/profile/fullName'
import { openProfile } from '#/profile/openProfile'
import { loggedInUserSelector } from '#/profile/selectors'
import { getConnectionId, userCanMessage } from '#/recruiters/connections/messagingRule'
import { getApprovedConnections } from '#/recruiters/connections/selectors'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['CHAT_MEMBERS_PAGE']>

/** Who is in the open chat, and how far each has read. */
export function ChatMembersPage({ route: { params }, navigation }: PageProps) {
  const isOpen = useOpenChat(params.chatId)
  const members = useSelector(selectAllChatUsers)
  const { title } = useSelector(selectChatTitle)
  useEffect(() => {
    if (isOpen && title) navigation.setOptions({ title })
  }, [isOpen, title, navigation])
  return (
    <PrimaryFlatList
      level={0}
      data={isOpen ? members : []}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <MemberRow member={item} {...params} />}
      ItemSeparatorComponent={ListItemDivider}
      ListEmptyComponent={<NoMembers isOpen={isOpen} />}
    />
  )
}

ChatMembersPage.navigationOptions = ({ route }: PageProps) => ({
  title: route.params.title || 'Chat Members',
  palette: LightPalette,
})

type MemberRowProps = { member: ChatMember } & PageProps['route']['params']

function MemberRow({ member, chatId, chatType, title: chatTitle }: MemberRowProps) {
  const dispatch = useDispatch()
  const user = useSelector(loggedInUserSelector)
  const isChatOwner = useSelector(selectChatroom)?.createdBy === user?.id
  const connection = useSelector(getApprovedConnections).find(
    (one) => getConnectionId(one) === member.id,
  )
  const { profile, lastTimeMessageRead } = member
  const title = fullName(profile) || 'Unknown User'
  const name = profile?.firstName || 'User'
  const now = useNow()

  if (profile?.deleted)
    return (
      <ListItem
        icon={<NoPhotoProfile />}
        primary={{ title, detail: 'User has been deleted' }}
        showActionIcon={false}
      />
    )

  const isSelf = member.id === user?.id
  const handleUserClick = () => {
    const own = inTab(TAB_ROUTES.PROFILE_TAB, NAV_ROUTES.EDIT_PROFILE_PAGE)
    if (isSelf) dispatch(request(navigationActions.NAVIGATE, own))
    else if (profile) openProfile(dispatch, profile)
  }

  const actions: SheetAction[] = [
    { title: `View ${name}'s Profile`, icon: <Identification />, action: handleUserClick },
  ]
  if (connection && userCanMessage(user, connection)) {
    actions.push({
      title: 'Send Direct Message',
      icon: <Message />,
      action: () => dispatch(openDirectChat(member.id)),
    })
  }
  if (isChatOwner && chatType !== chatroomType.DIRECT) {
    const removal = { user: member, chatId, chatName: groupNameOf(chatTitle) }
    actions.push({
      title: `Remove ${name} From Group`,
      icon: <RemoveFromGroup />,
      action: () => dispatch(request(messageActions.REMOVE_USER_FROM_GROUP, removal)),
    })
  }

  // The user is reading now, and has no time of their own.
  const hasRead = isSelf || lastTimeMessageRead
  const read = hasRead
    ? `Last read ${dateFromNow(lastTimeMessageRead, now).toLowerCase()}`
    : 'Never read'
  const isRecruiter = hasAnyRole(profile?.roles, ROLES.RECRUITER)
  return (
    <ListItem
      icon={<Avatar profile={profile} />}
      primary={
        isRecruiter
          ? { title, detail: 'Recruiter', secondaryDetail: read }
          : { title, detail: read }
      }
      actions={isSelf ? undefined : { actions }}
      showActionIcon={false}
      onPress={handleUserClick}
    />
  )
}
