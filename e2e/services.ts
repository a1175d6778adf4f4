import { type ChildProcess, spawn } from 'node:child_process'
import { mkdtempSync, rmSync } from 'node:fs'
import { type AddressInfo, createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { ROOT } from '../tools/processes.ts'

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
  const socket = createServer()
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
