import { StyleSheet, View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { Gallery } from '#/components/media/Gallery'
import { BMT_PHOTO_NUMBER_OF_COLUMNS } from '#/components/media/GalleryItem'
import { Spacing } from '#/design/tokens'

interface Media {
  url: string
  thumbnailUrl?: string
}

interface PicturesAndVideosProps {
  pictures?: readonly Media[]
  videos?: readonly Media[]
}

const countedLabel = (what: string, list: readonly Media[]) => (index: number) =>
  `${what} ${index + 1} of ${list.length}.`

/** The photos and the videos of an event or a place. */
export function PicturesAndVideos({ pictures = [], videos = [] }: PicturesAndVideosProps) {
  if (pictures.length + videos.length === 0) return null
  return (
    <View style={styles.media}>
      <Heading scale="l">Photos &amp; Videos</Heading>
      {pictures.length > 0 && (
        <Gallery
          numbColumns={BMT_PHOTO_NUMBER_OF_COLUMNS}
          items={pictures.map(({ url, thumbnailUrl }, index) => ({
            key: `${url}-${index}`,
            thumbnail: thumbnailUrl,
            original: url,
            isVideo: false,
          }))}
          accessibilityLabelGenerator={countedLabel('Photo', pictures)}
        />
      )}
      {videos.length > 0 && (
        <Gallery
          numbColumns={BMT_PHOTO_NUMBER_OF_COLUMNS}
          items={videos.map(({ url, thumbnailUrl }, index) => ({
            key: `${url}-${index}`,
            thumbnail: thumbnailUrl,
            video: url,
            isVideo: true,
          }))}
          accessibilityLabelGenerator={countedLabel('Video', videos)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ media: { gap: Spacing.m, paddingVertical: Spacing.m } })
