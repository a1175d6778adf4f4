/** How a photo lies in its frame: so many times its size, and moved in units of the photo itself. */
export type Zoom = { scale: number; x: number; y: number }

export type Point = { x: number; y: number }

export type ZoomFrame = {
  width: number
  height: number
  /** How high the photo is at its own size. */
  photoHeight: number
}

/** The ways in which a finger turns the page instead of moving the photo. */
export type PageSwipes = 'both' | 'left' | 'right' | 'none'

export const UNZOOMED: Zoom = { scale: 1, x: 0, y: 0 }

/** How far a photo of this scale can be moved from the middle, to either side. */
function roomOf(scale: number, { width, height, photoHeight }: ZoomFrame): Point {
  'worklet'
  return {
    x: Math.max(0, (width - width / scale) / 2),
    y: Math.max(0, (photoHeight - height / scale) / 2),
  }
}

/** Brings the edges of the photo back to those of its frame, or the photo to the middle. */
export function inBounds({ scale, x, y }: Zoom, frame: ZoomFrame): Zoom {
  'worklet'
  const room = roomOf(scale, frame)
  return {
    scale,
    x: Math.min(room.x, Math.max(-room.x, x)),
    y: Math.min(room.y, Math.max(-room.y, y)),
  }
}

/** Zooms so that what lies at `at`, seen from the middle of the frame, stays there. */
export function zoomAt(zoom: Zoom, scale: number, at: Point, frame: ZoomFrame): Zoom {
  'worklet'
  const closer = 1 / scale - 1 / zoom.scale
  return inBounds({ scale, x: zoom.x + at.x * closer, y: zoom.y + at.y * closer }, frame)
}

/** A photo at its own size leaves all swipes to the pages, a larger one those beyond its edges. */
export function pageSwipes({ scale, x }: Zoom, frame: ZoomFrame): PageSwipes {
  'worklet'
  if (scale <= 1) return 'both'
  const room = roomOf(scale, frame).x
  if (x >= room) return 'right'
  return x <= -room ? 'left' : 'none'
}
