import { spawn } from 'node:child_process'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { ROOT } from '../tools/processes.ts'

/** How such requests are answered from now on; `status` 0 cuts the connection. */
interface PlannedAnswer {
  method: string
  /** `*` matches one segment, `**` any rest. */
  path: string
  status?: number
  body?: unknown
  /** In milliseconds. */
  delay?: number
  /** How often; always, when absent. */
  times?: number
}

/** The local services with a database of their own, and the built app in front of them. */
export interface Services {
  /** Where the app and every service answer, without a closing slash. */
  url: string
  /** One call of `/control`: `control('POST', 'tokens', { accessSeconds: 1 })`. */
  control<Answer = unknown>(method: string, path: string, body?: unknown): Promise<Answer>
  answer(planned: PlannedAnswer): Promise<unknown>
  /** Back to honest answers, but for the questions of the questionnaire. */
  clearAnswers(): Promise<void>
  /**
   * Back to the seed, without the set answers and logs. The questionnaire has no questions
   * until a test deletes the set answers.
   */
  reset(): Promise<void>
  stop(): Promise<void>
}

export async function startServices(app: string): Promise<Services> {
  const data = mkdtempSync(join(tmpdir(), 'vantor-e2e-'))
  const server = spawn(process.execPath, [join(ROOT, 'local/main.ts')], {
    env: { ...process.env, LOCAL_PORT: '0', LOCAL_HOST: '', LOCAL_DATA: data, LOCAL_APP: app },
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  const ended = new Promise((resolve) => server.once('exit', resolve))
  const url = await new Promise<string>((resolve, reject) => {
    server.stdout.on('data', (text) => {
      const address = /http:\/\/localhost:\d+/.exec(String(text))?.[0]
      if (address) resolve(address)
    })
    server.once('exit', () => reject(new Error('The local services ended at their start')))
  })

  // Node looks "localhost" up in its thread pool, which a test's recording can fill for longer than `fetch` waits.
  const controls = `${url.replace('localhost', '127.0.0.1')}/control`
  const control: Services['control'] = async (method, path, body) => {
    const answer = await fetch(`${controls}/${path}`, { method, body: JSON.stringify(body) })
    const text = await answer.text()
    if (!answer.ok) throw new Error(`/control/${path} answered ${answer.status}: ${text}`)
    return JSON.parse(text)
  }

  const answer: Services['answer'] = (planned) => control('POST', 'answers', planned)

  /** Otherwise the questionnaire would cover every first start. */
  const withoutQuestions = () =>
    answer({ method: 'GET', path: '/content/api/app-questions', body: { data: [] } })
  await withoutQuestions()

  return {
    url,
    control,
    answer,
    async clearAnswers() {
      await control('DELETE', 'answers')
      await withoutQuestions()
    },
    async reset() {
      await control('POST', 'reset')
      await withoutQuestions()
    },
    async stop() {
      server.kill()
      await ended
      rmSync(data, { recursive: true, force: true })
    },
  }
}
