import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import { answers, plannedReply } from '../control/answers.ts'
import { log } from '../control/log.ts'
import { forLog, readBody } from './body.ts'
import type { Folder } from './folder.ts'
import { Refusal } from './refusal.ts'
import { answer, json, type Reply, type Service } from './service.ts'

export interface House {
  /** For people and tests on this machine; its calls are not logged. */
  control: Service
  services: Service[]
  /** Served as they are; the first whose prefix fits. */
  folders: Folder[]
}

export const serve = (house: House) =>
  createServer((request, response) => {
    handle(house, request, response).catch((error: unknown) => {
      if (error instanceof Refusal) return send(response, json(error.status, error.body))
      console.error(error)
      if (response.headersSent) response.destroy()
      else send(response, json(500, { error: 'The service failed' }))
    })
  })

async function handle(house: House, request: IncomingMessage, response: ServerResponse) {
  const { method = 'GET', url = '/', headers } = request
  const [path = '/', search] = url.split(/\?(.*)/s, 2)
  allowOrigins(request, response)
  if (method === 'OPTIONS') return response.writeHead(204).end()

  const visit = {
    query: new URLSearchParams(search),
    token: /^Bearer (.+)$/i.exec(headers.authorization ?? '')?.[1] ?? null,
    origin: `http://${headers.host ?? 'localhost'}`,
  }

  if (isUnder(house.control.prefix, path)) {
    if (!isFromHere(request)) throw new Refusal(403, 'Only this machine may do that')
    const body = await readBody(request)
    return send(response, answer(house.control, method, path, { ...visit, body }))
  }

  const folder = house.folders.find((each) => isUnder(each.prefix, path))
  const service = folder?.prefix ? null : house.services.find((each) => isUnder(each.prefix, path))
  const entry = {
    at: new Date().toISOString(),
    method,
    path: url,
    headers,
    body: null,
    status: null,
  }
  // Loading the built app is no call to a service.
  const logged = service || folder?.prefix ? log.add(entry) : log.none()
  response.once('close', () => {
    logged.status = response.headersSent ? response.statusCode : 0
  })
  const body = await readBody(request)
  logged.body = forLog(body)

  const planned = answers.take(method, path)
  if (planned) {
    await new Promise((resolve) => setTimeout(resolve, planned.delay ?? 0))
    if (planned.status === 0) return response.destroy()
    return send(response, plannedReply(planned))
  }
  if (service) return send(response, answer(service, method, path, { ...visit, body }))
  if (folder && (method === 'GET' || method === 'HEAD')) {
    return folder.send(path, request, response)
  }
  throw new Refusal(404, `Nothing answers ${method} ${path}`)
}

const isUnder = (prefix: string, path: string) => path === prefix || path.startsWith(`${prefix}/`)

function allowOrigins({ headers }: IncomingMessage, response: ServerResponse): void {
  response.setHeader('Access-Control-Allow-Origin', '*')
  if (!headers['access-control-request-method']) return
  response.setHeader('Access-Control-Allow-Methods', 'GET, HEAD, POST, PUT, DELETE')
  response.setHeader(
    'Access-Control-Allow-Headers',
    headers['access-control-request-headers'] ?? 'Authorization, Content-Type',
  )
  response.setHeader('Access-Control-Max-Age', '600')
}

/** From this machine, and not by the hand of a page that came from another. */
function isFromHere({ socket, headers }: IncomingMessage): boolean {
  const address = socket.remoteAddress ?? ''
  if (!/^(::1|(::ffff:)?127\.\d+\.\d+\.\d+)$/.test(address)) return false
  return !headers.origin || /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:|$)/.test(headers.origin)
}

function send(response: ServerResponse, reply: Reply): void {
  const { status, type, body, cache } = reply
  response.writeHead(status, {
    'Content-Type': type,
    'Content-Length': Buffer.byteLength(body),
    'Cache-Control': cache,
  })
  response.end(body)
}
