import { icon, solid } from '#/design/icons/icon'

export const AlertInverted = icon(
  'AlertInverted',
  [
    solid(
      'M11.9 2.4l6.9 12.1A2.2 2.2 0 0 1 16.9 17.8H3.1A2.2 2.2 0 0 1 1.2 14.5L8.1 2.4a2.2 2.2 0 0 1 3.8 0z' +
        'M9.4 3.1L2.5 15.3a.7.7 0 0 0 .6 1h13.8a.7.7 0 0 0 .6-1L10.6 3.1a.7.7 0 0 0-1.2 0z' +
        'M10 6.4a.9.9 0 0 1 .9.9v3.6a.9.9 0 0 1-1.8 0V7.3a.9.9 0 0 1 .9-.9z' +
        'M10 12.9a1 1 0 1 1 0 2 1 1 0 0 1 0-2z',
    ),
  ],
  { grid: [20, 20], testID: 'AlertInverted' },
)
