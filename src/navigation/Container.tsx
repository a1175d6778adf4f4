import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { NavigationService } from '#/core/navigation/NavigationService'
import { DarkPalette } from '#/design/palettes'
import { StatusBarScreen } from '#/platform/StatusBarScreen'

const theme = {
  ...DefaultTheme,
  colors: {
    background: 'transparent',
    primary: DarkPalette.brand.brand,
    card: DarkPalette.background.level0,
    text: DarkPalette.text.default,
    border: DarkPalette.background.accent,
    notification: DarkPalette.system.action,
  },
}

/** Holds the navigators of the app, and what the cards and headers of a phone ask for. */
export function Container({ children }: { children: ReactNode }) {
  return (
    <NavigationContainer ref={NavigationService.navigationRef} theme={theme}>
      <StatusBarScreen>{children}</StatusBarScreen>
    </NavigationContainer>
  )
}
