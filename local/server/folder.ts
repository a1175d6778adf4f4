/*
 * Answers GET and HEAD for files on disk. An address is decoded, resolved under the root and
 * looked up; then the answer takes one of three ways: 304 when the caller's copy is current,
 * packed bytes for text, or a stream of the whole file or a range of it. Errors before the headers
 * are sent become an HttpError for the caller to answer.
 */
import { createReadStream } from 'node:fs'
import { readFile, stat } from 'node:fs/promises'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { extname, resolve, sep } from 'node:path'
import { pipeline } from 'node:stream/promises'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'
import { HttpError } from './HttpError.ts'

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.otf': 'font/otf',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.wav': 'audio/wav',
  '.webm': 'video/webm',
  '.webmanifest': 'application/manifest+json',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
}

/**
 * Types worth packing. Images, sound, video and woff2 are compressed already and go out as they
 * are.
 */
const SHRINKS = /^(text|font\/[ot]tf|image\/svg|application\/(json|wasm|manifest))/
/**
 * Sixteen or more hex digits between a dot or dash and a dot, as in main.0123456789abcdef.js. Such
 * a name changes with its content, so it may be cached for a year.
 */
const HASHED = /[.-][0-9a-f]{16,}\./

export interface Folder {
  prefix: string
  send: (path: string, request: IncomingMessage, response: ServerResponse) => Promise<void>
}

/** Serves the files of a folder. Addresses without an ending get `page` when it is given. */
export function folder(prefix: string, root: string, page?: string): Folder {
  // Holds promises, not bytes: requests that arrive while a file is being packed wait for the same
  // work.
  const packed = new Map<string, Promise<Buffer>>()

  return {
    prefix,
    async send(path, request, response) {
      // Decoded before the path is resolved, so that %2e%2e is judged as the '..' it stands for.
      const asked = decode(path.slice(prefix.length))
      // '/items/7' has no ending and gets the page; a missing '/main.js' still gets a 404 and not
      // HTML.
      const isPage = page !== undefined && extname(asked) === ''
      const file = fileUnder(root, isPage ? page : asked)
      const found = await stat(file).catch(() => null)
      if (!found?.isFile()) {
        throw new HttpError(404, isPage ? 'The app is not built yet' : `There is no file ${path}`)
      }

      const type = TYPES[extname(file).toLowerCase()] ?? 'application/octet-stream'
      // Size and time of change in base 36, so that no content is read: a file of 1000 bytes has a
      // tag starting with 'rs'. The same tag is part of the key in packed, so a changed file is
      // packed anew.
      const tag = `"${found.size.toString(36)}-${Math.floor(found.mtimeMs).toString(36)}"`
      response.setHeader('Content-Type', type)
      response.setHeader('ETag', tag)
      response.setHeader(
        'Cache-Control',
        HASHED.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
      )
      if (request.headers['if-none-match'] === tag) return void response.writeHead(304).end()

      const isText = SHRINKS.test(type)
      const packing = isText ? packingFor(request.headers['accept-encoding']) : null
      // Set even when this answer goes out plain, or a cache could hand one caller's packing to
      // another.
      if (isText) response.setHeader('Vary', 'Accept-Encoding')
      if (packing) {
        const key = `${packing} ${tag} ${file}`
        const bytes = packed.get(key) ?? readFile(file).then((plain) => pack[packing](plain))
        packed.set(key, bytes)
        response.setHeader('Content-Encoding', packing)
        response.setHeader('Content-Length', (await bytes).length)
        // HEAD packs the file too, because the length it reports is the packed one. Ranges are not
        // looked at on this way.
        return void response.end(request.method === 'HEAD' ? undefined : await bytes)
      }

      const range = rangeOf(request.headers.range, found.size)
      const { start, end } = range ?? { start: 0, end: found.size - 1 }
      response.setHeader('Accept-Ranges', 'bytes')
      // Both ends are inclusive, here and in createReadStream: 0 to 99 is 100 bytes.
      response.setHeader('Content-Length', end - start + 1)
      if (range) {
        response.setHeader('Content-Range', `bytes ${start}-${end}/${found.size}`)
        response.statusCode = 206
      }
      // An empty file has an end of -1, which createReadStream does not accept, so it ends here.
      if (request.method === 'HEAD' || found.size === 0) return void response.end()
      await pipeline(createReadStream(file, { start, end }), response).catch(ignoreHangUp)
    },
  }
}

function decode(path: string): string {
  try {
    return decodeURIComponent(path)
  } catch {
    throw new HttpError(400, 'The address is not well written')
  }
}

/** Refuses path traversal. NUL goes first: removing it later would join `.` and `.` to `..`. */
function fileUnder(root: string, path: string): string {
  const file = resolve(root, `./${path}`)
  // The separator on both sides matters: without it, '/media-old' would pass as under '/media',
  // while the root itself must pass and then get its 404.
  if (path.includes('\0') || !(file + sep).startsWith(resolve(root) + sep)) {
    throw new HttpError(400, 'The address is not well written')
  }
  return file
}

const pack = {
  br: (plain: Buffer) =>
    promisify(brotliCompress)(plain, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: (plain: Buffer) => promisify(gzip)(plain),
}

function packingFor(accepted: string | string[] = ''): keyof typeof pack | null {
  if (/\bbr\b/.test(String(accepted))) return 'br'
  return /\bgzip\b/.test(String(accepted)) ? 'gzip' : null
}

/** One stretch of the file, as players of sounds and clips ask for. */
function rangeOf(header: string | undefined, size: number): { start: number; end: number } | null {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? []
  if (!from && !to) return null
  // For 1000 bytes, '200-' gives 200 to 999, '-300' gives 700 to 999, and '0-4999' is cut to 0 to
  // 999.
  const start = from ? Number(from) : Math.max(0, size - Number(to))
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1
  // A start past the end gives null, and the whole file is sent with 200. For an empty file this
  // is always so.
  return start <= end ? { start, end } : null
}

/** Players leave when they have what they need, some before the answer begins. */
function ignoreHangUp(error: NodeJS.ErrnoException): void {
  if (!/^ERR_STREAM_(PREMATURE_CLOSE|UNABLE_TO_PIPE)$/.test(error.code ?? '')) throw error
}
