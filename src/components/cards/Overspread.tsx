import { StyleSheet, View, type ViewProps } from 'react-native'

type OverspreadProps = ViewProps & {
  isGradient?: boolean
  gradientColors?: readonly string[]
}

/** Lies over a whole picture, clear or darkening downwards, and centres what it holds. */
export function Overspread({
  isGradient = false,
  gradientColors = ['transparent', 'rgba(0,0,0,0.4)'],
  style,
  ...rest
}: OverspreadProps) {
  const gradient = isGradient && {
    backgroundImage: `linear-gradient(${gradientColors.join(', ')})`,
  }
  return <View {...rest} style={[styles.cover, gradient, style]} />
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
