import { icon, line, type Shape, solid } from '#/design/icons/icon'

export const shield = {
  outline:
    'm24 2.5 17 6.2a2 2 0 0 1 1.3 1.9V24c0 10.5-7 17.5-17.6 21.5a2 2 0 0 1-1.4 0c-10.6-4-17.6-11-17.6-21.5V10.6A2 2 0 0 1 7 8.7z',
  field: 'm24 7 13.8 5v12c0 8-5.3 13.5-13.8 17-8.5-3.5-13.8-9-13.8-17V12z',
}

/** The badge of a league: a shield in its metal, with a mark. */
export function leagueIcon(displayName: string, rim: string, field: string, mark: Shape[]) {
  const metal = [solid(shield.outline, { color: rim }), solid(shield.field, { color: field })]
  return icon(displayName, [...metal, ...mark], { grid: [48, 48] })
}

/** From tip to tip, for a star as high as 1. */
const STAR = [
  [0.136, 0.365],
  [0.389, 0.017],
  [-0.304, 0.242],
  [0.104, 0.376],
  [-0.325, -0.215],
  [-0.325, 0.215],
  [0.104, -0.376],
  [-0.304, -0.242],
  [0.389, -0.017],
]

/** One to four chevrons, and above them a star as large as they leave room for. */
export function rank(chevrons: number): Shape[] {
  const room = 23 - 4.4 * chevrons
  const height = Math.min(room, 12)
  const star = STAR.flat().map((part) => (part * height).toFixed(2))
  const others = 'm-15-4.4 7.5-4.2 7.5 4.2'.repeat(chevrons - 1)
  return [
    solid(`m24 ${8.8 + (room - height) / 2} ${star.join(' ')}z`, { color: '#FFF' }),
    line(`m16.5 33.6 7.5-4.2 7.5 4.2${others}`, { color: '#FFF', width: 2.4 }),
  ]
}
