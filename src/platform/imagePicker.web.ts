import { drawing } from '#/platform/browserDrawing'
import { chooseFile, fileAddress } from '#/platform/browserFile'
import type { ImagePicker, PickedMedia, PickOptions } from '#/platform/imagePicker'
import { pictures } from '#/platform/pictures'

const kinds = { images: 'image/*', videos: 'video/*', both: 'image/*,video/*' }

/** Browsers have no editor for pictures: the middle of the picture is taken. */
const square = async (uri: string, type: string) => {
  const { width, height } = await pictures.getImageSize(uri)
  const side = Math.min(width, height)
  const image = Object.assign(new Image(), { src: uri })
  await image.decode()
  const mimeType = type === 'image/jpeg' ? type : 'image/png'
  const part = { x: (width - side) / 2, y: (height - side) / 2, width: side, height: side }
  return { uri: await drawing(image, part, mimeType), mimeType, width: side, height: side }
}

const pick = async (options: PickOptions = {}, camera: boolean): Promise<PickedMedia | null> => {
  const file = await chooseFile(kinds[options.media ?? 'images'], camera)
  if (!file) return null
  const { name, type: mimeType } = file
  const uri = fileAddress(file, name)
  const isVideo = mimeType.startsWith('video/')
  const measure = async () => {
    if (options.square && !isVideo) return square(uri, mimeType)
    const { width, height } = await (isVideo
      ? pictures.generateThumbnail(uri)
      : pictures.getImageSize(uri))
    return { width, height }
  }
  // A file that this browser can't draw can still be sent.
  const measured = await measure().catch(() => undefined)
  return { uri, type: isVideo ? 'video' : 'image', mimeType, name, ...measured }
}

export const imagePicker: ImagePicker = {
  choose: (options) => pick(options, false),
  take: (options) => pick(options, true),
  recover: async () => null,
}
