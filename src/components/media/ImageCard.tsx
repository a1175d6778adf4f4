/*
 * Shows one photo in two stages: the standard picture is mounted at once, and the sharper one
 * after the card has first been in view, hidden until it has loaded. The sharper address comes
 * either from the entry or from the photo service. Each load reports the real proportions, which
 * set the photo's height and feed the zoom. Leaving the view resets the zoom but keeps the sharper
 * picture.
 */
import type { ImageLoadEventData } from 'expo-image'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Spinner } from '#/components/base/Spinner'
import { Text } from '#/components/base/Text'
import { BaseImageCardCaption, ImageCardCaptionContainer } from '#/components/cards/cardParts'
import { Overspread } from '#/components/cards/Overspread'
import { Pane } from '#/components/cards/Pane'
import { BaseImage } from '#/components/media/BaseImage'
import type { GalleryEntry } from '#/components/media/galleryEntry'
import { PhotosUnavailable } from '#/components/media/PhotosUnavailable'
import { useZoom } from '#/components/media/useZoom'
import { ZoomArea } from '#/components/media/ZoomArea'
import { useBmtPhoto } from '#/core/photos/useBmtPhoto'
import { DarkPalette } from '#/design/palettes'
import { Shadows, Spacing } from '#/design/tokens'

type ImageCardProps = Pick<GalleryEntry, 'caption' | 'showAlternateBMTPhotos' | 'bmtPhotoKey'> & {
  image?: string
  hiResImage?: string
  viewableIndices: readonly number[]
  itemIndex: number
  imageWidth: number
  maxHeight: number
  isPortrait: boolean
}

/**
 * The standard and the sharper picture each go through this on their own, so one can fail while
 * the other still loads.
 */
type Loading = 'under way' | 'loaded' | 'failed'

/** Width by height. */
const DEFAULT_ASPECT_RATIO = 3 / 2

/**
 * Lets useBmtPhoto run in each render, as hooks must, for an entry that has no key of its own.
 */
const noPhoto = { flight: '', activity: '', page: 0, index: 0 }

