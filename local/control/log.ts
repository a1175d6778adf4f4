export interface Received {
  at: string
  method: string
  /** With its query and the prefix of its service. */
  path: string
  headers: Record<string, string | string[] | undefined>
  body: unknown
  /** null until it is answered, 0 when the connection was cut. */
  status: number | null
}

const MOST = 20_000

/** The requests since the start or the last reset; only in memory, because they hold passwords. */
let requests: Received[] = []

export const log = {
  add(method: string, path: string, headers: Received['headers']): Received {
    const at = new Date().toISOString()
    const entry: Received = { at, method, path, headers, body: null, status: null }
    requests.push(entry)
    if (requests.length > MOST) requests = requests.slice(-MOST / 2)
    return entry
  },
  /** An entry that no test reads. */
  none: (): Pick<Received, 'body' | 'status'> => ({ body: null, status: null }),
  list: () => requests,
  clear() {
    requests = []
  },
}
