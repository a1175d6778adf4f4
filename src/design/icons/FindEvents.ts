/*
 * Strokes a calendar and a magnifier over a backdrop; the calendar outline stops short to make
 * room.
 */
import { ground } from '#/design/icons/ground'
import { icon, line } from '#/design/icons/icon'

/**
 * The ground size of 48 matches the grid.
 */
export const FindEvents = icon(
  'FindEvents',
  [
    ground(48),
    line(
      'M33 19v-5.5a2.5 2.5 0 0 0-2.5-2.5h-18a2.5 2.5 0 0 0-2.5 2.5v18a2.5 2.5 0 0 0 2.5 2.5H20' +
        'M10 18h23M16.5 8v5m10-5v5M15 23.5zm4.99 0h.01m-5.01 5z' +
        'M24 29a6.5 6.5 0 1 0 13 0 6.5 6.5 0 1 0-13 0m11.2 4.7 4.8 4.8',
      { width: 2 },
    ),
  ],
  { grid: [48, 48] },
)
