import { Button } from '#/components/base/Button'
import { Margin } from '#/components/base/spacing'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { useOnReconnect } from '#/core/common/useOnReconnect'
import { Alert } from '#/design/icons/Alert'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'

type LoadFailureProps = {
  /** In the plural, such as "Exercises". */
  what: string
  onRetry: () => void
}

/** Replaces a page whose content could not be loaded. Retries by itself when the network is back. */
export function LoadFailure({ what, onRetry }: LoadFailureProps) {
  useOnReconnect(onRetry)
  return (
    <ThemeProvider palette={LightPalette}>
      <EmptyResults
        icon={<Alert size={120} />}
        header={`No ${what}`}
        subHeader={`The ${what.toLowerCase()} could not be loaded`}
      >
        <Button style={Margin.top.m} onPress={onRetry}>
          Try Again
        </Button>
      </EmptyResults>
    </ThemeProvider>
  )
}
