import { icon, line, solid } from '#/design/icons/icon'

export const LargeLeagueSilver = icon(
  'LargeLeagueSilver',
  [
    solid(
      'm24 2.5 17 6.2a2 2 0 0 1 1.3 1.9V24c0 10.5-7 17.5-17.6 21.5a2 2 0 0 1-1.4 0c-10.6-4-17.6-11-17.6-21.5V10.6A2 2 0 0 1 7 8.7z',
      { color: '#7C8791' },
    ),
    solid('m24 7 13.8 5v12c0 8-5.3 13.5-13.8 17-8.5-3.5-13.8-9-13.8-17V12z', { color: '#B9C2CA' }),
    solid(
      'm24 9.5 1.6 4.29 4.58.2-3.58 2.85 1.22 4.42L24 18.73l-3.82 2.53 1.22-4.42-3.58-2.85 4.58-.2z',
      { color: '#FFF' },
    ),
    line('m16.5 33 7.5-4.2 7.5 4.2m-15-4.6 7.5-4.2 7.5 4.2', { color: '#FFF', width: 2.4 }),
  ],
  { grid: [48, 48] },
)
