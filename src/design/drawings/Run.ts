import { icon, line, solid } from '#/design/icons/icon'

export const Run = icon(
  'Run',
  [
    solid('M26.3 7a3.7 3.7 0 1 0 7.4 0 3.7 3.7 0 1 0-7.4 0'),
    line('m27 14-5 13m0 0 8 5-1.5 11M22 27l-4.5 8H8m19-19.5-8.5 1-4 7m12.5-8 5 6.5 7-1.5', {
      width: 3,
    }),
    line('M4 14h6m-7 6h5'),
  ],
  { grid: [48, 48] },
)
