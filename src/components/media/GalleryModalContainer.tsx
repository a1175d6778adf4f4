/*
 * Draws one entry per page in a carousel, with an optional message and a button bar laid over it.
 * The scroll offset decides the current page, which the caption lookup, the share button and the
 * arrow keys then read. Arrow keys therefore don't set the page themselves: they scroll the list,
 * and its scroll events update the page. An entry becomes a VideoCard or an ImageCard, which
 * learns from the carousel's viewable indices whether it is in view.
 */
import { type ComponentRef, useRef, useState } from 'react'
import { type FlatList, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CornerButton } from '#/components/base/CornerButton'
import { FocusTrap } from '#/components/dialogs/FocusTrap'
import { ModalContainer } from '#/components/dialogs/modalParts'
import { useBackKey } from '#/components/dialogs/useBackKey'
import { Carousel, type CarouselItem } from '#/components/media/Carousel'
import type { GalleryEntry } from '#/components/media/galleryEntry'
import {
  GalleryButtonBar,
  GalleryButtonBarContainer,
  GalleryPhotoMessageBackgroundContainer,
  GalleryPhotoMessageParentContainer,
  GalleryPhotoMessageText,
} from '#/components/media/galleryParts'
import { ImageCard } from '#/components/media/ImageCard'
import { useArrowKeys } from '#/components/media/useArrowKeys'
import { VideoCard } from '#/components/media/VideoCard'
import { Close } from '#/design/icons/Close'
import { Share } from '#/design/icons/Share'
import { DarkPalette, withOpacity } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { FontSizes, Spacing } from '#/design/tokens'
import type { OrientationCode } from '#/platform/orientation'

type GalleryModalContainerProps = {
  /**
   * Codes 1 and 2 count as portrait for the photos. The button bar is drawn for codes up to 2, so
   * a greater one hides both Close and Share.
   */
  orientation: OrientationCode
  closeOverlay: () => void
  /** Offers to share photos. */
  share: boolean
  /** Is given the position of the entry on screen. */
  shareFunction: (index: number) => void
  index: number
  items: readonly GalleryEntry[]
  photosMessage?: string
  /**
   * The width of one page, and so also the unit for converting between scroll offsets and
   * positions.
   */
  itemWidth: number
  maxHeight: number
}

/**
 * With pointerEvents off, a press on the icon goes to the button around it.
 */
const icon = {
  size: FontSizes.xl,
  color: DarkPalette.text.contrast,
  pointerEvents: 'none',
} as const

/** The photos and videos of a gallery over the whole screen, one at a time. */
export function GalleryModalContainer({
  orientation,
  closeOverlay,
  share,
  shareFunction,
  index,
  items,
  photosMessage,
  itemWidth,
  maxHeight,
}: GalleryModalContainerProps) {
  const { bottom } = useSafeAreaInsets()
  // Keeps a position within the list: with 5 entries, 5 becomes 4 and -1 becomes 0. The outer
  // Math.max matters for an empty list, where the upper bound is -1 and the result is still 0.
  const within = (place: number) => Math.max(0, Math.min(place, items.length - 1))
  const list = useRef<ComponentRef<typeof FlatList<GalleryEntry>>>(null)
  // Starts at the clamped index; after that scrolling alone moves it, and a later change of
  // `index` does not. At a width of 400 an offset of 620 is 1.55 pages and rounds to 2, so the
  // page changes halfway through a swipe.
  const [page, setPage] = useState(within(index))

  useBackKey(closeOverlay)
  useArrowKeys((step) => {
    // From page 2 at a width of 400, a step to the right scrolls to 1200. On the last page the
    // clamped target is that page itself, so the list never scrolls past its end.
    list.current?.scrollToOffset({ offset: within(page + step) * itemWidth, animated: true })
  })
  return (
    <ThemeProvider palette={DarkPalette}>
      <FocusTrap accessibilityLabel="Photos" style={styles.fill}>
        <ModalContainer style={styles.backdrop}>
          <Carousel
            ref={list}
            accessibilityLabel="Photos"
            data={items}
            index={index}
            itemWidth={itemWidth}
            style={{ width: itemWidth }}
            autoSpacing={false}
            initialNumToRender={2}
            maxToRenderPerBatch={2}
            windowSize={5}
            onScroll={({ nativeEvent }) =>
              setPage(within(Math.round(nativeEvent.contentOffset.x / itemWidth)))
            }
            renderItem={(shown) => (
              <Entry
                {...shown}
                width={itemWidth - Spacing.s}
                height={maxHeight - Spacing.s}
                isPortrait={orientation === 1 || orientation === 2}
              />
            )}
          />
          {photosMessage ? (
            <GalleryPhotoMessageParentContainer
              aboveCaption={Boolean(items[page]?.caption)}
              pointerEvents="none"
              testID="gallery-modal-photo-message"
              style={{ marginBottom: bottom }}
            >
              <GalleryPhotoMessageBackgroundContainer>
                <GalleryPhotoMessageText>{photosMessage}</GalleryPhotoMessageText>
              </GalleryPhotoMessageBackgroundContainer>
            </GalleryPhotoMessageParentContainer>
          ) : null}
          {orientation <= 2 && (
            <GalleryButtonBarContainer testID="gallery-modal-button-bar">
              <GalleryButtonBar>
                <CornerButton accessibilityLabel="Close Photo" onPress={closeOverlay}>
                  <Close {...icon} />
                </CornerButton>
                {share && (
                  <CornerButton
                    accessibilityLabel="Share Photo"
                    testID="gallery-modal-photo-share-button"
                    onPress={() => shareFunction(page)}
                  >
                    <Share {...icon} />
                  </CornerButton>
                )}
              </GalleryButtonBar>
            </GalleryButtonBarContainer>
          )}
        </ModalContainer>
      </FocusTrap>
    </ThemeProvider>
  )
}

type EntryProps = CarouselItem<GalleryEntry> & {
  width: number
  height: number
  isPortrait: boolean
}

function Entry({ item, viewableIndices, itemIndex, width, height, isPortrait }: EntryProps) {
  // Both are needed: an entry marked as a video but without an address is drawn as an ImageCard
  // below.
  if (item.isVideo && item.video) {
    // VideoCard is square, so limiting its width to the height keeps it on a wide screen: in 800
    // by 400 it is at most 400 wide.
    return (
      <View style={[styles.video, { width, height }]}>
        <VideoCard
          video={item.video}
          label={item.caption ?? `Video ${itemIndex + 1}`}
          isInView={viewableIndices.includes(itemIndex)}
          style={{ maxWidth: height }}
        />
      </View>
    )
  }
  return (
    <ImageCard
      image={item.original}
      hiResImage={item.hiRes}
      caption={item.caption}
      showAlternateBMTPhotos={item.showAlternateBMTPhotos}
      bmtPhotoKey={item.bmtPhotoKey}
      viewableIndices={viewableIndices}
      itemIndex={itemIndex}
      imageWidth={width}
      maxHeight={height}
      isPortrait={isPortrait}
    />
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  video: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  // The grid below hardly shows through.
  backdrop: { backgroundColor: withOpacity(DarkPalette.background.level0, 0.95) },
})
