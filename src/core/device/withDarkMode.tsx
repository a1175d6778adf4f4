import { useSyncExternalStore } from 'react'
import { withProps } from '#/core/utils/withProps'
import { appearance } from '#/platform/appearance'

/** Whether the system uses dark mode, for sheets that should match the system's own. */
export const useDarkMode = () =>
  useSyncExternalStore(appearance.watch, appearance.scheme) === 'dark'

export const withDarkMode = withProps(() => ({ darkMode: useDarkMode() }))
