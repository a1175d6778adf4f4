/*
 * Defines the request for the fitness plans, which takes no parameters.
 */
import { requestType } from '#/core/requests/requestType'
import type { FitnessPlan } from '#/fitness/plans/records'

export const fitnessPlanActions = {
  GET_FITNESS_PLANS: requestType<undefined, readonly FitnessPlan[]>('GET_FITNESS_PLANS_SAGA'),
}
