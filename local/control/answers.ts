import { json, Reply } from '../server/service.ts'

/** Answers set by people and tests in place of the honest ones. */
export interface PlannedAnswer {
  method: string
  path: string
  status?: number
  body?: unknown
  delay?: number
  times?: number
}

let planned: (PlannedAnswer & { pattern: RegExp })[] = []

export const answers = {
  add(answer: PlannedAnswer): void {
    planned.unshift({ ...answer, pattern: patternOf(answer.path) })
  },

  /** The newest answer for this request, counted as used. */
  take(method: string, path: string): PlannedAnswer | undefined {
    const answer = planned.find((each) => each.method === method && each.pattern.test(path))
    if (answer?.times !== undefined) {
      answer.times -= 1
      if (answer.times <= 0) planned = planned.filter((each) => each !== answer)
    }
    return answer
  },

  clear(): void {
    planned = []
  },
}

/** '*' matches one segment, '**' any rest. The query is ignored. */
function patternOf(path: string): RegExp {
  const source = path
    .replace(/\?.*/, '')
    .replace(/[.+^${}()|[\]\\]/g, '\\$&')
    .replace(/\*+/g, (stars) => (stars === '*' ? '[^/]+' : '.*'))
  return new RegExp(`^${source}$`)
}

/** A text goes out as it is, anything else as JSON. */
export function plannedReply({ status = 200, body }: PlannedAnswer): Reply {
  if (body === undefined || typeof body === 'string') {
    return new Reply(status, 'text/plain; charset=utf-8', body ?? '')
  }
  return json(status, body)
}
