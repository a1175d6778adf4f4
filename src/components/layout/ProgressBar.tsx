import { View } from 'react-native'
import { useTheme } from '#/design/theme'

type ProgressBarProps = {
  /** The filled share in percent. */
  progress: number
  /** The bar's thickness. */
  width?: number
  filledColor?: string
  unfilledColor?: string
  radius?: number
}

export function ProgressBar({
  progress,
  width = 8,
  filledColor,
  unfilledColor,
  radius = 0,
}: ProgressBarProps) {
  const { text, background } = useTheme()
  const bar = { height: width, borderRadius: radius }
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={`Progress: ${Math.round(progress)} percent complete`}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progress)}
      style={[bar, { width: '100%', backgroundColor: unfilledColor ?? background.level0 }]}
    >
      <View style={[bar, { width: `${progress}%`, backgroundColor: filledColor ?? text.action }]} />
    </View>
  )
}
