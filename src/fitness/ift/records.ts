import type { iftAttempt } from '#/core/api/operations/fitness'
import type { iftRequirement, iftRequirementSet } from '#/core/cms/operations/fitness'

export type IftRequirement = ReturnType<typeof iftRequirement>
export type IftRequirementSet = ReturnType<typeof iftRequirementSet>
export type IftAttempt = ReturnType<typeof iftAttempt>
/** An attempt that may still have to be sent. */
export type ShownAttempt = IftAttempt & { isUnsent?: boolean }
export type IftCareerSelection = Pick<IftRequirementSet, 'careerPath' | 'careerField'>

export interface FinishedIft {
  test: IftRequirementSet
  finishedAt: string
}

export const careerPaths = { ENLISTED: 'Enlisted', OFFICER: 'Officer' } as const

/** The result of a step that the user left out. */
export const SKIPPED = 'skipped'
