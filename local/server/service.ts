import { transaction } from '../store/database.ts'
import type { Endpoint, RawRequest } from './endpoint.ts'
import { HttpError } from './HttpError.ts'

/** An answer that is more than JSON with status 200. */
export class Reply {
  readonly status: number
  readonly type: string
  readonly body: string | Buffer
  readonly cache: string

  constructor(status: number, type: string, body: string | Buffer, cache = 'no-store') {
    this.status = status
    this.type = type
    this.body = body
    this.cache = cache
  }
}

export interface Service {
  prefix: string
  endpoints: Endpoint[]
  /** Reads the body of requests that are not JSON. */
  read?: (bytes: Buffer) => unknown
  /** How an endpoint's result is answered. */
  wrap: (result: unknown, origin: string) => Reply
}

export const json = (status: number, body: unknown) =>
  new Reply(status, 'application/json; charset=utf-8', JSON.stringify(body ?? null))

/** Answers a request in one transaction: what was answered is on the disk. */
export function answer(
  service: Service,
  method: string,
  path: string,
  visit: Omit<RawRequest, 'path'>,
): Reply {
  const asked = path.slice(service.prefix.length)
  for (const endpoint of service.endpoints) {
    const found = endpoint.method === method ? endpoint.pattern.exec(asked) : null
    if (!found) continue
    const names = Object.entries(found.groups ?? {})
    return transaction(() => {
      try {
        const decoded = Object.fromEntries(names.map(([name, part]) => [name, decode(part)]))
        const result = endpoint.run({ ...visit, path: decoded })
        return result instanceof Reply ? result : service.wrap(result, visit.origin)
      } catch (error) {
        if (error instanceof HttpError) return json(error.status, error.body)
        throw error
      }
    })
  }
  return json(404, { error: `Nothing answers ${method} ${path}` })
}

function decode(part: string): string {
  try {
    return decodeURIComponent(part)
  } catch {
    throw new HttpError(400, 'The address is not well written')
  }
}
