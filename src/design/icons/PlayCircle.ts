/*
 * Draws a circled play triangle; radius 15 plus half the 1-wide stroke fits the 32-unit grid.
 */
import { icon, line } from '#/design/icons/icon'

export const PlayCircle = icon(
  'PlayCircle',
  [
    line(
      'M1 16a15 15 0 1 0 30 0 15 15 0 1 0-30 0m11.5-6.2v12.4a.6.6 0 0 0 .9.5l10.3-6.2a.6.6 0 0 0 0-1L13.4 9.3a.6.6 0 0 0-.9.5',
      { width: 1 },
    ),
  ],
  { grid: [32, 32], testID: 'PlayCircle' },
)
