import { useSyncExternalStore } from 'react'
import { withProps } from '#/core/utils/withProps'
import { appearance } from '#/platform/appearance'

/** Tells a component whether the device's own panels are dark, so that its panel can match them. */
export const withDarkMode = withProps(() => ({
  darkMode: useSyncExternalStore(appearance.watch, appearance.scheme) === 'dark',
}))
