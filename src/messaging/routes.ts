import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { MessageType } from '#/messaging/requests'

declare module '#/core/navigation/params' {
  interface RouteParams {
    [NAV_ROUTES.SEND_MESSAGE_PAGE]: { chatId: string; chatType?: MessageType }
  }
}
