import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View, type ViewProps } from 'react-native'

type OverspreadProps = ViewProps & {
  isGradient?: boolean
  gradientColors?: readonly [string, string, ...string[]]
}

/** Lies over a whole picture, clear or darkening downwards, and centres what it holds. */
export function Overspread({
  isGradient = false,
  gradientColors = ['transparent', 'rgba(0,0,0,0.4)'],
  style,
  ...rest
}: OverspreadProps) {
  if (!isGradient) return <View {...rest} style={[styles.cover, style]} />
  return <LinearGradient colors={gradientColors} {...rest} style={[styles.cover, style]} />
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
