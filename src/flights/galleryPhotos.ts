import type { GalleryEntry } from '#/components/media/galleryEntry'
import type { bmtPhoto, media } from '#/core/cms/operations/flights'

type Media = ReturnType<typeof media>
type BmtPhoto = ReturnType<typeof bmtPhoto>

export interface BmtGalleryPhoto extends GalleryEntry {
  week?: number
}

const SIZES = ['thumbnail', 'small', 'medium', 'large'] as const
type Size = (typeof SIZES)[number]

/** The address of the largest rendition that is not above `size`. */
const getHighestAllowableQualityFormat = ({ formats }: Media, size: Size) =>
  SIZES.slice(0, SIZES.indexOf(size) + 1)
    .map((name) => formats?.[name]?.url)
    .findLast(Boolean)

/** Photos of the content service for a gallery; those without a picture are left out. */
export const galleryPhotosArray = (photos: readonly BmtPhoto[]): BmtGalleryPhoto[] =>
  photos.flatMap(({ id, week, image }) =>
    image
      ? {
          key: `photo-${id}`,
          photoId: id,
          thumbnail: getHighestAllowableQualityFormat(image, 'thumbnail'),
          hiRes: getHighestAllowableQualityFormat(image, 'medium'),
          original: getHighestAllowableQualityFormat(image, 'large'),
          isVideo: false,
          week,
        }
      : [],
  )
