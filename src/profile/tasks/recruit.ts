import { put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { ROLES } from '#/core/auth/roles'
import { successToast } from '#/core/common/actions'
import { refreshForm } from '#/core/forms/refreshForm'
import { getFormById } from '#/core/forms/registry'
import { responseStatus } from '#/core/http/HttpFailure'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { toUtcDay } from '#/profile/days'
import type { RecruitFormValues } from '#/profile/records'
import { depProfileFormInitialValues } from '#/profile/recruitFormValues'
import { userActions } from '#/profile/requests'
import { selectedUserSelector, trainingDataSelector } from '#/profile/selectors'

export const getUserTrainingData = new AsyncSaga(
  userActions.GET_USER_TRAINING_DATA,
  function* ({ params: { userId, form } }): SagaGenerator {
    const training = userId ? (yield* ApiService.getUserTraining(userId)).data.data : undefined
    yield* put(getUserTrainingData.success({ training: training ?? null }))
    if (form) refreshForm(form, yield* select(depProfileFormInitialValues))
  },
).catch(function* (error): SagaGenerator {
  // 404: the recruit has no training record yet.
  if (responseStatus(error) !== 404) throw error
})

export const updateRecruit = new AsyncSaga(userActions.UPDATE_RECRUIT, function* (): SagaGenerator {
  const form = getFormById<RecruitFormValues>(userActions.UPDATE_RECRUIT)
  const recruit = yield* select(selectedUserSelector)
  // The roles are replaced as a whole: writing without having read them would remove some.
  if (!form || !recruit?.roles) throw new Error('No recruit is being edited')
  const { values, initialValues } = form.getState()

  const others = recruit.roles.filter((role) => role !== ROLES.DEP)
  const isDep = others.length < recruit.roles.length
  const withDep = isDep ? recruit.roles : [...others, ROLES.DEP]
  const roles = values.awaitingTraining ? withDep : others
  const { training: stored } = yield* select(trainingDataSelector)
  const change = { trainingStartDate: startDate(values, initialValues, stored?.trainingStartDate) }

  const selectedUser = (yield* ApiService.updateUserRoles(recruit.id, roles)).data.data
  if (!selectedUser) throw new Error('The recruit was not answered')
  const training = (yield* ApiService.updateUserTraining(recruit.id, change)).data.data
  yield* put(updateRecruit.success({ selectedUser, training }))
  form.restart({ ...values, trainingStartDate: training.trainingStartDate })
  yield* put(successToast('Success', 'Training Info Updated'))
}).catchWith('Error while updating recruit')

/** Null deletes the stored date; undefined, for a date that was never loaded, keeps it. */
function startDate(
  { awaitingTraining, trainingStartDate: day }: RecruitFormValues,
  before: Partial<RecruitFormValues> | undefined,
  stored: number | null | undefined,
) {
  if (!awaitingTraining) return null
  if (day) return toUtcDay(day, stored)
  return day === undefined && !before?.trainingStartDate ? undefined : null
}
