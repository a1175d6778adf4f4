import { actionType, requestType } from '#/core/requests/requestType'
import type {
  FinishedIft,
  IftAttempt,
  IftCareerSelection,
  IftRequirement,
  IftRequirementSet,
} from '#/fitness/ift/records'

export const iftActions = {
  GET_CAREER_SELECTION: requestType<undefined, IftCareerSelection>('GET_CAREER_SELECTION'),
  /** Also keeps the selection on the device. */
  UPDATE_CAREER_SELECTION: requestType<IftCareerSelection>('UPDATE_CAREER_SELECTION'),
  SET_CAREER_SELECTION: actionType<{ payload: IftCareerSelection }>(
    '@iftForm/UPDATE_CAREER_SELECTION',
  ),
  GET_IFT_REQUIREMENTS: requestType<undefined, readonly IftRequirementSet[]>(
    'GET_IFT_REQUIREMENTS',
  ),

  START_WORKOUT: actionType<{ payload: IftRequirementSet }>('@iftExercise/START_WORKOUT'),
  COMPLETE_COMPONENT: actionType<{ payload: Pick<IftRequirement, 'order' | 'results'> }>(
    '@iftExercise/COMPLETE_COMPONENT',
  ),
  /** Takes the test with its results, and the time as ISO text. A guest's is not saved. */
  COMPLETE_IFT: requestType<FinishedIft, IftAttempt | undefined>('COMPLETE_IFT'),
  GET_IFT_ATTEMPTS: requestType<undefined, readonly IftAttempt[]>('GET_IFT_ATTEMPTS'),
  GET_IFT_RECRUIT_ATTEMPTS: requestType<
    { userId: string },
    { userId: string; attempts: readonly IftAttempt[] }
  >('GET_IFT_RECRUIT_ATTEMPTS'),
}
