/*
 * Strokes a signal symbol crossed by a slash over a backdrop.
 */
import { ground } from '#/design/icons/ground'
import { icon, line } from '#/design/icons/icon'

/**
 * The arcs of radius 14 and 21 are split to clear the slash.
 */
export const Offline = icon(
  'Offline',
  [
    ground(48),
    line(
      'M24 35.2h.01m-4.91-5a7 7 0 0 1 9.8 0m-14.7-5a14 14 0 0 1 7.24-3.76' +
        'M33.8 25.2a14 14 0 0 0-2.81-2.13M10 19.55a21 21 0 0 1 5.85-3.7' +
        'M38 19.55a21 21 0 0 0-15.8-5.27M10 10l28 28',
      { width: 2 },
    ),
  ],
  { grid: [48, 48] },
)
