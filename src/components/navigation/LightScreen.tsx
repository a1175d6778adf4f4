import type { ReactNode } from 'react'
import { SetAppStatusBar } from '#/components/navigation/statusBar'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'

/** A light screen, under a status bar that can be read on it. */
export function LightScreen({ children }: { children: ReactNode }) {
  return (
    <ThemeProvider palette={LightPalette}>
      <SetAppStatusBar theme="DARK" />
      {children}
    </ThemeProvider>
  )
}
