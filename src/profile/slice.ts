/*
 * Keeps the signed-in user's profile and what was loaded about other people, and updates both as
 * requests succeed. Handlers added with `on` receive a request's result, those added with
 * `on.action` the whole action. The user's own data has separate fields, while data about others
 * is merged into `people` under their id. The selectors read all of it from `state.user`.
 */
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
  PersonData,
  RecruiterExperience,
  User,
  UserData,
} from '#/profile/records'
import { userActions } from '#/profile/requests'
import { awaitingTrainingActions } from '#/training/requests'

interface UserFields {
  loggedInUser: User | null
  /**
   * Null until loaded. A training record read before then is not stored.
   */
  userData: UserData | null
  /** By the person's id: several profiles can be open, and answers can come late. */
  people: { readonly [userId: string]: PersonData | undefined }
  checkedInEvents: CheckedInEvent[]
  /**
   * Replaced as a whole by each handler that touches it, so a payload must carry the full list.
   */
  unratedEvents: CheckedInEvent[]
  notificationSettings: NotificationSettings
  /**
   * The histories of other recruiters go to `experience` in `people`, which is why own and other
   * histories arrive by separate actions.
   */
  ownRecruiterExperienceData: RecruiterExperience
  hasRequestedRoleUpdate: boolean
}

/**
 * Shares its name with the record factory below, so one import gives both the type and the
 * constructor.
 */
export type UserState = RecordOf<UserFields>

declare module '#/core/store/state' {
  interface RootState {
    user: UserState
  }
}

export const UserState = Record<UserFields>({
  loggedInUser: null,
  userData: null,
  people: {},
  checkedInEvents: [],
  unratedEvents: [],
  notificationSettings: {},
  ownRecruiterExperienceData: {},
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

/**
 * Merges one level deep: loading `events` keeps an `overview` that is already there, but a new
 * `overview` replaces the old one entirely. For a person not seen before, spreading undefined adds
 * nothing.
 */
const withData = (state: UserState, userId: string, loaded: PersonData) =>
  state.update('people', (people) => ({ ...people, [userId]: { ...people[userId], ...loaded } }))

/** Its payload holds the rooms alone, not the person whose they are. */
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
  on.action(awaitingTrainingActions.RECORD_READ, (state, { record }) =>
    state.userData ? keep(state, 'userData', { ...state.userData, training: record }) : state,
  )
  on(userActions.UPDATE_USER_DATA, (state, data) => state.set('userData', data))
  // A weight can be saved before the user data has loaded. The nulls then complete the object;
  // otherwise `...data` overrides them. `assessment` comes last so that the new one wins.
  on(userActions.UPDATE_USER_DATA_WEIGHT, (state, { assessment }) =>
    state.update('userData', (data) => ({
      zodavAvavi: null,
      training: null,
      ...data,
      assessment,
    })),
  )

  on.action(chatroomsLoaded, (state, { userId, payload }) =>
    withData(state, userId, { chatrooms: payload }),
  )
  on(userActions.GET_USER_TRAINING_DATA, (state, { userId, training }) =>
    withData(state, userId, { training }),
  )
  // Only the training is stored; `user` just supplies the id.
  on(userActions.UPDATE_RECRUIT, (state, { user, training }) =>
    withData(state, user.id, { training }),
  )
  on(userActions.RETURN_OTHER_RECRUITER_EXPERIENCE_DATA, (state, { userId, recruiterExperience }) =>
    withData(state, userId, { experience: recruiterExperience }),
  )
  on(userActions.FETCH_RECRUITER_OVERVIEW_DATA, (state, { userId, recruiterOverviewData }) =>
    withData(state, userId, { overview: recruiterOverviewData }),
  )
  on(userActions.FETCH_RECRUITER_PROFILE_VIEW_DATA, (state, { userId, events }) =>
    withData(state, userId, { events }),
  )

  on(userActions.CHECK_USER_INTO_EVENT, (state, { checkedInEvent }) =>
    state.update('checkedInEvents', (events) => [...events, checkedInEvent]),
  )
  // Compares by `eventId`, the one field that an entry has before the list is loaded again.
  on(userActions.UNCHECK_USER_INTO_EVENT, (state, { eventId }) =>
    state.update('checkedInEvents', (events) =>
      events.filter((event) => event.eventId !== eventId),
    ),
  )
  // Swaps the rated event in place, so the order stays. The check for `searchId` matters because
  // entries without one would otherwise all match a rated event that lacks it too, undefined being
  // equal to undefined.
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
    // Splits at underscores and ignores the first part: `user_events_ENABLED` sets `events` to
    // true, and any other third part sets it to false. This relies on a key without underscores.
    const [, key = '', setting] = sort.split('_')
    return state.update('notificationSettings', (settings) => ({
      ...settings,
      [key]: setting === 'ENABLED',
    }))
  })

  on(userActions.RETURN_OWN_RECRUITER_EXPERIENCE_DATA, (state, { recruiterExperience }) =>
    state.set('ownRecruiterExperienceData', recruiterExperience),
  )
  on(userActions.REQUEST_ROLE_UPDATE, (state, { hasRequestedRoleUpdate }) =>
    state.set('hasRequestedRoleUpdate', hasRequestedRoleUpdate),
  )

  // On a record, `delete` restores a field's default: null for the user and an empty list for the
  // events.
  on(authActions.CLEAR_AUTH, (state) => state.delete('loggedInUser').delete('checkedInEvents'))
})
