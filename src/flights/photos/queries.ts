import { backendUrl } from '#/core/api/backend'
import { flag, listOf, number, recordOf, text } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'
import { getPublic } from '#/core/queries/backend'
import { useInfiniteQuery, useQuery } from '#/core/queries/queries'

/** An hour in milliseconds. */
const STALE_TIME = 3_600_000

/** While there are no photos yet, families look again and again. */
const staleTimeOf = (photos: readonly unknown[] = []) => (photos.length ? STALE_TIME : 0)

/** Folders of the vendor's own, beside those of the activities. */
const OTHER_FOLDERS: readonly string[] = ['activities', 'psfiles']

const folder = recordOf({ data: listOf(recordOf({ name: text })) }, { photosUnavailable: flag })

async function readFolder(flight: string) {
  const { data, photosUnavailable } = await getPublic(
    folder,
    backendUrl(encoded`/photos/${flight}/activities`),
  )
  const activities = data.filter(({ name }) => name && !OTHER_FOLDERS.includes(name.toLowerCase()))
  return { activities, photosUnavailable }
}

/** The activities of which a flight has photos. `flight` is the name of its folder. */
export const useBmtFolder = ({ flight = '' }: { flight?: string }) =>
  useQuery({
    queryKey: ['bmtFolders', flight],
    queryFn: () => readFolder(flight),
    staleTime: ({ state }) => staleTimeOf(state.data?.activities),
    enabled: Boolean(flight),
  })

const photoPage = recordOf(
  {},
  {
    data: recordOf({}, { images: listOf(recordOf({ image: text })), totalimages: number }),
    photosUnavailable: flag,
  },
)

async function readPage(flight: string, activity: string, pageIndex: number) {
  const url = backendUrl(encoded`/photos/${flight}/${activity}`)
  const { data, photosUnavailable } = await getPublic(photoPage, url, { pageIndex })
  return { ...data, photosUnavailable }
}

/** The photos of an activity; the service decides how many make a page. */
export const useInfiniteBmtPhotosFolder = ({
  flight,
  activity,
  enabled = true,
}: {
  flight: string
  activity: string
  enabled?: boolean
}) =>
  useInfiniteQuery({
    queryKey: ['bmtPhotosFolder', flight, activity],
    queryFn: ({ pageParam }) => readPage(flight, activity, pageParam),
    initialPageParam: 1,
    getNextPageParam({ totalimages = 0 }, pages) {
      const loaded = pages.reduce((sum, { images }) => sum + (images?.length ?? Number.NaN), 0)
      return loaded < totalimages ? pages.length + 1 : undefined
    },
    staleTime: ({ state }) => staleTimeOf(state.data?.pages[0]?.images),
    enabled,
  })

/** The names of the activities before and after one. */
export function usePreviousNextActivity(flight: string, activity: string) {
  const activities = useBmtFolder({ flight }).data?.activities ?? []
  const at = activities.findIndex(({ name }) => name === activity)
  return {
    previousActivity: at > 0 ? activities[at - 1]?.name : undefined,
    nextActivity: activities[at + 1]?.name,
  }
}
