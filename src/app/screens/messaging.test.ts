import { messagingScreens } from '#/app/screens/messaging'
import { routesOf } from '#/app/screens/table'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { drawScreens } from '#/testing/drawScreens'

const chat = { chatId: 'room-2', chatType: 'CHATROOM' }

drawScreens('dep', routesOf(messagingScreens), {
  [NAV_ROUTES.CHAT_MEMBERS_PAGE]: chat,
  [NAV_ROUTES.MANAGE_GROUP_TRAY]: chat,
  [NAV_ROUTES.SEND_MESSAGE_PAGE]: chat,
})
