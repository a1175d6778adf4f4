import { inBounds, pageSwipes, type Zoom, zoomAt } from '#/components/media/zoom'

// Three to two, in the middle of a tall screen.
const frame = { width: 400, height: 800, photoHeight: 400 / 1.5 }
const far = 1000

test.each<[scale: number, x: number, y: number, swipes: string]>([
  [1, 0, 0, 'both'],
  // A quarter of the photo is hidden on each side, and nothing above it.
  [2, 100, 0, 'right'],
  // Only from here on the photo is higher than the screen.
  [4, 150, 400 / 3 - 100, 'right'],
])('a photo of scale %d moves as far as its edges', (scale, x, y, swipes) => {
  const moved = inBounds({ scale, x: far, y: far }, frame)
  expect(moved.x).toBeCloseTo(x)
  expect(moved.y).toBeCloseTo(y)
  expect(pageSwipes(moved, frame)).toBe(swipes)
  const back = inBounds({ scale, x: -far, y: -far }, frame)
  expect(back.x).toBeCloseTo(-x)
  expect(back.y).toBeCloseTo(-y)
})

test('zooms around the point between the fingers', () => {
  const at = { x: 80, y: 0 }
  const seen = ({ scale, x }: Zoom) => at.x / scale - x
  const first = zoomAt({ scale: 1, x: 0, y: 0 }, 2, at, frame)
  const second = zoomAt(first, 3, at, frame)
  expect([seen(first), seen(second)]).toEqual([80, expect.closeTo(80)])
  expect(pageSwipes(second, frame)).toBe('none')
})
