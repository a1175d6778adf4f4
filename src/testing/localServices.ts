import { config } from '#/core/config/config'
import type { TestServices } from '../../local/testServices'

/**
 * Leads the app's requests of the backend and the content service to the local services: tests have no
 * network of their own.
 */
export function reachBackend(services: TestServices) {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init = {}) => {
    const { method = 'GET', headers, body } = init
    const path = String(url)
      .replace(config.urls.apiUrl, '/backend')
      .replace(config.urls.vdreCmsServiceUrl, '/content')
    const answer = await services.call(method, path, {
      headers: headers as Record<string, string>,
      body,
    })
    return {
      ok: answer.status < 300,
      status: answer.status,
      url: String(url),
      text: async () => JSON.stringify(answer.body),
    } as Response
  })
}