/** A photo to zoom and pan, which loads its sharper version once it is in view. */
export function ImageCard({
  image,
  hiResImage,
  caption,
  showAlternateBMTPhotos = false,
  bmtPhotoKey = noPhoto,
  viewableIndices,
  itemIndex,
  imageWidth,
  maxHeight,
  isPortrait,
}: ImageCardProps) {
  const { bottom } = useSafeAreaInsets()
  const isInView = viewableIndices.includes(itemIndex)
  const [wantsSharper, setWantsSharper] = useState(isInView)
  // Set while rendering, so React draws again at once; the guard keeps that from looping. Nothing
  // sets it back to false, so swiping away and returning doesn't start over with the standard
  // picture.
  if (isInView && !wantsSharper) setWantsSharper(true)

  const [standard, setStandard] = useState<Loading>('under way')
  const [sharper, setSharper] = useState<Loading>('under way')
  // Most photos are half as wide again as they are high; the others say so when they are there.
  const [shape, setShape] = useState(DEFAULT_ASPECT_RATIO)
  // At a width of 390 the default shape gives 260. An upright photo of 2 / 3 would need 585 and is
  // cut to maxHeight where that is less.
  const photoHeight = Math.min(imageWidth / shape, maxHeight)

  const zoom = useZoom({ width: imageWidth, height: maxHeight, photoHeight })
  // An effect event sees the latest zoom without being a dependency, so the effect below runs when
  // isInView changes and not whenever zoom does.
  const leaveView = useEffectEvent(() => zoom.reset())
  useEffect(() => {
    if (!isInView) leaveView()
  }, [isInView])

  const photo = useBmtPhoto({ ...bmtPhotoKey, enabled: wantsSharper && showAlternateBMTPhotos })
  // A string is the address of a picture; an object in its place brings up the PhotosUnavailable
  // notice.
  const isUnavailable = typeof photo.data === 'object'
  // With showAlternateBMTPhotos set, hiResImage is no fallback: until the service gives an
  // address, only the standard picture is drawn.
  const sharperImage = showAlternateBMTPhotos ? photo.data : hiResImage

  function measure({ source }: ImageLoadEventData) {
    // A size of zero would give a useless ratio, so the former shape stays. A source of 4000 by
    // 3000 gives 1.33, which at a width of 390 makes the photo 292.5 high.
    if (source.width && source.height) setShape(source.width / source.height)
  }
  // An empty caption falls back to the number too, and position 0 reads "Photo 1". Only one of the
  // two pictures carries the label at a time, so that a screen reader doesn't meet the same photo
  // twice.
  const label = caption || `Photo ${itemIndex + 1}`
  // Measured from the middle: above a usual photo, or upon it where there is no room above.
  const noteTop = isPortrait ? -(imageWidth / DEFAULT_ASPECT_RATIO / 2 + 100) : 0
  return (
    <ZoomArea
      swipes={zoom.swipes}
      onZoom={zoom.zoomBy}
      style={[styles.area, { width: imageWidth, height: maxHeight }]}
    >
      <GestureDetector gesture={zoom.gesture}>
        <View style={styles.fill}>
          <Animated.View style={[styles.photo, zoom.style]}>
            {standard === 'under way' && sharper !== 'loaded' && (
              <Pane style={[styles.placeholder, { height: photoHeight }]}>
                <Overspread isGradient />
              </Pane>
            )}
            {(sharper !== 'loaded' || !hiResImage) && (
              <BaseImage
                image={image}
                label={sharper === 'loaded' ? undefined : label}
                onLoad={(event) => {
                  // Ends the placeholder, as a failure also does.
                  setStandard('loaded')
                  measure(event)
                }}
                onError={() => setStandard('failed')}
              />
            )}
            {wantsSharper && typeof sharperImage === 'string' && (
              <BaseImage
                image={sharperImage}
                label={sharper === 'loaded' ? label : undefined}
                isHidden={sharper !== 'loaded'}
                // Only while it is zoomed: a photo of 12 megapixels takes 48 MB.
                allowDownscaling={zoom.swipes === 'both'}
                onLoad={(event) => {
                  // Reveals the sharper picture and hands it the label. The standard one is then
                  // removed if the entry has a hiResImage, and otherwise stays mounted beside it.
                  setSharper('loaded')
                  measure(event)
                }}
                onError={() => setSharper('failed')}
              />
            )}
            {caption ? (
              <ImageCardCaptionContainer style={{ paddingBottom: Spacing.s + bottom }}>
                <BaseImageCardCaption>{caption}</BaseImageCardCaption>
              </ImageCardCaptionContainer>
            ) : null}
            {photo.isLoading && (
              <View style={[styles.loading, { marginTop: noteTop }]}>
                <Spinner size="small" color={DarkPalette.text.contrast} style={styles.spinner} />
                <Text tone="contrast" style={Shadows.textMid}>
                  Image loading
                </Text>
              </View>
            )}
            {isUnavailable && (
              <View style={styles.unavailable}>
                <PhotosUnavailable />
              </View>
            )}
          </Animated.View>
        </View>
      </GestureDetector>
    </ZoomArea>
  )
}

const styles = StyleSheet.create({
  // A zoomed photo doesn't reach into the next page.
  area: { alignSelf: 'center', overflow: 'hidden' },
  fill: { flex: 1 },
  photo: { flex: 1, justifyContent: 'center' },
  // Less bright than the card that it replaces.
  placeholder: { overflow: 'hidden', backgroundColor: DarkPalette.background.level2 },
  loading: {
    position: 'absolute',
    top: '50%',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
  },
  spinner: { paddingRight: Spacing.s },
  unavailable: { position: 'absolute', alignSelf: 'center' },
})
