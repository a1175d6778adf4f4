import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ProgressArc } from '#/components/layout/ProgressArc'
import { useTheme } from '#/design/theme'
import { Path, Svg } from '#/platform/svg'

type ProgressCircleProps = {
  /** The filled share, from 0 to 1. */
  progress: number
  /** The side of the square that it lies in. */
  size?: number
  strokeWidth?: number
  filledStrokeColor?: string
  unfilledStrokeColor?: string
  /** Moves from 0, and later from the last share, to the new one. */
  animate?: boolean
  /** Shown in the middle. */
  children?: ReactNode
}

/** A ring that fills clockwise from the top. */
export function ProgressCircle({
  progress,
  size = 100,
  strokeWidth = 12,
  filledStrokeColor,
  unfilledStrokeColor,
  animate = false,
  children,
}: ProgressCircleProps) {
  const { text, background } = useTheme()
  const unfilled = unfilledStrokeColor ?? background.level1
  const filled = filledStrokeColor ?? text.action
  const share = Math.min(1, Math.max(0, progress))
  // A ring that is not measured yet has no size.
  const radius = Math.max(0, (size - strokeWidth - 2) / 2)
  const ring = `M${size / 2} ${size / 2 - radius}a${radius} ${radius} 0 0 1 0 ${2 * radius}a${radius} ${radius} 0 0 1 0 ${-2 * radius}`
  return (
    <View style={[styles.frame, { width: size, height: size }]}>
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel="Progress Circle"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(share * 100)}
        style={StyleSheet.absoluteFill}
      >
        <Svg width={size} height={size}>
          <Path d={ring} fill="none" stroke={unfilled} strokeWidth={strokeWidth} />
          <ProgressArc
            d={ring}
            length={2 * Math.PI * radius}
            share={share}
            animate={animate}
            // The round ends of an empty arc would show as a dot.
            stroke={share === 0 ? unfilled : filled}
            strokeWidth={strokeWidth}
          />
        </Svg>
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ frame: { alignItems: 'center', justifyContent: 'center' } })
