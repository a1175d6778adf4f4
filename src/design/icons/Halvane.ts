/*
 * Combines the star and orbit shared through sisterEmblem, including the orbit's stroke width.
 */
import { sisterEmblem } from '#/design/icons/emblems'
import { icon, line, solid } from '#/design/icons/icon'

const { star, orbit, orbitWidth } = sisterEmblem

export const Halvane = icon('Halvane', [solid(star), line(orbit, { width: orbitWidth })], {
  grid: [48, 48],
})
