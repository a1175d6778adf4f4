import { icon, line, solid } from '#/design/icons/icon'

export const LargeLeaguePlatinum = icon(
  'LargeLeaguePlatinum',
  [
    solid(
      'm24 2.5 17 6.2a2 2 0 0 1 1.3 1.9V24c0 10.5-7 17.5-17.6 21.5a2 2 0 0 1-1.4 0c-10.6-4-17.6-11-17.6-21.5V10.6A2 2 0 0 1 7 8.7z',
      { color: '#4C7C86' },
    ),
    solid('m24 7 13.8 5v12c0 8-5.3 13.5-13.8 17-8.5-3.5-13.8-9-13.8-17V12z', { color: '#9CC9CF' }),
    solid(
      'm24 9.2 1.09 2.9 3.09.14-2.42 1.93.83 2.99L24 15.45l-2.59 1.71.83-2.99-2.42-1.93 3.09-.14z',
      { color: '#FFF' },
    ),
    line(
      'm16.5 33 7.5-4.2 7.5 4.2m-15-4.6 7.5-4.2 7.5 4.2m-15-4.6 7.5-4.2 7.5 4.2m-15-4.6L24 15l7.5 4.2',
      { color: '#FFF', width: 2.4 },
    ),
  ],
  { grid: [48, 48] },
)
