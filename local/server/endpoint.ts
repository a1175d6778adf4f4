import { answerOnce } from '../store/answerOnce.ts'
import { type Check, nothing } from './check.ts'

/** The names that a path pattern takes from the address: ':name' one segment, '**' the rest. */
type PathOf<P extends string> = P extends `${infer Start}/${infer Rest}`
  ? PathOf<Start> & PathOf<Rest>
  : P extends `:${infer Name}`
    ? Record<Name, string>
    : P extends '**'
      ? { rest: string }
      : unknown

/** A request as it came, before anything about it is trusted. */
export interface RawRequest {
  path: Record<string, string>
  query: URLSearchParams
  body: unknown
  token: string | null
  /** The address under which the caller reached the services. */
  origin: string
  /** The same for each try of one write, whose last answer may not have reached the caller. */
  idempotencyKey: string | null
}

type RequestContext<P extends string, Caller, Body> = Omit<RawRequest, 'path' | 'body'> & {
  path: PathOf<P>
  caller: Caller
  body: Body
}

/** Tells who calls, or refuses. */
export type AuthGuard<Caller> = (visit: RawRequest) => Caller

export interface Endpoint {
  method: string
  pattern: RegExp
  run: (visit: RawRequest) => unknown
}

export function endpoint<P extends string, Caller, Body>(
  method: string,
  path: P,
  who: AuthGuard<Caller>,
  check: Check<Body>,
  answer: (visit: RequestContext<P, Caller, Body>) => unknown,
): Endpoint {
  return {
    method,
    pattern: patternOf(path),
    run: (visit) => {
      const caller = who(visit)
      const body = check(visit.body, 'The body')
      const work = () => answer({ ...visit, path: visit.path as PathOf<P>, caller, body })
      const { idempotencyKey: key } = visit
      return key ? answerOnce(`${Object(caller).id} ${key}`, work) : work()
    },
  }
}

type Answer<P extends string, Caller, Body> = (visit: RequestContext<P, Caller, Body>) => unknown

export const get = <P extends string, C>(path: P, who: AuthGuard<C>, answer: Answer<P, C, void>) =>
  endpoint('GET', path, who, nothing, answer)

export const remove = <P extends string, C>(
  path: P,
  who: AuthGuard<C>,
  answer: Answer<P, C, void>,
) => endpoint('DELETE', path, who, nothing, answer)

export const post = <P extends string, C, B>(
  path: P,
  who: AuthGuard<C>,
  check: Check<B>,
  answer: Answer<P, C, B>,
) => endpoint('POST', path, who, check, answer)

export const put = <P extends string, C, B>(
  path: P,
  who: AuthGuard<C>,
  check: Check<B>,
  answer: Answer<P, C, B>,
) => endpoint('PUT', path, who, check, answer)

export const anyone: AuthGuard<null> = () => null

function patternOf(path: string): RegExp {
  const source = path
    .split('/')
    .map((part) => {
      if (part === '**') return '(?<rest>.+)'
      if (part.startsWith(':')) return `(?<${part.slice(1)}>[^/]+)`
      return part.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')
    })
    .join('/')
  return new RegExp(`^${source}$`)
}
