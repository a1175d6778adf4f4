import { useSyncExternalStore } from 'react'
import { withProps } from '#/core/utils/withProps'
import { appearance } from '#/platform/appearance'

/** Whether the device's own panels are dark, so that what opens over the screen can match them. */
export const useDarkMode = () =>
  useSyncExternalStore(appearance.watch, appearance.scheme) === 'dark'

export const withDarkMode = withProps(() => ({ darkMode: useDarkMode() }))
