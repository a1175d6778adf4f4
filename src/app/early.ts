import { fonts } from '#/design/fonts'
import { fonts as deviceFonts } from '#/platform/fonts'
import { keyValueStore } from '#/platform/keyValueStore'

// The first screen waits for the stored state and its fonts. Started here, both load while the rest of
// the app's code runs; the first read opens the database.
keyValueStore.get('').catch(() => undefined)

export const fontsLoaded = deviceFonts.load(fonts)
