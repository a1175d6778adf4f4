import type { BmtPhotoKey } from '#/core/photos/useBmtPhoto'

/** A photo or a video of a gallery. */
export interface GalleryEntry {
  key: string
  /** Without it the photo cannot be shared. */
  photoId?: string | number
  caption?: string
  /** Address of the small picture in the grid. */
  thumbnail?: string
  original?: string
  /** A picture in higher resolution, loaded once the photo is in view. */
  hiRes?: string
  isVideo?: boolean
  video?: string
  /** The photo service has the sharper picture, under `bmtPhotoKey`. */
  showAlternateBMTPhotos?: boolean
  bmtPhotoKey?: BmtPhotoKey
}
