/*
 * Turns the bytes of a PNG into the text of the QR code in it. The page decodes the picture to
 * pixels, and the test process reads the code from those.
 */
import type { Page } from '@playwright/test'
import decodeQR from 'qr/decode.js'

/** What a camera reads from a PNG. */
export async function readCode(page: Page, png: Buffer): Promise<string> {
  const image = await page.evaluate(
    async (source) => {
      const picture = await createImageBitmap(await (await fetch(source)).blob())
      const canvas = new OffscreenCanvas(picture.width, picture.height)
      const context = canvas.getContext('2d') as OffscreenCanvasRenderingContext2D
      context.drawImage(picture, 0, 0)
      const { width, height, data } = context.getImageData(0, 0, picture.width, picture.height)
      // The pixels leave the page as plain numbers, four to a pixel: 100 by 100 pixels make
      // 40,000.
      return { width, height, data: [...data] }
    },
    `data:image/png;base64,${png.toString('base64')}`,
  )
  return decodeQR({ ...image, data: Uint8Array.from(image.data) })
}
