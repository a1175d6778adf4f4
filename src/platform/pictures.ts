import { Image } from 'react-native'

interface PictureSize {
  width: number
  height: number
}

export interface Pictures {
  size(uri: string): Promise<PictureSize>
  /** A picture of a video's beginning. */
  videoThumbnail(uri: string): Promise<PictureSize & { uri: string }>
}

export const pictures: Pictures = {
  size: (uri) => Image.getSize(uri),
  async videoThumbnail(uri) {
    const { getThumbnailAsync } = await import('expo-video-thumbnails')
    return getThumbnailAsync(uri, { time: 0 })
  },
}
