const names = <Name extends string>(...all: Name[]) =>
  Object.fromEntries(all.map((name) => [name, name])) as { readonly [N in Name]: N }

export const CATEGORY = names(
  'ACCOUNT',
  'APPLY',
  'AUTHORIZATION',
  'AWAITING_TRAINING',
  'CAREER',
  'CHAT',
  'CONNECTION',
  'DASHBOARD',
  'DEP_LETTER',
  'EVENT',
  'EXTERNAL_LINK',
  'FLIGHT',
  'INITIAL_TRAINING',
  'LEADS',
  'NAVIGATION',
  'ON_BOARDING',
  'PROFILE',
  'REFER_A_FRIEND',
  'REFERRAL',
  'SHARE',
  'STARTUP',
)

export const ACTION = names(
  'ACCEPT_CONNECTION',
  'APPLY_NOW_CLICKED',
  'CLICK',
  'FILL_AND_SUBMIT_PRESSED',
  'SHARE_LINK_PRESSED',
  'LEARN_MORE_PRESSED',
  'APPLY_NOW_CAREER_CLICKED',
  'CALCULATE_PT_SCORE',
  'CAREER_CATEGORY_SELECTED',
  'COMPLETE_IFT',
  'DELETE_CHATROOM',
  'VIEWED_DEP_LETTER',
  'CHAT_PAGE_STATS',
  'OPEN_APP',
  'UPDATE_CHECK',
  'CREATE_ACCOUNT',
  'CREATE_LEAD',
  'CREATE_LEAD_QR',
  'CREATE_LEAD_SMS',
  'EVENT_SELECTED',
  'FOLLOW_FLIGHT',
  'INITIAL_AUTHORIZATION',
  'LOGIN_SUCCESS',
  'LOGOUT_SUCCESS',
  'NAVIGATE_TO_ROUTE',
  'SAVE_TRAINING_SCHEDULE',
  'SHARE_CONTENT',
  'UNFOLLOW_FLIGHT',
  'UPDATE_SOCIAL_MEDIA',
  'PRESS_EMAIL',
  'PRESS_PHONE_NUMBER',
  'PRESCREEN_SENT',
  'RX2P_SENT',
  'DASHBOARD_NAVIGATION_LINK',
  'ON_BOARDING_EXITED',
  'ON_BOARDING_FINISHED',
  'ON_BOARDING_ANSWERED',
  'ON_BOARDING_RESTARTED',
  'ON_BOARDING_STARTED',
)

/**
 * An analytics event. It must not contain names, e-mail addresses, phone numbers, identification
 * numbers, notes, messages or whole user records.
 */
export interface AnalyticsEvent {
  category?: keyof typeof CATEGORY
  /** The event's name: one of `ACTION`, or the type of the action that it follows. */
  action: string
  label?: string
  value?: unknown
}
