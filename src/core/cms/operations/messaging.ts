import { newCms, readContent } from '#/core/cms/content'
import { listOf, number, recordOf, text } from '#/core/http/schemas'

/** What users agree to before they chat. */
export const chatPolicy = recordOf({ version: number, text })

export const messaging = {
  /** The newest first. */
  getChatPolicies: () => readContent(listOf(chatPolicy), newCms('chat-policies?sort=version:desc')),
}
