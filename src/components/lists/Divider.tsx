import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { LightPalette } from '#/design/palettes'
import { useTheme } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { Line, Svg } from '#/platform/svg'

type DividerProps = {
  /** A secondary rule is dotted and a little shorter. */
  weight?: 'primary' | 'secondary'
  /** As wide as its place, unless it is given. */
  width?: number
}

export function Divider({ weight = 'primary', width }: DividerProps) {
  const dotted = weight === 'secondary'
  return (
    <View style={dotted && { marginHorizontal: Spacing.s }}>
      <Svg width={width ?? '100%'} height={2}>
        <Line
          x2={width ?? '100%'}
          stroke={useTheme().background.accent}
          strokeWidth={2}
          strokeLinecap="round"
          strokeDasharray={dotted ? [1, 4] : undefined}
        />
      </Svg>
    </View>
  )
}

/** A band between blocks of a page. */
export const ThickDivider = styled(View, (_, { height }: { height?: number }) => ({
  height: height ?? Spacing.m,
  backgroundColor: LightPalette.background.level1,
}))
