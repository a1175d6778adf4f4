import { AuthState } from '#/core/auth/slice'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { startStore } from '#/testing/store'

export interface SentRequest {
  method: string
  url: string
  headers: Record<string, string>
  body?: unknown
}

/** Answers the app's requests in place of the services, and records them. */
export function answerRequests(
  answer: (request: SentRequest) => { status?: number; body?: string; url?: string } | Error,
) {
  const sent: SentRequest[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init = {}) => {
    const request = {
      method: init.method ?? 'GET',
      url: String(url),
      headers: init.headers as Record<string, string>,
      body: typeof init.body === 'string' ? JSON.parse(init.body) : init.body,
    }
    sent.push(request)
    const given = answer(request)
    if (given instanceof Error) throw given
    const { status = 200, body = '' } = given
    return {
      ok: status < 300,
      status,
      url: given.url ?? request.url,
      text: async () => body,
    } as Response
  })
  return sent
}

/** Runs a step of a task as the owner of the access token. */
export const runStep = <T>(step: () => SagaGenerator<T>, token: string | null = null) =>
  startStore({ auth: (state = AuthState({ token })) => state }).run(step)
