/*
 * Takes each request through one path: routing, log, body, and then a set answer, a service or a
 * folder. Services return a Reply that finish logs and sends, while folders write to the response
 * themselves. Whatever is thrown on the way ends in one catch, which turns it into an error answer
 * or cuts the connection.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import { answers, plannedReply } from '../control/answers.ts'
import { log } from '../control/log.ts'
import { forLog, readBody } from './body.ts'
import type { Folder } from './folder.ts'
import { HttpError } from './HttpError.ts'
import { answer, json, type Reply, type Service } from './service.ts'

interface House {
  /** For people and tests on this machine; its calls are not logged. */
  control: Service
  services: Service[]
  /** Served as they are; the first whose prefix fits. */
  folders: Folder[]
}

export const serve = (house: House) =>
  // Idle connections stay open: a client that reuses one just as the server closes it gets an error.
  createServer(
    { keepAliveTimeout: 0 },
    (request, response) => void handle(house, request, response),
  )

async function handle(house: House, request: IncomingMessage, response: ServerResponse) {
  const { method = 'GET', url = '/', headers } = request
  // Splits at the first question mark only: '/a?b=1?c' gives '/a' and 'b=1?c'.
  const [path = '/', search] = url.split(/\?(.*)/s, 2)
  // Comes before anything can fail, so that pages of other origins can read the errors as well.
  allowOrigins(request, response)
  if (method === 'OPTIONS') return response.writeHead(204).end()

  const control = isUnder(house.control.prefix, path) ? house.control : null
  const folder = house.folders.find((each) => isUnder(each.prefix, path))
  // A folder with an empty prefix fits every path, so it only serves what no service takes. It has
  // to be the last of the folders, or it hides those after it.
  const service = folder?.prefix ? null : house.services.find((each) => isUnder(each.prefix, path))
  // Loading the built app is no call to a service.
  const isLogged = !control && (service || folder?.prefix)
  const logged = isLogged ? log.add(method, url, headers) : log.none()
  const finish = (reply: Reply) => {
    logged.status = reply.status
    send(response, reply)
  }

  try {
    if (control && !isFromHere(request)) throw new HttpError(403, 'Only this machine may do that')
    // Taken before the body is read, because the catch below needs to know whether a bad body
    // matters. Calls to control never use up a set answer.
    const planned = control ? undefined : answers.take(method, path)
    const body = await readBody(request, service?.read).catch((error: unknown) => {
      // A set answer takes any request.
      if (!planned) throw error
    })
    logged.body = forLog(body)

    if (planned) {
      await new Promise((resolve) => setTimeout(resolve, planned.delay ?? 0))
      // Status 0 stands for a connection that breaks: the caller gets no answer at all.
      if (planned.status !== 0) return finish(plannedReply(planned))
      logged.status = 0
      return response.destroy()
    }
    const asked = control ?? service
    if (asked) {
      const query = new URLSearchParams(search)
      const token = /^Bearer (.+)$/i.exec(headers.authorization ?? '')?.[1] ?? null
      const origin = `http://${headers.host ?? 'localhost'}`
      const key = method === 'GET' ? undefined : headers['idempotency-key']
      // Method and path are part of the key, so the same key sent to another address counts as
      // another write.
      const idempotencyKey = key ? `${method} ${path} ${key}` : null
      const visit = { query, token, origin, body, idempotencyKey }
      return finish(answer(asked, method, path, visit))
    }
    if (!folder || !['GET', 'HEAD'].includes(method)) {
      throw new HttpError(404, `Nothing answers ${method} ${path}`)
    }
    await folder.send(path, request, response)
    // The folder chose the status itself, such as 200, 206 or 304.
    logged.status = response.statusCode
  } catch (error) {
    // The status is already out, so no error can be sent. Cutting the connection tells the caller
    // that the answer is incomplete.
    if (response.headersSent) return response.destroy()
    if (error instanceof HttpError) return finish(json(error.status, error.body))
    console.error(error)
    finish(json(500, { error: 'The service failed' }))
  }
}

/**
 * The slash keeps '/media' from matching '/mediaplayer'.
 */
const isUnder = (prefix: string, path: string) => path === prefix || path.startsWith(`${prefix}/`)

function allowOrigins({ headers }: IncomingMessage, response: ServerResponse): void {
  response.setHeader('Access-Control-Allow-Origin', '*')
  // Only a browser's preflight carries this header; other requests need no more than the origin.
  if (!headers['access-control-request-method']) return
  response.setHeader('Access-Control-Allow-Methods', 'GET, HEAD, POST, PUT, DELETE')
  // Echoes the headers asked for, since a '*' would not cover Authorization.
  response.setHeader(
    'Access-Control-Allow-Headers',
    headers['access-control-request-headers'] ?? 'Authorization, Content-Type',
  )
  response.setHeader('Access-Control-Max-Age', '600')
}

/** From this machine, and not by the hand of a page that came from another. */
function isFromHere({ socket, headers }: IncomingMessage): boolean {
  const address = socket.remoteAddress ?? ''
  // An IPv4 caller on an IPv6 socket shows up as ::ffff:127.0.0.1.
  if (!/^(::1|(::ffff:)?127\.\d+\.\d+\.\d+)$/.test(address)) return false
  // Tools such as curl send no Origin and pass. The colon or end after the host refuses names that
  // merely begin with localhost.
  return !headers.origin || /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:|$)/.test(headers.origin)
}

function send(response: ServerResponse, reply: Reply): void {
  const { status, type, body, cache } = reply
  response.writeHead(status, {
    'Content-Type': type,
    'Content-Length': Buffer.byteLength(body),
    'Cache-Control': cache,
    'X-Content-Type-Options': 'nosniff',
  })
  response.end(body)
}
