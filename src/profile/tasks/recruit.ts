/*
 * Loads a recruit's training data into the store and saves the recruit form, which covers both the
 * role of awaiting training and the start date. A save reads the held roles and the form, writes
 * the roles, then the training, and touches the store and the form only after both answers are in.
 * A failure on the way therefore leaves the form dirty, and a retry sends both requests again.
 */
import { put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { ROLES } from '#/core/auth/roles'
import { successToast } from '#/core/common/actions'
import { markSaved } from '#/core/forms/refreshForm'
import { responseStatus } from '#/core/http/HttpFailure'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { refetchIfStale } from '#/core/requests/refetchIfStale'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import type { RootState } from '#/core/store/state'
import { toUtcDay } from '#/profile/days'
import type { RecruitFormValues } from '#/profile/records'
import { userActions } from '#/profile/requests'
import { selectPersonData } from '#/profile/selectors'
import { selectConnectionWith } from '#/recruiters/connections/selectors'

export const getUserTrainingData = new AsyncSaga(
  userActions.GET_USER_TRAINING_DATA,
  function* ({ params: { userId } }): SagaGenerator {
    const held = (state: RootState) => selectPersonData(state, userId).training
    const { data } = yield* refetchIfStale(held, () => ApiService.getUserTraining(userId))
    // An answer without data is stored as null.
    yield* put(getUserTrainingData.success({ userId, training: data.data ?? null }))
  },
).catch(function* (error): SagaGenerator {
  // 404: the recruit has no training record yet.
  if (responseStatus(error) !== 404) throw error
})

export const updateRecruit = new AsyncSaga(
  userActions.UPDATE_RECRUIT,
  function* ({ params: { userId, form } }): SagaGenerator {
    // The roles are replaced as a whole, so they come from the connections, which load every half minute:
    // the page may have been open for days.
    const { roles: held } = (yield* select(selectConnectionWith, userId))?.profile ?? {}
    // Without this stop, a save would replace unknown roles by a list built from nothing.
    if (!held) throw new Error('The roles of the recruit are unknown')
    const { values, initialValues } = form.getState()

    const others = held.filter((role) => role !== ROLES.DEP)
    // The held list is kept as it is when it already contains the role, so the role isn't added
    // twice. ['general'] becomes ['general', 'dep'] when awaiting, and ['general', 'dep'] becomes
    // ['general'] when not.
    const withDep = others.length < held.length ? held : [...others, ROLES.DEP]
    const roles = values.awaitingTraining ? withDep : others
    const { training: stored } = yield* select(selectPersonData, userId)
    const change = {
      trainingStartDate: startDate(values, initialValues, stored?.trainingStartDate),
    }

    const user = (yield* ApiService.updateUserRoles(userId, roles)).data.data
    if (!user) throw new Error('The recruit was not answered')
    const training = (yield* ApiService.updateUserTraining(userId, change)).data.data
    yield* put(updateRecruit.success({ user, training }))
    // Takes the date as it was answered, not as typed. The last argument is the snapshot of the
    // values from before the requests.
    markSaved(form, { ...values, trainingStartDate: training.trainingStartDate }, values)
    yield* put(successToast('Success', 'Training Info Updated'))
  },
).catchWith('Error while updating recruit')

/** Null deletes the stored date; undefined, for a date that was never loaded, keeps it. */
function startDate(
  { awaitingTraining, trainingStartDate: day }: RecruitFormValues,
  before: Partial<RecruitFormValues> | undefined,
  stored: number | null | undefined,
) {
  if (!awaitingTraining) return null
  if (day) return toUtcDay(day, stored)
  // An undefined day means a cleared field if the form started with a date, and gives null. A day
  // that is null gives null in either case.
  return day === undefined && !before?.trainingStartDate ? undefined : null
}
