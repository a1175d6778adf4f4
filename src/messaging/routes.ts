import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { MessageType } from '#/messaging/requests'

declare module '#/core/navigation/params' {
  interface RouteParams {
    [NAV_ROUTES.SEND_MESSAGE_PAGE]: {
      chatId: string
      chatType?: MessageType
      chatroomType?: string
    }
    [NAV_ROUTES.CHAT_MEMBERS_PAGE]: {
      chatId: string
      /** The title of the chat, with its count of members. */
      title?: string
      chatType?: string | null
    }
    [NAV_ROUTES.MANAGE_GROUP_TRAY]: { chatId: string }
  }
}
