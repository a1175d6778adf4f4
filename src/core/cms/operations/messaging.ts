import { newCms, readContent } from '#/core/cms/content'
import { list } from '#/core/http/schemas'

export const messaging = {
  getChatPolicies: () => readContent(list, newCms('chat-policies?sort=version:desc')),
}
