import { icon, line, solid } from '#/design/icons/icon'

export const UnderwaterSwim = icon(
  'UnderwaterSwim',
  [
    solid('M30.3 25a3.7 3.7 0 1 0 7.4 0 3.7 3.7 0 1 0-7.4 0'),
    line('m28 28-12 4-11-2m11 2L6 37m23-8.5L43 31', { width: 3 }),
    line(
      'M3 9c3.5 0 3.5-2 7-2s3.5 2 7 2 3.5-2 7-2 3.5 2 7 2 3.5-2 7-2 3.5 2 7 2m-7 10.5zm2.99-4zm-4.51-1z',
    ),
  ],
  { grid: [48, 48] },
)
