import { CmsService } from '#/core/cms/CmsService'
import { isRecord } from '#/core/http/schemas'
import { useMutation } from '#/core/queries/queries'

interface Media {
  formats?: Partial<Record<'large' | 'medium' | 'small', { url?: string }>> | null
}

/** The letter to members who wait for training. */
export interface DepLetterRecord {
  pdfDisplayImage?: Media | null
  pdf?: { url?: string } | null
}

export const useGetDepLetter = () =>
  useMutation({
    mutationKey: ['depLetter'],
    mutationFn: async (): Promise<DepLetterRecord> => {
      const { data } = (await CmsService.getCmsgtDepLetter()).data
      if (!isRecord(data)) throw new Error('There is no letter')
      return data
    },
  })

/** The address of the largest rendition of a picture that there is. */
export function getBestQualityImage(media: Media | null | undefined) {
  const { large, medium, small } = media?.formats ?? {}
  return large?.url || medium?.url || small?.url
}
