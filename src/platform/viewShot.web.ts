import { canvasFile } from '#/platform/browserDrawing'
import type { ViewShot } from '#/platform/viewShot'

export const viewShot: ViewShot = {
  async capture(view) {
    const element: unknown = view.current
    if (!(element instanceof HTMLElement)) throw new Error('There is no view to draw')
    const { default: draw } = await import('html2canvas-pro')
    return canvasFile(await draw(element, { useCORS: true, logging: false }), 'image/png')
  },
}
