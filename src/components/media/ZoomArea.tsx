import { View, type ViewProps } from 'react-native'
import type { PageSwipes, Point } from '#/components/media/zoom'

export type ZoomAreaProps = ViewProps & {
  swipes: PageSwipes
  /** A wheel zooms by this factor, around this point seen from the middle of the area. */
  onZoom: (factor: number, at: Point) => void
}

/** The frame of a photo that can be zoomed. */
export function ZoomArea({ swipes: _, onZoom: __, ...rest }: ZoomAreaProps) {
  return <View {...rest} />
}
