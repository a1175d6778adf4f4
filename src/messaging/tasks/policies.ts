import { all, call, put } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { CmsService } from '#/core/cms/CmsService'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { messageActions } from '#/messaging/requests'
import { toastUnlessOffline } from '#/messaging/tasks/toastUnlessOffline'

export const getChatPolicies = new AsyncSaga(
  messageActions.GET_CHAT_POLICIES,
  function* (): SagaGenerator {
    const { policies, accepted } = yield* all({
      policies: call(CmsService.getChatPolicies),
      accepted: call(ApiService.listAcceptedChatPolicies),
    })
    const acceptedChatPolicies = [...accepted.data.data].sort((a, b) => b.version - a.version)
    const chatPolicies = policies.data.data
    yield* put(getChatPolicies.success({ chatPolicies, acceptedChatPolicies }))
  },
).catch(toastUnlessOffline('Error getting chat policy'))

export const acceptChatPolicy = new AsyncSaga(
  messageActions.ACCEPT_CHAT_POLICY,
  function* ({ params: { version } }): SagaGenerator {
    const { data } = (yield* ApiService.acceptChatPolicy(version)).data
    yield* put(acceptChatPolicy.success(data))
  },
).catch(toastUnlessOffline('Error accepting chat policy'))
