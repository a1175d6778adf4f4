import { jobs } from '../jobs.ts'

/** The lowest scores of a category's easiest job. */
const SCORES: Record<string, object> = {
  aviation: { general: 50 },
  cyber: { electrical: 55, general: 60 },
  maintenance: { mechanical: 42 },
  health: { general: 44 },
  protection: { general: 35 },
  support: { admin: 41 },
  science: { general: 64, admin: 50 },
  engineering: { mechanical: 45, electrical: 40 },
}

const CITIZENS_ONLY = ['aviation', 'cyber', 'protection', 'science']

/** Enlisted jobs ask for scores, each third for a little more. Officers take another test. */
export default Object.entries(jobs)
  .flatMap(([category, list]) => list.map((job) => ({ category, job })))
  // Some codes have no entry, as at the real service.
  .filter((_, index) => index % 11 !== 10)
  .map(({ category, job }, index) => {
    const raised = Object.entries(SCORES[category] ?? {}).map(([name, score]) => [
      name,
      String(score + (index % 3) * 8),
    ])
    return {
      id: index + 1,
      vdsc: job.code,
      mechanical: null,
      admin: null,
      electrical: null,
      general: null,
      ...(job.type === 'Enlisted' ? Object.fromEntries(raised) : {}),
      requiresCitizenship: job.type !== 'Enlisted' || CITIZENS_ONLY.includes(category),
    }
  })
