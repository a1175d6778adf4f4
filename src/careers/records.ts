import type { CareerQualifications } from '#/careers/qualifications/records'
import type { career, careerCategory } from '#/core/cms/operations/careers'

export type CareerCategoryRecord = ReturnType<typeof careerCategory>

export type Career = ReturnType<typeof career> & {
  /** Set once the career's rules are loaded. */
  careerQualifications?: CareerQualifications
}

/** What names a career: a search result, a route's parameters or a whole career. */
export type CareerReference = Pick<Career, 'slug'> & Partial<Career>

/** The guard's job with a career's specialty code. */
export interface GarrowanCareer {
  /** Below the guard's public web site. */
  url?: string
  imageUrl?: string
}

/** The jobs with one specialty code. */
export interface OpenJobsEntry {
  grw?: GarrowanCareer
  vd: Career
}

/** Where to apply for a career: active duty, reserve or guard. */
export type OpenJob = Partial<Career> &
  GarrowanCareer & { branch: string; branchKey: 'grw' | 'vd' | 'vdrc'; fullUrl: string }
