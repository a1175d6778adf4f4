import { fonts } from '#/design/fonts'
import { fonts as deviceFonts } from '#/platform/fonts'
import { keyValueStore } from '#/platform/keyValueStore'

// The first screen waits for what is stored and for its fonts. Asked for here, the device gets both
// ready while the rest of the app's code is read; the first question makes it open its database.
keyValueStore.get('').catch(() => undefined)

export const fontsLoaded = deviceFonts.load(fonts)
