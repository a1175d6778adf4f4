import type { ComponentRef, RefObject } from 'react'
import type { View } from 'react-native'

export interface ViewShot {
  /** Captures the view, visible or not, as a PNG file and returns the file's address. */
  capture(view: RefObject<ComponentRef<typeof View> | null>): Promise<string>
}

export const viewShot: ViewShot = {
  async capture(view) {
    const { captureRef } = await import('react-native-view-shot')
    return captureRef(view, { format: 'png', result: 'tmpfile' })
  },
}
