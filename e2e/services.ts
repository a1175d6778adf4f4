import { type ChildProcess, spawn } from 'node:child_process'
import { createReadStream, existsSync, mkdtempSync, rmSync, statSync } from 'node:fs'
import { createServer } from 'node:http'
import { type AddressInfo, createServer as createSocket } from 'node:net'
import { tmpdir } from 'node:os'
import { extname, join } from 'node:path'

const ROOT = join(import.meta.dirname, '..')
const START_LIMIT = 20_000

/** The local services with a database of their own, and the built app in front of them. */
export interface Services {
  /** Where the app and every service answer, without a closing slash. */
  url: string
  /** One call of `/control`: `control('POST', 'tokens', { accessSeconds: 1 })`. */
  control<Answer = unknown>(method: string, path: string, body?: unknown): Promise<Answer>
  /** Back to the seed, with every set answer and log forgotten. */
  reset(): Promise<void>
  stop(): Promise<void>
}

async function freePort(): Promise<number> {
  const socket = createSocket()
  await new Promise<void>((resolve) => socket.listen(0, '127.0.0.1', resolve))
  const { port } = socket.address() as AddressInfo
  await new Promise((resolve) => socket.close(resolve))
  return port
}

async function answers(url: string, process: ChildProcess, said: () => string): Promise<void> {
  const end = Date.now() + START_LIMIT
  while (Date.now() < end) {
    if (process.exitCode !== null) break
    const answer = await fetch(url).catch(() => undefined)
    if (answer) return
    await new Promise((resolve) => setTimeout(resolve, 50))
  }
  throw new Error(`The local services did not start:\n${said()}`)
}

export async function startServices(app: string): Promise<Services> {
  if (!existsSync(join(ROOT, 'local/main.ts'))) return serveOnly(app)

  const port = await freePort()
  const data = mkdtempSync(join(tmpdir(), 'vantor-e2e-'))
  let output = ''
  const server = spawn(process.execPath, [join(ROOT, 'local/main.ts')], {
    env: { ...process.env, LOCAL_PORT: String(port), LOCAL_DATA: data, LOCAL_APP: app },
    stdio: ['ignore', 'pipe', 'pipe'],
  })
  for (const stream of [server.stdout, server.stderr]) {
    stream.on('data', (text) => {
      output = (output + text).slice(-10_000)
    })
  }
  const url = `http://localhost:${port}`
  await answers(`${url}/control/requests`, server, () => output)

  const control: Services['control'] = async (method, path, body) => {
    const answer = await fetch(`${url}/control/${path}`, {
      method,
      headers: { 'content-type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    })
    const text = await answer.text()
    if (!answer.ok) throw new Error(`/control/${path} answered ${answer.status}: ${text}`)
    return text ? JSON.parse(text) : undefined
  }

  return {
    url,
    control,
    async reset() {
      await control('POST', 'reset')
    },
    async stop() {
      const ended = new Promise((resolve) => server.once('exit', resolve))
      if (server.exitCode === null) {
        server.kill()
        await ended
      }
      rmSync(data, { recursive: true, force: true })
    },
  }
}

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
}

/** The built app alone, while there are no services to stand behind it. */
async function serveOnly(app: string): Promise<Services> {
  const server = createServer((request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost')
    const asked = join(app, decodeURIComponent(pathname))
    const found = existsSync(asked) && statSync(asked).isFile()
    const file = found ? asked : join(app, 'index.html')
    response.setHeader('content-type', TYPES[extname(file)] ?? 'application/octet-stream')
    createReadStream(file).pipe(response)
  })
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    control: async () => {
      throw new Error('There are no local services yet')
    },
    reset: async () => undefined,
    stop: async () => {
      server.closeAllConnections()
      server.close()
    },
  }
}
