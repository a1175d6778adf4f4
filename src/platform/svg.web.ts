import type { ReactElement } from 'react'
import { unstable_createElement } from 'react-native'
import type { SvgProps } from 'react-native-svg'

declare module 'react-native' {
  /** Makes an element of the browser that takes the styles and the accessible names of a view. */
  export function unstable_createElement(name: string, props: object): ReactElement
}

export const Svg = (props: SvgProps) => unstable_createElement('svg', props)

export const Defs = 'defs'
export const Line = 'line'
export const LinearGradient = 'linearGradient'
export const Path = 'path'
export const Rect = 'rect'
export const Stop = 'stop'
