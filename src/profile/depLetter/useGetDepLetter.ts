/*
 * Fetches the letter as a mutation, so nothing is loaded until the caller runs `mutate`, and picks
 * the URL of its picture.
 */
import { CmsService } from '#/core/cms/CmsService'
import type { depLetter } from '#/core/cms/operations/profile'
import { useMutation } from '#/core/queries/queries'

type DepLetter = ReturnType<typeof depLetter>

export const useGetDepLetter = () =>
  useMutation({
    mutationKey: ['depLetter'],
    mutationFn: async () => (await CmsService.getCmsgtDepLetter()).data.data,
  })

/** URL of the largest available rendition. */
export function getBestQualityImage(media: DepLetter['pdfDisplayImage']) {
  // `||` also skips an empty URL. With only `medium` and `small` the result is `medium`, and
  // without media or formats it is undefined.
  const { large, medium, small } = media?.formats ?? {}
  return large?.url || medium?.url || small?.url
}
