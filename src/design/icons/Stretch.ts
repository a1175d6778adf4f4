import { icon, line, solid } from '#/design/icons/icon'

export const Stretch = icon(
  'Stretch',
  [
    solid('M27.3 12a3.7 3.7 0 1 0 7.4 0 3.7 3.7 0 1 0-7.4 0'),
    line(
      'M22 28.5c-.5-5 .5-9 4-12m0 0C28 7 34 3.5 41 7' +
        'M24 19.5 17 22l2.5 6m2.5.5L15 43m7-14.5L30 43',
      { width: 3 },
    ),
    line('M38 15a10 10 0 0 0 3-4M8 44h30'),
  ],
  { grid: [48, 48] },
)
