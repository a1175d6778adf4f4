import { initialWindowMetrics } from 'react-native-safe-area-context'

/** The header's bar, without the status bar above it. */
export const NAV_HEADER_HEIGHT = 60

/** The whole header. */
export const NAV_HEIGHT = (initialWindowMetrics?.insets.top ?? 0) + NAV_HEADER_HEIGHT

/** How far the texts of bars, which stay as high as they are, follow a large font of the device. */
export const LARGEST_IN_BARS = 1.2

/** Width and height of the header's back button. */
export const BACK_BUTTON_WIDTH = 60

/** How far the Account tab rises out of the tab bar, over the bottom left corner of each screen. */
export const RAISED_TAB_HEIGHT = 20
