/*
 * Defers the map's code behind a dynamic import, inside a light theme that also covers the spinner
 * shown meanwhile.
 */
import { Suspense } from 'react'
import { Spinner } from '#/components/base/Spinner'
import type { MapViewProps } from '#/components/maps/MapView'
import { lazyComponent } from '#/core/utils/lazyComponent'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'

/**
 * The import of `MapViewProps` above is a type only, so it doesn't pull the map's code in early.
 */
const MapView = lazyComponent(async () => (await import('#/components/maps/MapView')).MapView)

/** The map's code is large, and loads when a map is first shown. */
export function LazyMapView(props: MapViewProps) {
  return (
    <ThemeProvider palette={LightPalette}>
      <Suspense fallback={<MapLoadingIndicator />}>
        <MapView {...props} />
      </Suspense>
    </ThemeProvider>
  )
}

export const MapLoadingIndicator = () => (
  <Spinner
    size="large"
    color={DarkPalette.text.contrast}
    accessibilityLabel="Map Loading Indicator"
  />
)
