import { setLeagueClock } from '../backend/league.ts'
import { setLifetimes } from '../backend/tokens.ts'
import { plant } from '../seed/plant.ts'
import {
  type Check,
  fields,
  filled,
  nothing,
  number,
  optional,
  unchecked,
} from '../server/check.ts'
import { anyone, get, post, remove } from '../server/endpoint.ts'
import { json, type Service } from '../server/service.ts'
import { journal } from '../store/journal.ts'
import { answers } from './answers.ts'
import { log } from './log.ts'

/** 0 cuts the connection; those below 200 would leave the caller waiting. */
const status: Check<number> = (value, name) => (value === 0 ? 0 : number(200, 599)(value, name))

const plannedAnswer = fields({
  method: filled(),
  path: filled(2000),
  status: optional(status),
  body: unchecked,
  delay: optional(number(0, 600_000)),
  times: optional(number(1)),
})

const seconds = optional(number(0, 10 * 366 * 86_400))

/** For people and tests on this machine only: no token, and no part of the log. */
export const control: Service = {
  prefix: '/control',
  wrap: (result) => json(200, result ?? {}),
  endpoints: [
    get('/requests', anyone, log.list),
    remove('/requests', anyone, log.clear),
    post('/answers', anyone, plannedAnswer, ({ body }) =>
      answers.add({ ...body, method: body.method.toUpperCase() }),
    ),
    remove('/answers', anyone, answers.clear),
    get('/outbox', anyone, () => journal.list('outbox')),
    get('/events', anyone, () => journal.list('event')),
    get('/reports', anyone, () => journal.list('report')),
    post(
      '/tokens',
      anyone,
      fields({ accessSeconds: seconds, refreshSeconds: seconds }),
      ({ body }) => setLifetimes(body),
    ),
    post('/league', anyone, fields({ now: optional(filled()) }), ({ body }) =>
      setLeagueClock(body.now),
    ),
    post('/reset', anyone, nothing, () => {
      setLeagueClock()
      plant()
      answers.clear()
      log.clear()
    }),
  ],
}
