import { icon, line, solid } from '#/design/icons/icon'

export const PushUp = icon(
  'PushUp',
  [
    solid('M37.3 21.5a3.7 3.7 0 1 0 7.4 0 3.7 3.7 0 1 0-7.4 0'),
    line('m36 26-16 6-13.5 7.5M36 26l-2.5 7 2.5 7', { width: 3 }),
    line('M4 43h40M26 12v9m-3.5-3.5L26 21l3.5-3.5'),
  ],
  { grid: [48, 48] },
)
