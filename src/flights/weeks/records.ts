import type { bmtWeek, otsModule } from '#/core/cms/operations/flights'
import type { BmtGalleryPhoto } from '#/flights/galleryPhotos'

export type BmtWeek = ReturnType<typeof bmtWeek>
export type OtsModule = ReturnType<typeof otsModule>
export type TrainingEvent = NonNullable<BmtWeek['bmtEvents']>[number]

/** Replaces the pictures and addresses of a week or module by what screens need of them. */
type Displayed<T> = Omit<T, 'videoPlaceholder' | 'videoUrl' | 'photos'> & {
  /** The address of the video's cover. */
  videoPlaceholder?: string
  /** The video's id at the video service. */
  videoUrl?: string
}

export type DisplayedWeek = Displayed<BmtWeek> & { photos: readonly BmtGalleryPhoto[] }
export type DisplayedModule = Displayed<OtsModule>
