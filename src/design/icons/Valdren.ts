/*
 * Fills the imported emblem with the icon's colour on a grid of 48 by 48.
 */
import { emblem } from '#/design/icons/emblems'
import { icon, solid } from '#/design/icons/icon'

export const Valdren = icon('Valdren', [solid(emblem)], { grid: [48, 48] })
