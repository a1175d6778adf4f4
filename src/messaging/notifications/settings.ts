import { hasAnyRole, ROLES } from '#/core/auth/roles'

interface SettingRow {
  /** What the backend calls the setting. */
  key: string
  label: string
}

const rows = (labels: Readonly<Record<string, string>>): SettingRow[] =>
  Object.entries(labels).map(([key, label]) => ({ key, label }))

const GENERAL_NOTIFICATION_TYPES = { followFlight: 'Flight Updates', whatsNew: "What's New" }
const ATP_NOTIFICATION_TYPES = {
  weeklyVideo: 'Weekly Video',
  newChatMessage: 'New Chat Messages',
  bmtPreperationReminder: 'Preparation Reminders for BMT',
}
const CONNECTION_NOTIFICATION_TYPES = {
  connectionApproved: 'Connection Approved',
  connectionRequest: 'Connection Requested',
}
const recruiterNotificationTypes = (applicantLabel: string) => ({
  atpMemberDateNotSet: `${applicantLabel} Member EAD Date not set`,
  upcomingTalluxEvents: 'Upcoming TALLUX Events',
})

/** The push notifications that a user with these roles can switch off. */
export function notificationTypesFromRoles(
  roles: readonly string[] | undefined,
  applicantLabel: string,
): SettingRow[] {
  const { RECRUITER, DEP } = ROLES
  return [
    ...rows(GENERAL_NOTIFICATION_TYPES),
    ...(hasAnyRole(roles, RECRUITER) ? rows(recruiterNotificationTypes(applicantLabel)) : []),
    ...(hasAnyRole(roles, DEP) ? rows(ATP_NOTIFICATION_TYPES) : []),
    ...(hasAnyRole(roles, DEP, RECRUITER) ? rows(CONNECTION_NOTIFICATION_TYPES) : []),
  ]
}
