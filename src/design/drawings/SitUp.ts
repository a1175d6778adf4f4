import { icon, line, solid } from '#/design/icons/icon'

export const SitUp = icon(
  'SitUp',
  [
    solid('M13.3 16a3.7 3.7 0 1 0 7.4 0 3.7 3.7 0 1 0-7.4 0'),
    line('m19 23 7.5 13m0 0L35 25l6 14.5M19.5 24l9 1.5', { width: 3 }),
    line('M4 43h40M6 31a17 17 0 0 1 2.5-16m-3.9 2.6L8.5 15l1.3 4.4'),
  ],
  { grid: [48, 48] },
)
