import isEqual from 'fast-deep-equal'
import { Record, type RecordOf } from 'immutable'
import { authActions } from '#/core/auth/actions'
import { actionType, successType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { Chatroom } from '#/messaging/records'
import { messageActions } from '#/messaging/requests'
import type {
  CheckedInEvent,
  NotificationSettings,
  RecruiterExperience,
  RecruiterOverviewData,
  User,
  UserData,
} from '#/profile/records'
import { userActions } from '#/profile/requests'
import type { Training } from '#/training/records'

interface UserFields {
  loggedInUser: User | null
  /** The user whose profile is open. */
  selectedUser: User | null
  /** Those that the selected user shares with the signed-in one. */
  selectedUserChatrooms: readonly Chatroom[]
  userData: UserData | null
  /** Of the recruit whose profile a recruiter is viewing. */
  trainingData: { training: Training | null } | null
  checkedInEvents: CheckedInEvent[]
  unratedEvents: CheckedInEvent[]
  notificationSettings: NotificationSettings
  ownRecruiterExperienceData: RecruiterExperience
  otherRecruiterExperienceData: RecruiterExperience
  recruiterOverviewData: RecruiterOverviewData
  hasRequestedRoleUpdate: boolean
}

export type UserState = RecordOf<UserFields>

declare module '#/core/store/state' {
  interface RootState {
    user: UserState
  }
}

export const UserState = Record<UserFields>({
  loggedInUser: null,
  selectedUser: null,
  selectedUserChatrooms: [],
  userData: null,
  trainingData: null,
  checkedInEvents: [],
  unratedEvents: [],
  notificationSettings: {},
  ownRecruiterExperienceData: {},
  otherRecruiterExperienceData: {},
  recruiterOverviewData: {},
  hasRequestedRoleUpdate: false,
})

/** Keeps the old reference when polling returns equal data, to avoid re-rendering. */
const keep = <K extends 'loggedInUser' | 'userData'>(
  state: UserState,
  field: K,
  loaded: UserFields[K],
) => (isEqual(state[field], loaded) ? state : state.set(field, loaded))

const setUser = (state: UserState, { user }: { user: User | null }) =>
  keep(state, 'loggedInUser', user)

/** Names whose rooms were loaded: another user may have been selected since. */
const chatroomsLoaded = actionType<{ userId: string; payload: readonly Chatroom[] }>(
  successType(messageActions.GET_USERS_CHATROOMS),
)

export const user = slice(UserState(), (on) => {
  on(userActions.GET_LOGGED_IN_USER, setUser)
  on(userActions.SET_USER, setUser)
  on(userActions.UPDATE_USER, setUser)
  on(userActions.UPDATE_USER_AVATAR, setUser)
  on(userActions.REMOVE_USER_AVATAR, setUser)
  on(userActions.REMOVE_STUDENT_RECRUITER_ROLE, setUser)

  on(userActions.GET_LOGGED_IN_USER_DATA, (state, data) => keep(state, 'userData', data))
  on(userActions.UPDATE_USER_DATA, (state, data) => state.set('userData', data))
  on(userActions.UPDATE_USER_DATA_WEIGHT, (state, { assessment }) =>
    state.update('userData', (data) => ({
      zodavAvavi: null,
      training: null,
      ...data,
      assessment,
    })),
  )

  on.action(userActions.SET_SELECTED_USER, (state, { user }) => {
    const next = state.set('selectedUser', user)
    if (user?.id === state.selectedUser?.id) return next
    // Clears what belongs to the previous one.
    return next
      .delete('selectedUserChatrooms')
      .delete('otherRecruiterExperienceData')
      .delete('recruiterOverviewData')
  })
  on.action(chatroomsLoaded, (state, { userId, payload }) =>
    userId === state.selectedUser?.id ? state.set('selectedUserChatrooms', payload) : state,
  )
  on.action(userActions.RESET_SELECTED_USER, (state) =>
    state.delete('selectedUser').delete('selectedUserChatrooms'),
  )
  on(userActions.GET_USER_TRAINING_DATA, (state, data) => state.set('trainingData', data))
  on.action(userActions.RESET_TRAINING_DATA, (state) => state.delete('trainingData'))
  on(userActions.UPDATE_RECRUIT, (state, { selectedUser, training }) =>
    state.merge({ selectedUser, trainingData: { training } }),
  )

  on(userActions.CHECK_USER_INTO_EVENT, (state, { checkedInEvent }) =>
    state.update('checkedInEvents', (events) => [...events, checkedInEvent]),
  )
  on(userActions.UNCHECK_USER_INTO_EVENT, (state, { eventId }) =>
    state.update('checkedInEvents', (events) =>
      events.filter((event) => event.eventId !== eventId),
    ),
  )
  on(userActions.RATE_EVENT, (state, { ratedEvent, unratedEvents }) =>
    state
      .set('unratedEvents', unratedEvents)
      .update('checkedInEvents', (events) =>
        ratedEvent?.searchId
          ? events.map((event) => (event.searchId === ratedEvent.searchId ? ratedEvent : event))
          : events,
      ),
  )
  on.action(userActions.SET_UNRATED_EVENTS, (state, { payload }) =>
    state.set('unratedEvents', payload.unratedEvents),
  )
  on(userActions.GET_CHECKED_IN_EVENTS, (state, { checkedInEvents, unratedEvents }) =>
    state.set('checkedInEvents', checkedInEvents).set('unratedEvents', unratedEvents),
  )

  on(userActions.FETCH_NOTIFICATION_SETTINGS, (state, { notificationSettings }) =>
    state.set('notificationSettings', notificationSettings),
  )
  on(userActions.UPDATE_NOTIFICATION_SETTING, (state, { sort }) => {
    const [, key = '', setting] = sort.split('_')
    return state.update('notificationSettings', (settings) => ({
      ...settings,
      [key]: setting === 'ENABLED',
    }))
  })

  on(userActions.RETURN_OWN_RECRUITER_EXPERIENCE_DATA, (state, { recruiterExperience }) =>
    state.set('ownRecruiterExperienceData', recruiterExperience),
  )
  on(userActions.RETURN_OTHER_RECRUITER_EXPERIENCE_DATA, (state, { recruiterExperience }) =>
    state.set('otherRecruiterExperienceData', recruiterExperience),
  )
  on(userActions.FETCH_RECRUITER_OVERVIEW_DATA, (state, { recruiterOverviewData }) =>
    state.set('recruiterOverviewData', recruiterOverviewData),
  )
  on(userActions.REQUEST_ROLE_UPDATE, (state, { hasRequestedRoleUpdate }) =>
    state.set('hasRequestedRoleUpdate', hasRequestedRoleUpdate),
  )

  on(authActions.CLEAR_AUTH, (state) => state.delete('loggedInUser').delete('checkedInEvents'))
})
