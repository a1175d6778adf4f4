import { STATUS_BAR_THEME_CONTENT, type StatusBarTheme } from '#/components/navigation/statusBar'
import { NavigationService } from '#/core/navigation/NavigationService'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { statusBar } from '#/platform/statusBar'

const themes = new Map<string | undefined, StatusBarTheme>()

/** Styles the status bar as the screens of this route want it. */
export function showStatusBarFor(routeName?: string) {
  const isDark = themes.get(routeName) === STATUS_BAR_THEME_CONTENT.DARK
  const { background } = isDark ? LightPalette : DarkPalette
  statusBar.show(isDark ? 'dark' : 'light', background.level0)
}

/** For overlays with a dark background. Returns a function that restores the screen's own style. */
export function showStatusBarOnDark() {
  statusBar.show('light', DarkPalette.background.level0)
  return () => showStatusBarFor(NavigationService.getCurrentRoute()?.name)
}

export function setStatusBarThemeForRoute(routeName: string, theme: StatusBarTheme) {
  themes.set(routeName, theme)
  if (NavigationService.getCurrentRoute()?.name === routeName) showStatusBarFor(routeName)
}
