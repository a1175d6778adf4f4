import type { Fonts } from '#/platform/fonts'

export const fonts: Fonts = {
  async load(files) {
    // Here the bundler gives a font's address for its file.
    const faces = Object.entries(files).map(([name, url]) => new FontFace(name, `url(${url})`))
    for (const face of faces) document.fonts.add(face)
    await Promise.all(faces.map((face) => face.load()))
  },
}
