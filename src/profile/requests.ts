/*
 * Declares the typed requests of the profile, which tie callers, sagas and state together. A
 * caller passes an entry of `userActions` with its parameters, and the handlers in slice.ts
 * receive the result declared beside them. The entries also serve as keys: selectors.ts looks up
 * loading and error states by them, and the profile form is registered under `UPDATE_USER_DATA`.
 */
import type { FormApi } from 'final-form'
import type { PickedPicture } from '#/core/cms/operations/uploads'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import { actionType, requestType } from '#/core/requests/requestType'
import type { EventRecord } from '#/home/events/requests'
import type {
  Assessment,
  CheckedInEvent,
  NotificationSettings,
  RecruiterExperience,
  RecruiterOverviewData,
  RecruitFormValues,
  User,
  UserData,
} from '#/profile/records'
import type { Training, WeightLogEntry } from '#/training/records'

/** The career page to open after a save, with its qualifications updated. */
export interface CareerRedirect {
  /**
   * Looked up in the route table, so this page's constant is the one value that type-checks.
   */
  route: (typeof NAV_ROUTES)['CAREER_PAGE']
  category?: string
  slug?: string
}

/**
 * Result of the requests that answer with the signed-in user's record. `user` has to be the
 * complete record, as the slice replaces the old one with it and does not merge; null leaves no
 * user.
 */
type WithUser = { user: User | null }

/**
 * The first type argument describes the parameters, the second the result. Entries without a
 * second one have no handler in the slice: a recruiter's history, for instance, reaches the state
 * through the two `RETURN_` entries. `SET_UNRATED_EVENTS` is a plain action, so its data sits
 * under `payload`.
 */
