import { drawing } from '#/platform/browserDrawing'
import type { Pictures } from '#/platform/pictures'

export const pictures: Pictures = {
  async getImageSize(uri) {
    const image = new Image()
    image.src = uri
    await image.decode()
    return { width: image.naturalWidth, height: image.naturalHeight }
  },
  async generateThumbnail(uri) {
    const video = document.createElement('video')
    video.crossOrigin = 'anonymous'
    video.muted = true
    video.src = uri
    await new Promise((resolve, reject) => {
      video.onloadeddata = resolve
      video.onerror = () => reject(new Error(`No video could be read from ${uri}`))
    })
    // Before a video is played or moved, browsers may draw it black.
    await new Promise((resolve) => {
      video.onseeked = resolve
      video.currentTime = 0.01
    })
    const { videoWidth: width, videoHeight: height } = video
    return { uri: await drawing(video, { x: 0, y: 0, width, height }, 'image/jpeg'), width, height }
  },
}
