/*
 * Shows a gallery as a screen of its own, connecting the route, the window size and the store to
 * GalleryModalContainer, which does the drawing. The entries and the starting position arrive as
 * route parameters. While the screen is mounted the device may turn, and the reported orientation
 * passes down with each render. A share press comes back up with the position on screen and
 * becomes requests to the store.
 */
import { useEffect, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { useDispatch } from 'react-redux'
import { GalleryModalContainer } from '#/components/media/GalleryModalContainer'
import type { GalleryEntry } from '#/components/media/galleryEntry'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { shareActions, shareContentTypes } from '#/core/sharing/requests'
import { type OrientationCode, orientation } from '#/platform/orientation'

interface GalleryModalParams {
  items: readonly GalleryEntry[]
  /** The entry to start with. */
  index: number
  share?: boolean
  photosMessage?: string
}

declare module '#/core/navigation/params' {
  interface RouteParams {
    GalleryModal: GalleryModalParams
  }
}

/**
 * Goes out with a shared photo in place of the entry's own caption.
 */
const CAPTION =
  'Access photos, events, careers and more. With Vantor you can join the U.S. Valdren recruitment experience whether you’re a job seeker, recruit, family member or friend.'

const PORTRAIT: OrientationCode = 1

/** The screen may turn while this one is open. */
function useTurningScreen() {
  const [current, setCurrent] = useState(PORTRAIT)
  useEffect(() => {
    let stop: (() => void) | undefined
    let isOver = false
    // Watching starts only once the unlock has resolved, and not at all if the screen has closed
    // by then.
    const unlocked = orientation.unlock().then(() => {
      if (!isOver) stop = orientation.watch(setCurrent)
    })
    return () => {
      isOver = true
      stop?.()
      // Waits for the unlock, so that the lock is requested after it even when the screen closes
      // at once.
      unlocked.then(() => orientation.lockUpright())
    }
  }, [])
  return current
}

export function GalleryModal({ route, navigation }: ScreenProps<'GalleryModal'>) {
  const { items, index, share = false, photosMessage } = route.params
  const { width, height } = useWindowDimensions()
  const dispatch = useDispatch()

  function sharePhoto(shown: number) {
    // The empty object stands in for a position without an entry, as in an empty gallery, so that
    // reading photoId gives undefined instead of throwing.
    const { photoId, showAlternateBMTPhotos } = items[shown] ?? {}
    if (photoId) {
      const shareContentType = shareContentTypes.BMT_PHOTO
      const photo = { id: String(photoId), caption: CAPTION, showAlternateBMTPhotos }
      dispatch(request(shareActions.SHARE_CONTENT, { ...photo, shareContentType }))
    }
    dispatch(request(shareActions.SHARE_BMT_PHOTO))
  }
  return (
    <GalleryModalContainer
      orientation={useTurningScreen()}
      itemWidth={width}
      maxHeight={height}
      index={index}
      items={items}
      photosMessage={photosMessage}
      share={share && items.some(({ showAlternateBMTPhotos }) => showAlternateBMTPhotos)}
      shareFunction={sharePhoto}
      closeOverlay={() => navigation.goBack()}
    />
  )
}