export const userActions = {
  GET_LOGGED_IN_USER: requestType<undefined, WithUser>('GET_LOGGED_IN_USER'),
  GET_USER_TRAINING_DATA: requestType<
    { userId: string },
    { userId: string; training: Training | null }
  >('GET_USER_TRAINING_DATA'),
  SET_USER: requestType<undefined, WithUser>('SET_USER'),
  UPDATE_USER: requestType<{ user: Partial<User> & { viewedFeature?: string } }, WithUser>(
    'UPDATE_USER',
  ),
  UPDATE_USER_DATA: requestType<
    { redirect?: CareerRedirect; email?: string } | undefined,
    UserData
  >('UPDATE_USER_DATA'),
  UPDATE_USER_DATA_WEIGHT: requestType<
    { weightLog?: WeightLogEntry[] },
    { assessment: Assessment | null }
  >('UPDATE_USER_DATA_WEIGHT'),
  /** Saves a connected recruit, from the form of the page that shows them. */
  UPDATE_RECRUIT: requestType<
    { userId: string; form: FormApi<RecruitFormValues> },
    { user: User; training: Training | null }
  >('UPDATE_RECRUIT'),
  UPDATE_PASSWORD: requestType('UPDATE_PASSWORD'),
  VERIFY_PASSWORD: requestType<{ password: string }>('VERIFY_PASSWORD'),
  UNLOCK_ACCOUNT: requestType<{ unlockCode: string }>('UNLOCK_ACCOUNT'),
  REQUEST_NEW_UNLOCK_CODE: requestType<string>('REQUEST_NEW_UNLOCK_CODE'),
  CHECK_USER_INTO_EVENT: requestType<{ event: EventRecord }, { checkedInEvent: CheckedInEvent }>(
    'CHECK_USER_INTO_EVENT',
  ),
  UNCHECK_USER_INTO_EVENT: requestType<{ event: EventRecord }, { eventId: string }>(
    'UNCHECK_USER_INTO_EVENT',
  ),
  GET_CHECKED_IN_EVENTS: requestType<
    undefined,
    { checkedInEvents: CheckedInEvent[]; unratedEvents: CheckedInEvent[] }
  >('GET_CHECKED_IN_EVENTS'),
  SET_UNRATED_EVENTS: actionType<{ payload: { unratedEvents: CheckedInEvent[] } }>(
    'SET_UNRATED_EVENTS',
  ),
  RATE_EVENT: requestType<
    { event: CheckedInEvent; rating: number | null; attended: boolean },
    { ratedEvent?: CheckedInEvent | null; unratedEvents: CheckedInEvent[] }
  >('RATE_EVENT'),
  UPDATE_NOTIFICATION_SETTING: requestType<
    { isEnabled: boolean; settingType: string },
    { sort: string }
  >('UPDATE_NOTIFICATION_SETTING'),
  FETCH_NOTIFICATION_SETTINGS: requestType<
    undefined,
    { notificationSettings: NotificationSettings }
  >('FETCH_NOTIFICATION_SETTINGS'),
  FETCH_RECRUITER_EXPERIENCE_DATA: requestType<{ id: string }>('FETCH_RECRUITER_EXPERIENCE_DATA'),
  UPDATE_RECRUITER_EXPERIENCE_DATA: requestType<{
    userId: string
    /**
     * May hold just the lists being saved. Each list goes in with its earlier entries, not the new
     * one alone.
     */
    experienceObject: RecruiterExperience
  }>('UPDATE_RECRUITER_EXPERIENCE_DATA'),
  RETURN_OWN_RECRUITER_EXPERIENCE_DATA: requestType<
    { recruiterExperience: RecruiterExperience },
    { recruiterExperience: RecruiterExperience }
  >('RETURN_OWN_RECRUITER_EXPERIENCE_DATA'),
  RETURN_OTHER_RECRUITER_EXPERIENCE_DATA: requestType<
    { userId: string; recruiterExperience: RecruiterExperience },
    { userId: string; recruiterExperience: RecruiterExperience }
  >('RETURN_OTHER_RECRUITER_EXPERIENCE_DATA'),
  GET_LOGGED_IN_USER_DATA: requestType<undefined, UserData>('GET_LOGGED_IN_USER_DATA'),
  FETCH_RECRUITER_OVERVIEW_DATA: requestType<
    { id: string },
    { userId: string; recruiterOverviewData: RecruiterOverviewData }
  >('FETCH_RECRUITER_OVERVIEW_DATA'),
  /** Loads the overview and the events in it. */
  FETCH_RECRUITER_PROFILE_VIEW_DATA: requestType<
    { id: string },
    { userId: string; events: readonly EventRecord[] }
  >('FETCH_RECRUITER_PROFILE_VIEW_DATA'),
  REQUEST_ROLE_UPDATE: requestType<undefined, { hasRequestedRoleUpdate: boolean }>(
    'REQUEST_ROLE_UPDATE',
  ),
  UPDATE_USER_AVATAR: requestType<{ file: PickedPicture }, WithUser>('UPDATE_USER_AVATAR'),
  REMOVE_USER_AVATAR: requestType<undefined, WithUser>('REMOVE_USER_AVATAR'),
  REMOVE_STUDENT_RECRUITER_ROLE: requestType<undefined, WithUser>('REMOVE_STUDENT_RECRUITER_ROLE'),
  DELETE_PROFILE: requestType<{ password: string }>('DELETE_PROFILE'),
  CHANGE_USER_EMAIL: requestType<{ email: string; redirect?: CareerRedirect }>('CHANGE_USER_EMAIL'),
  VERIFY_USER_EMAIL_CHANGE: requestType<{
    /**
     * The new address, the same one that was given to `CHANGE_USER_EMAIL`.
     */
    email: string
    /**
     * Exists only after `CHANGE_USER_EMAIL` has run, so that request comes first.
     */
    verificationCode: string
    /**
     * Passed again because the two requests share no parameters; the verification modal's route
     * carries `email` and `redirect` in between.
     */
    redirect?: CareerRedirect
  }>('VERIFY_USER_EMAIL_CHANGE'),
}
