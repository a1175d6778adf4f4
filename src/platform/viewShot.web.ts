import { canvasFile } from '#/platform/browserDrawing'
import type { ViewShot } from '#/platform/viewShot'

export const viewShot: ViewShot = {
  async capture(view) {
    const element: unknown = view.current
    if (!(element instanceof HTMLElement)) throw new Error('There is no view to draw')
    const { default: draw } = await import('html2canvas-pro')
    const canvas = await draw(element, {
      useCORS: true,
      logging: false,
      // The view is laid out in a document of its own, which would measure the texts in other fonts.
      onclone: (copy) => document.fonts.forEach((font) => void copy.fonts.add(font)),
    })
    return canvasFile(canvas, 'image/png')
  },
}
