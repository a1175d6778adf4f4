import { fileAddress } from '#/platform/browserFile'

interface Cutout {
  x: number
  y: number
  width: number
  height: number
}

const canvasBlob = (canvas: HTMLCanvasElement, type: string) =>
  new Promise<Blob>((resolve, reject) => {
    canvas.toBlob((blob) => (blob ? resolve(blob) : reject(new Error('Nothing was drawn'))), type)
  })

/** The address of a picture file with the canvas' content. */
export const canvasFile = async (canvas: HTMLCanvasElement, type: string) =>
  fileAddress(await canvasBlob(canvas, type), `picture.${type.replace('image/', '')}`)

/** The address of a picture file with a part of the picture or video. */
export const drawing = (source: CanvasImageSource, part: Cutout, type: string) => {
  const { x, y, width, height } = part
  const canvas = Object.assign(document.createElement('canvas'), { width, height })
  canvas.getContext('2d')?.drawImage(source, x, y, width, height, 0, 0, width, height)
  return canvasFile(canvas, type)
}
