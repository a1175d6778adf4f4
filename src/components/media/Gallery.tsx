import type { ReactNode } from 'react'
import type { ViewProps } from 'react-native'
import { useDispatch } from 'react-redux'
import { BMT_PHOTO_NUMBER_OF_COLUMNS, GalleryItem } from '#/components/media/GalleryItem'
import type { GalleryEntry } from '#/components/media/galleryEntry'
import { BaseGallery } from '#/components/media/galleryParts'
import { navigate } from '#/core/navigation/requests'
import { MODAL_ROUTES } from '#/core/navigation/routes'

type GalleryProps = ViewProps & {
  items?: readonly GalleryEntry[]
  /** Cells of the caller's own, when there are no `items`. */
  children?: ReactNode
  /** A press shows the photo, and the others beside it, over the whole screen. */
  hasCarousel?: boolean
  numbColumns?: number
  accessibilityLabelGenerator?: (index: number) => string
  /** Offers to share the photos there. */
  share?: boolean
  /** Shown below the photos. */
  photosMessage?: string
}

/** A grid of photos and videos. */
export function Gallery({
  items,
  children,
  hasCarousel = true,
  numbColumns = BMT_PHOTO_NUMBER_OF_COLUMNS,
  accessibilityLabelGenerator,
  share = false,
  photosMessage,
  ...rest
}: GalleryProps) {
  const dispatch = useDispatch()
  const open = (index: number) =>
    dispatch(
      navigate(MODAL_ROUTES.GALLERY_MODAL, { items: items ?? [], index, share, photosMessage }),
    )
  return (
    <BaseGallery {...rest}>
      {items
        ? items.map(({ key, thumbnail, isVideo }, index) => (
            <GalleryItem
              key={key}
              url={thumbnail}
              index={index}
              isVideo={isVideo}
              numbColumns={numbColumns}
              accessibilityLabelGenerator={accessibilityLabelGenerator}
              onPress={hasCarousel ? () => open(index) : undefined}
            />
          ))
        : children}
    </BaseGallery>
  )
}
