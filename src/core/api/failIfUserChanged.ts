import { select } from 'typed-redux-saga'
import { selectSessionUserId } from '#/core/auth/selectors'
import { config } from '#/core/config/config'
import { HttpFailure } from '#/core/http/HttpFailure'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/**
 * Waits for a response and throws when the user changed meanwhile: stored, it would show one user's
 * data to the next.
 */
export function* failIfUserChanged<T>(answering: SagaGenerator<T>): SagaGenerator<T> {
  const asker = yield* select(selectSessionUserId)
  const answer = yield* answering
  if (asker && asker !== (yield* select(selectSessionUserId)))
    throw new HttpFailure(config.urls.apiUrl)
  return answer
}
