import { requestType } from '#/core/requests/requestType'
import type { IftAttempt, IftCareerSelection, IftRequirementSet } from '#/fitness/ift/records'

export const iftActions = {
  GET_CAREER_SELECTION: requestType<undefined, IftCareerSelection>('GET_CAREER_SELECTION'),
  UPDATE_CAREER_SELECTION: requestType<IftCareerSelection>('UPDATE_CAREER_SELECTION'),
  GET_IFT_REQUIREMENTS: requestType<undefined, readonly IftRequirementSet[]>(
    'GET_IFT_REQUIREMENTS',
  ),
  COMPLETE_IFT: requestType('COMPLETE_IFT'),
  GET_IFT_ATTEMPTS: requestType<undefined, readonly IftAttempt[]>('GET_IFT_ATTEMPTS'),
  GET_IFT_RECRUIT_ATTEMPTS: requestType<
    { userId: string },
    { userId: string; attempts: readonly IftAttempt[] }
  >('GET_IFT_RECRUIT_ATTEMPTS'),
}
