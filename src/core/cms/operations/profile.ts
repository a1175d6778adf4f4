/*
 * Reads one letter through a plain promise instead of a saga. The same address goes to the request
 * and to the parser, which checks the body against `depLetter`, where the picture and the PDF may
 * each be null.
 */
import { newCms, parseContent } from '#/core/cms/content'
import { HttpRequests } from '#/core/http/HttpRequests'
import { all, nullable, recordOf, text } from '#/core/http/schemas'

const rendition = nullable(recordOf({}, { url: text }))
const picture = recordOf(
  {},
  { formats: nullable(recordOf({}, all(rendition, 'large', 'medium', 'small'))) },
)

/** The letter to members who wait for training. */
export const depLetter = recordOf(
  {},
  { pdfDisplayImage: nullable(picture), pdf: nullable(recordOf({}, { url: text })) },
)

const depLetterUrl = newCms('cmsgt-dep-letter?populate=*')

export const profile = {
  /** For code outside sagas. */
  getCmsgtDepLetter: async () =>
    parseContent(depLetter, depLetterUrl, await HttpRequests.getRequest(depLetterUrl)),
}
