import type { ScrollViewProps } from 'react-native'

/** Phones keep the layout of a list behind another screen. */
export const renderScrollComponent: ((props: ScrollViewProps) => React.ReactElement) | undefined =
  undefined
