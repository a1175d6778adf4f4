import type { ImagePickerOptions, ImagePickerResult } from 'expo-image-picker'

export interface PickedMedia {
  uri: string
  type: 'image' | 'video'
  mimeType?: string
  name?: string
  width?: number
  height?: number
}

export interface PickOptions {
  /** What may be picked; images alone when absent. */
  media?: 'images' | 'videos' | 'both'
  /** Lets the user cut the picture to a square. */
  square?: boolean
}

export interface ImagePicker {
  /** Opens the photo library; null when the user picked nothing. */
  choose(options?: PickOptions): Promise<PickedMedia | null>
  /** Opens the camera, for which the permission must have been given; null when cancelled. */
  take(options?: PickOptions): Promise<PickedMedia | null>
}

const wording = ({ media = 'images', square = false }: PickOptions = {}): ImagePickerOptions => ({
  mediaTypes: media === 'both' ? ['images', 'videos'] : media,
  allowsEditing: square,
  aspect: square ? [1, 1] : undefined,
})

const plain = ({ assets }: ImagePickerResult): PickedMedia | null => {
  const asset = assets?.[0]
  if (!asset) return null
  return {
    uri: asset.uri,
    type: asset.type === 'video' ? 'video' : 'image',
    mimeType: asset.mimeType,
    name: asset.fileName ?? undefined,
    width: asset.width,
    height: asset.height,
  }
}

export const imagePicker: ImagePicker = {
  async choose(options) {
    const { launchImageLibraryAsync } = await import('expo-image-picker')
    return plain(await launchImageLibraryAsync(wording(options)))
  },
  async take(options) {
    const { launchCameraAsync } = await import('expo-image-picker')
    return plain(await launchCameraAsync(wording(options)))
  },
}
