import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { MessageType } from '#/messaging/requests'

type Routes = typeof NAV_ROUTES

declare module '#/core/navigation/params' {
  interface RouteParams
    extends Record<Routes['SEND_MESSAGE_PAGE'], { chatId: string; chatType?: MessageType }> {}
}
