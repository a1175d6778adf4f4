import { Image } from 'react-native'

interface PictureSize {
  width: number
  height: number
}

export interface Pictures {
  getImageSize(uri: string): Promise<PictureSize>
  /** A picture of a video's beginning. */
  generateThumbnail(uri: string): Promise<PictureSize & { uri: string }>
}

export const pictures: Pictures = {
  getImageSize: (uri) => Image.getSize(uri),
  async generateThumbnail(uri) {
    const { getThumbnailAsync } = await import('expo-video-thumbnails')
    return getThumbnailAsync(uri, { time: 0 })
  },
}
