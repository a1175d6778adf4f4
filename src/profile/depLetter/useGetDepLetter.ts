import { CmsService } from '#/core/cms/CmsService'
import type { depLetter } from '#/core/cms/operations/profile'
import { useMutation } from '#/core/queries/queries'

type DepLetter = ReturnType<typeof depLetter>

export const useGetDepLetter = () =>
  useMutation({
    mutationKey: ['depLetter'],
    mutationFn: async () => (await CmsService.getCmsgtDepLetter()).data.data,
  })

/** The address of the largest rendition of a picture that there is. */
export function getBestQualityImage(media: DepLetter['pdfDisplayImage']) {
  const { large, medium, small } = media?.formats ?? {}
  return large?.url || medium?.url || small?.url
}
