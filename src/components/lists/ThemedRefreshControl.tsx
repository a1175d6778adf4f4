import { RefreshControl, type RefreshControlProps } from 'react-native'
import { LightPalette } from '#/design/palettes'
import { useTheme } from '#/design/theme'

export type ThemedRefreshControlProps = RefreshControlProps & {
  /** The list lies on a dark surface, whatever the palette. */
  darkBackground?: boolean
}

/** Pull to refresh, in the app's colours. */
export function ThemedRefreshControl({ darkBackground, ...rest }: ThemedRefreshControlProps) {
  const { action } = useTheme().background
  return (
    <RefreshControl
      colors={[action]}
      tintColor={darkBackground ? LightPalette.text.utility : action}
      {...rest}
    />
  )
}
