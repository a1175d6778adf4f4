/*
 * Runs the services as a child process on a temporary folder and talks to them over HTTP. After
 * start, call sends the requests, and signIn and lastCode build on it. A start after kill finds
 * the same data, though the port may differ. As stop deletes the folder, it comes last.
 */
import { type ChildProcess, spawn } from 'node:child_process'
import { mkdtempSync, rmSync } from 'node:fs'
import { request } from 'node:http'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

interface Options {
  body?: unknown
  token?: string
  headers?: Record<string, string>
}

interface Session {
  auth: boolean
  token: string
  refresh_token: string
  temporary: boolean
}

/** The services in a process and a data folder of their own, called as the app would. */
export class TestServices {
  private readonly folder = mkdtempSync(join(tmpdir(), 'vantor-'))
  private process: ChildProcess | undefined
  private port = 0

  async start(): Promise<void> {
    // The text '0' is not empty, so the settings keep it and a free port is taken; the empty host
    // falls back to 127.0.0.1.
    const child = spawn(process.execPath, [join(__dirname, 'main.ts')], {
      env: { ...process.env, LOCAL_PORT: '0', LOCAL_HOST: '', LOCAL_DATA: this.folder },
      stdio: ['ignore', 'pipe', 'inherit'],
    })
    this.process = child
    this.port = await new Promise((resolve, reject) => {
      child.stdout.on('data', (text) => {
        const port = /http:\/\/localhost:(\d+)/.exec(String(text))?.[1]
        if (port) resolve(Number(port))
      })
      // Once the port is known, this rejection has no effect.
      child.once('exit', () => reject(new Error('The services ended')))
    })
  }

  /** Ends them at once, whatever they are doing. */
  async kill(): Promise<void> {
    // Listens before the signal is sent, so that the exit can't be missed. The process must still
    // be running, as only its exit ends the wait.
    const ended = new Promise((resolve) => this.process?.once('exit', resolve))
    this.process?.kill('SIGKILL')
    await ended
  }

  async stop(): Promise<void> {
    await this.kill()
    rmSync(this.folder, { recursive: true })
  }

  call<Body = unknown>(method: string, path: string, { body, token, headers }: Options = {}) {
    return new Promise<{ status: number; body: Body }>((resolve, reject) => {
      const call = request({ port: this.port, method, path, headers }, (answer) => {
        const parts: Buffer[] = []
        answer.on('data', (part) => parts.push(part))
        answer.on('end', () => {
          const text = Buffer.concat(parts).toString()
          const isJson = answer.headers['content-type']?.startsWith('application/json')
          resolve({ status: answer.statusCode ?? 0, body: isJson ? JSON.parse(text) : text })
        })
      })
      call.once('error', reject)
      if (token) call.setHeader('Authorization', `Bearer ${token}`)
      // Text and bytes go out as they are. Without a body, stringify gives undefined and nothing
      // is sent.
      call.end(typeof body === 'string' || Buffer.isBuffer(body) ? body : JSON.stringify(body))
    })
  }

  async signIn(account: string, password = 'Passw0rd!') {
    const body = { email: `${account}@demo.test`, password }
    const answer = await this.call<{ data: Session }>('POST', '/backend/auth/auth/login', { body })
    return answer.body.data
  }

  /** The code that was sent last. */
  async lastCode(): Promise<string> {
    const { body } = await this.call<{ code: string }[]>('GET', '/control/outbox')
    return body.at(-1)?.code ?? ''
  }
}
