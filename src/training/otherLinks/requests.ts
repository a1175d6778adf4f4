/*
 * Defines the request for the links: no parameters, and a list of links as its result.
 */
import { requestType } from '#/core/requests/requestType'
import type { OtherLink } from '#/training/otherLinks/records'

export const otherLinksActions = {
  GET_OTHER_LINKS: requestType<undefined, OtherLink[]>('GET_OTHER_LINKS'),
}
