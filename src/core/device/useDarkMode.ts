import { useSyncExternalStore } from 'react'
import { appearance } from '#/platform/appearance'

/** Whether the system uses dark mode, for sheets that should match the system's own. */
export const useDarkMode = () =>
  useSyncExternalStore(appearance.watch, appearance.scheme) === 'dark'
