import { useDispatch, useStore } from 'react-redux'
import { CornerButton } from '#/components/base/CornerButton'
import { actionTypes, type SheetAction, showActionSheet } from '#/components/sheets/showActionSheet'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import type { RootState } from '#/core/store/state'
import { AddToGroup } from '#/design/icons/AddToGroup'
import { HorizontalEllipses } from '#/design/icons/HorizontalEllipses'
import { Logout } from '#/design/icons/Logout'
import { People } from '#/design/icons/People'
import { TrashCan } from '#/design/icons/TrashCan'
import { IconSizes } from '#/design/tokens'
import { chatroomType } from '#/messaging/records'
import { messageActions } from '#/messaging/requests'
import { groupNameOf, selectLatestChatrooms, titleOfChatroom } from '#/messaging/selectors'
import { confirm } from '#/platform/confirm'
import { keyboard } from '#/platform/keyboard'
import { loggedInUserIdSelector } from '#/profile/selectors'

/** The menu of a room: who is in it, and what the user may do with it. */
export function ChatroomActionsButton({ chatId }: { chatId: string }) {
  const dispatch = useDispatch()
  const store = useStore<RootState>()

  function open() {
    keyboard.dismiss()
    const state = store.getState()
    const userId = loggedInUserIdSelector(state)
    const room = selectLatestChatrooms(state).find(({ id }) => id === chatId)
    const type = room?.type
    const isOwner = Boolean(userId) && room?.createdBy === userId
    const title = room && titleOfChatroom(room, userId)
    const chatName = groupNameOf(title)

    async function remove(title: string, message: string) {
      const question = { title, message, no: 'Cancel', yes: 'Delete', isDestructive: true }
      if (await confirm(question))
        dispatch(request(messageActions.DELETE_CHATROOM, { chatId, chatName }))
    }

    const members = { title, chatId, chatType: type ?? null }
    const actions: SheetAction[] = [
      {
        title: 'View Members',
        icon: <People />,
        action: () => dispatch(navigate(NAV_ROUTES.CHAT_MEMBERS_PAGE, members)),
      },
    ]
    if (isOwner && type === chatroomType.DEFAULT) {
      const question = `Are you sure you want to delete ${chatName.toUpperCase()}? This action cannot be reversed.`
      actions.push({
        title: 'Delete Group',
        icon: <TrashCan />,
        type: actionTypes.DESTRUCTIVE,
        action: () => void remove('Delete Group Chat', question),
      })
    }
    if (isOwner && type === chatroomType.DIRECT) {
      const question = `Are you sure you want to delete your chat with ${chatName.toUpperCase()}?`
      actions.push({
        title: 'Delete Direct Chat',
        icon: <TrashCan />,
        type: actionTypes.DESTRUCTIVE,
        action: () => void remove('Delete Direct Chat', question),
      })
    }
    if (isOwner && type !== chatroomType.DIRECT)
      actions.push({
        title: 'Manage Group',
        icon: <AddToGroup />,
        action: () => dispatch(navigate(NAV_ROUTES.MANAGE_GROUP_TRAY, { chatId })),
      })
    if (!isOwner && type === chatroomType.DEFAULT)
      actions.push({
        title: 'Leave Group',
        icon: <Logout />,
        action: () => dispatch(request(messageActions.LEAVE_CHATROOM, { chatId, chatName })),
      })
    void showActionSheet({ actions })
  }

  return (
    <CornerButton accessibilityLabel="Chat Actions" onPress={open}>
      <HorizontalEllipses size={IconSizes.m} tone="default" />
    </CornerButton>
  )
}
