import type { fonts as loadedFonts } from '#/design/fonts'

/** Here the fonts are part of the app (app.config.ts), and the first screen waits for none. */
export const fonts: Partial<typeof loadedFonts> = {}
