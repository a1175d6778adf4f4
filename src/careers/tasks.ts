import { put, select } from 'typed-redux-saga'
import { careersActions } from '#/careers/requests'
import { selectCareerSpecialties } from '#/careers/selectors'
import { CmsService } from '#/core/cms/CmsService'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

export const getAllCareers = new AsyncSaga(
  careersActions.GET_ALL_CAREERS,
  function* (): SagaGenerator {
    const { data } = yield* CmsService.getAllCareers()
    yield* put(getAllCareers.success(data.data))
  },
).catch(function* (): SagaGenerator {
  yield* put(getAllCareers.error('Error requesting careers'))
})

const defaultSpecialties = [
  'Science, Technology, Engineering, Math',
  'Healthcare',
  'Divinity, Theology, Ministry',
  'Jurisprudence',
  'Other',
]

export const getCareerSpecialties = new AsyncSaga(
  careersActions.GET_CAREER_SPECIALTIES,
  function* (): SagaGenerator {
    const specialties = (yield* select(selectCareerSpecialties)) ?? defaultSpecialties
    yield* put(getCareerSpecialties.success({ specialties }))
  },
)

export function* careerSagas(): SagaGenerator {
  yield* latestRequest(getAllCareers, getCareerSpecialties)
}
