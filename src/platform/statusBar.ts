import { StatusBar as SystemStatusBar } from 'react-native'
import { showOnScreen } from '#/platform/StatusBarScreen'

export interface StatusBar {
  /** Draws the system's texts and signs dark or light, over a screen with this ground. */
  show(content: 'dark' | 'light', ground: string): void
  /** Brings it back, after something filled the screen. */
  reveal(): void
}

// The app draws under the status bar, which has no ground of its own.
export const statusBar: StatusBar = {
  show(content) {
    SystemStatusBar.setBarStyle(`${content}-content`, true)
    showOnScreen(content)
  },
  reveal: () => SystemStatusBar.setHidden(false),
}
