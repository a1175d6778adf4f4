import { icon, line, solid } from '#/design/icons/icon'

export const PullUp = icon(
  'PullUp',
  [
    solid('M20.3 13.5a3.7 3.7 0 1 0 7.4 0 3.7 3.7 0 1 0-7.4 0'),
    line('M24 21v12m0-11.5L14.5 17V5M24 21.5l9.5-4.5V5M24 33l-4 10m4-10 4 10', { width: 3 }),
    line('M5 5h38M5 5v40M43 5v40'),
  ],
  { grid: [48, 48] },
)
