import type { Bodies, Lists, Reads } from '#/core/cms/answers'
import { bodies } from '#/core/cms/bodies'
import { type CmsListResponse, newCms } from '#/core/cms/content'
import { lists } from '#/core/cms/lists'
import { reads } from '#/core/cms/reads'
import { getChatroomAttachmentUrl, getUserAvatarUrl, uploads } from '#/core/cms/uploads'
import { HttpRequests } from '#/core/http/HttpRequests'

/**
 * The content service, an operation or a few for each kind of content, as steps of a task. What the
 * device keeps answers with the list under `data`; what is always fetched answers with the response,
 * which has it under `data.data`, whichever generation of the service is in use.
 */
export const CmsService = {
  ...(lists as Lists<typeof lists>),
  ...(reads as Reads<typeof reads>),
  ...(bodies as Bodies<typeof bodies>),
  ...(uploads as Bodies<typeof uploads>),

  /** For code outside tasks. */
  getCmsgtDepLetter: () =>
    HttpRequests.getRequest<CmsListResponse>(newCms('cmsgt-dep-letter?populate=*')),
  getUserAvatarUrl,
  getChatroomAttachmentUrl,
}
