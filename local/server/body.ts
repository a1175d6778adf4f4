/*
 * Turns the bytes of a request into a value: collected, unpacked if encoded, then read as a form
 * or by the given reader. Each step refuses bad input with an HttpError, so a caller gets either a
 * value or an error to answer with. It also shortens bodies for the log.
 */
import type { IncomingMessage } from 'node:http'
import { unzipSync } from 'node:zlib'
import { HttpError } from './HttpError.ts'
import { readForm } from './multipart.ts'

const MB = 2 ** 20

export async function readBody(request: IncomingMessage, read = readJson): Promise<unknown> {
  const type = request.headers['content-type'] ?? ''
  const isForm = /^multipart\/form-data/i.test(type)
  const most = isForm ? 55 * MB : MB
  const sent = await collect(request, most)
  // The limit holds twice, for the bytes as sent and as unpacked, so a small packed body can't
  // grow past it.
  const bytes = request.headers['content-encoding'] ? unpack(sent, most) : sent
  // No body is no error here: the endpoint's check decides whether undefined will do.
  if (bytes.length === 0) return undefined
  if (isForm) return readForm(bytes, type)
  const body = read(bytes)
  if (isDeeper(body, MAX_DEPTH)) throw new HttpError(400, 'The body is nested too deeply')
  return body
}

function readJson(bytes: Buffer): unknown {
  try {
    return JSON.parse(bytes.toString())
  } catch {
    throw new HttpError(400, 'The body is not JSON')
  }
}

/** Far deeper JSON can be read, but overflows the stack when it is written again. */
const MAX_DEPTH = 100

/**
 * Counts down one per level: with 100, a body of 100 nested lists passes and one of 101 is
 * refused. It stops there, so its own recursion stays short.
 */
const isDeeper = (value: unknown, depth: number): boolean =>
  typeof value === 'object' &&
  value !== null &&
  (depth === 0 || Object.values(value).some((inner) => isDeeper(inner, depth - 1)))

async function collect(request: IncomingMessage, most: number): Promise<Buffer> {
  const chunks: Buffer[] = []
  let size = 0
  for await (const chunk of request) {
    size += chunk.length
    // Past the limit chunks are counted but not kept, so memory stays bounded while the rest
    // arrives.
    if (size <= most) chunks.push(chunk)
  }
  // Refused only now: many callers hear no answer before they have sent everything.
  if (size > most) throw new HttpError(413, `The body is larger than ${most / MB} MB`)
  return Buffer.concat(chunks)
}

function unpack(bytes: Buffer, most: number): Buffer {
  try {
    // Tells gzip from deflate by the bytes, not by the header's name for them; other packings end
    // in the 400.
    return unzipSync(bytes, { maxOutputLength: most })
  } catch {
    throw new HttpError(400, `The body can't be unpacked to ${most / MB} MB`)
  }
}

/** Files as their name, type and size; everything else as it is. */
export function forLog(body: unknown): unknown {
  if (typeof body !== 'object' || body === null || Array.isArray(body)) return body ?? null
  return Object.fromEntries(
    Object.entries(body).map(([name, value]) =>
      Buffer.isBuffer(value?.bytes)
        ? [name, { name: value.name, type: value.type, size: value.bytes.length }]
        : [name, value],
    ),
  )
}
