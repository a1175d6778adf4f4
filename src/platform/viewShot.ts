import type { ComponentRef, RefObject } from 'react'
import type { View } from 'react-native'

export interface ViewShot {
  /** Draws the view, on the screen or off it, into a PNG file and gives the file's address. */
  capture(view: RefObject<ComponentRef<typeof View> | null>): Promise<string>
}

export const viewShot: ViewShot = {
  async capture(view) {
    const { captureRef } = await import('react-native-view-shot')
    return captureRef(view, { format: 'png', result: 'tmpfile' })
  },
}
