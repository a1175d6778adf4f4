import { icon, line, solid } from '#/design/icons/icon'

export const LargeLeagueDiamond = icon(
  'LargeLeagueDiamond',
  [
    solid(
      'm24 2.5 17 6.2a2 2 0 0 1 1.3 1.9V24c0 10.5-7 17.5-17.6 21.5a2 2 0 0 1-1.4 0c-10.6-4-17.6-11-17.6-21.5V10.6A2 2 0 0 1 7 8.7z',
      { color: '#0A78B4' },
    ),
    solid('m24 7 13.8 5v12c0 8-5.3 13.5-13.8 17-8.5-3.5-13.8-9-13.8-17V12z', { color: '#54C7FC' }),
    solid('M17.5 14h13l5 7L24 34.5 12.5 21z', { color: '#FFF' }),
    line('M12.5 21h23m-18-7 2.5 7 4 13 4-13 2.5-7M20 21l4-7 4 7', { color: '#0A78B4', width: 1.2 }),
  ],
  { grid: [48, 48] },
)
