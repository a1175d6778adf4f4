import type { ScreenTable } from '#/app/screens/table'

export const messagingScreens = {
  CHAT_MEMBERS_PAGE: async () => (await import('#/messaging/chat/ChatMembersPage')).ChatMembersPage,
  MANAGE_GROUP_TRAY: async () => (await import('#/messaging/chat/ManageGroupTray')).ManageGroupTray,
  MESSAGES_PAGE: async () => (await import('#/messaging/list/MessagesPage')).MessagesPage,
  NOTIFICATIONS_PAGE: async () =>
    (await import('#/messaging/notifications/NotificationsPage')).NotificationsPage,
  NOTIFICATIONS_SETTINGS_PAGE: async () =>
    (await import('#/messaging/notifications/NotificationSettingsPage')).NotificationSettingsPage,
  SEND_MESSAGE_PAGE: async () => (await import('#/messaging/chat/ChatPage')).ChatPage,
} satisfies ScreenTable
