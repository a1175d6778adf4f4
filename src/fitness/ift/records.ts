/** The test of one career field. */
export interface IftRequirementSet {
  careerPath: 'Enlisted' | 'Officer'
  careerField: string
  /** In the order in which they are done. */
  requirements: readonly IftRequirement[]
}

export interface IftRequirement {
  order: number
  title: string
  type: string
  /** A step without it is a rest. */
  qualificationType?: 'totalRepetitions' | 'timeLimit' | 'passFail' | null
  /** How many repetitions it takes. */
  qualificationValue?: number | null
  durationInSeconds?: number | null
  /** Missing until the step is done. */
  results?: number | string
}

export interface IftAttempt {
  createdAt: string
  careerField?: string
  results: readonly IftRequirement[]
}

export type IftCareerSelection = Partial<Pick<IftRequirementSet, 'careerPath' | 'careerField'>>
