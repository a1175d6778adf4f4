import type { ReactElement } from 'react'
import { StyleSheet, unstable_createElement } from 'react-native'
import type { SvgProps } from 'react-native-svg'

declare module 'react-native' {
  /** Makes an element of the browser that takes the styles and the accessible names of a view. */
  export function unstable_createElement(name: string, props: object): ReactElement
}

/** Keeps its size in a narrow row, as on phones, where screen readers also find only what has a name. */
export const Svg = ({ style, ...rest }: SvgProps) =>
  unstable_createElement('svg', {
    'aria-hidden': !rest.accessibilityLabel || undefined,
    ...rest,
    style: [styles.drawing, style],
  })

const styles = StyleSheet.create({ drawing: { flexShrink: 0 } })

export const Defs = 'defs'
export const Line = 'line'
export const LinearGradient = 'linearGradient'
export const Path = 'path'
export const Rect = 'rect'
export const Stop = 'stop'
