import type { ReactNode } from 'react'
import { SetAppStatusBar } from '#/components/navigation/statusBar'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'

/** For pages that are also a top tab, whose options have no palette. */
export function LightScreen({ children }: { children: ReactNode }) {
  return (
    <ThemeProvider palette={LightPalette}>
      <SetAppStatusBar theme="DARK" />
      {children}
    </ThemeProvider>
  )
}
