import { backendUrl } from '#/core/api/backend'
import { HttpRequests } from '#/core/http/HttpRequests'
import { isRecord, text } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'
import { useQuery } from '#/core/queries/queries'

/** The key of a photo in the photo service. `page` starts at 1, `index` at 0. */
export interface BmtPhotoKey {
  flight: string
  activity: string
  page: number
  index: number
}

/** An hour in milliseconds. */
const STALE_TIME = 3_600_000

async function readPhoto({ flight, activity, page, index }: BmtPhotoKey) {
  const { data: answer } = await HttpRequests.getRequest<unknown>(
    backendUrl(encoded`/photos/${flight}/${activity}/${page}/${index}`),
    { size: 'large' },
  )
  const { data, photosUnavailable } = isRecord(answer) ? answer : {}
  if (photosUnavailable) return { photosUnavailable: true } as const
  return text(isRecord(data) ? data.image : data)
}

/** The URL of a photo in full size, or that the flight's photos aren't available yet. */
export function useBmtPhoto({ enabled = true, ...photo }: BmtPhotoKey & { enabled?: boolean }) {
  const { flight, activity, page, index } = photo
  return useQuery({
    queryKey: ['bmtPhoto', flight, activity, page, index],
    queryFn: () => readPhoto(photo),
    staleTime: STALE_TIME,
    enabled,
  })
}
