import { LoadFailed } from '#/components/lists/LoadState'
import { useOnReconnect } from '#/core/common/useOnReconnect'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'

type LoadFailureProps = {
  /** In the plural, such as "Exercises". */
  what: string
  onRetry: () => void
}

/** For pages that don't use `useLoad` yet. Retries by itself when the network is back. */
export function LoadFailure({ what, onRetry }: LoadFailureProps) {
  useOnReconnect(onRetry)
  return (
    <ThemeProvider palette={LightPalette}>
      <LoadFailed what={what.toLowerCase()} onRetry={onRetry} />
    </ThemeProvider>
  )
}
