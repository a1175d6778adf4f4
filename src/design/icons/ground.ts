import { solid } from '#/design/icons/icon'

/** The pale disc that a picture stands on, nearly as wide as its grid. */
export function ground(grid: number) {
  const edge = grid / 48
  const radius = grid / 2 - edge
  const half = `${radius} ${radius} 0 1 0`
  return solid(`M${edge} ${grid / 2}a${half} ${2 * radius} 0 ${half} ${-2 * radius} 0`, {
    opacity: 0.08,
  })
}
