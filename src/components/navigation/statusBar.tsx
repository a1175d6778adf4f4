import { useRoute } from '@react-navigation/core'
import { createContext, useContext, useEffect } from 'react'
import { NavigationService } from '#/core/navigation/NavigationService'

/** How the system draws its texts and signs over a screen. */
export const STATUS_BAR_THEME_CONTENT = { DARK: 'DARK', LIGHT: 'LIGHT' } as const

export type StatusBarTheme = keyof typeof STATUS_BAR_THEME_CONTENT

/** Remembers what a screen wants, for every time that it is in view. */
export const SetAppStatusBarContext = createContext<
  (routeName: string, theme: StatusBarTheme) => void
>(() => undefined)

function useSetAppStatusBar(theme: StatusBarTheme) {
  const setThemeForRoute = useContext(SetAppStatusBarContext)
  const { name } = useRoute()
  useEffect(() => setThemeForRoute(name, theme), [name, theme, setThemeForRoute])
}

/** Sets the status bar of the screen around it; the default is light. */
export function SetAppStatusBar({ theme }: { theme: StatusBarTheme }) {
  useSetAppStatusBar(theme)
  return null
}

/** Makes the status bar readable over a light layer that covers the whole of a dark screen. */
export function useDarkStatusBar(isCovered: boolean) {
  const setThemeForRoute = useContext(SetAppStatusBarContext)
  useEffect(() => {
    // The innermost route, which is a tab where the screen has some.
    const route = isCovered && NavigationService.getCurrentRoute()
    if (!route) return
    setThemeForRoute(route.name, STATUS_BAR_THEME_CONTENT.DARK)
    return () => setThemeForRoute(route.name, STATUS_BAR_THEME_CONTENT.LIGHT)
  }, [isCovered, setThemeForRoute])
}
