import { drawing } from '#/platform/browserDrawing'
import { chooseFile, fileAddress } from '#/platform/browserFile'
import type { ImagePicker, PickedMedia, PickOptions } from '#/platform/imagePicker'
import { pictures } from '#/platform/pictures'

const kinds = { images: 'image/*', videos: 'video/*', both: 'image/*,video/*' }

/** Browsers have no editor for pictures: the middle of the picture is taken. */
const square = async (uri: string, mimeType: string) => {
  const image = new Image()
  image.src = uri
  await image.decode()
  const side = Math.min(image.naturalWidth, image.naturalHeight)
  const x = (image.naturalWidth - side) / 2
  const y = (image.naturalHeight - side) / 2
  return {
    uri: await drawing(image, { x, y, width: side, height: side }, mimeType),
    width: side,
    height: side,
  }
}

const pick = async (options: PickOptions = {}, camera: boolean): Promise<PickedMedia | null> => {
  const file = await chooseFile(kinds[options.media ?? 'images'], camera)
  if (!file) return null
  const { name, type: mimeType } = file
  const uri = fileAddress(file, name)
  if (mimeType.startsWith('video/')) {
    const { width, height } = await pictures.videoThumbnail(uri)
    return { uri, type: 'video', mimeType, name, width, height }
  }
  const size = options.square ? await square(uri, mimeType) : await pictures.size(uri)
  return { uri, type: 'image', mimeType, name, ...size }
}

export const imagePicker: ImagePicker = {
  choose: (options) => pick(options, false),
  take: (options) => pick(options, true),
}
