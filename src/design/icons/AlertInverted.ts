import { icon, solid } from '#/design/icons/icon'

export const AlertInverted = icon(
  'AlertInverted',
  [
    solid(
      'm11.9 2.4 6.9 12.1a2.2 2.2 0 0 1-1.9 3.3H3.1a2.2 2.2 0 0 1-1.9-3.3L8.1 2.4a2.2 2.2 0 0 1 3.8 0m-2.5.7L2.5 15.3a.7.7 0 0 0 .6 1h13.8a.7.7 0 0 0 .6-1L10.6 3.1a.7.7 0 0 0-1.2 0',
    ),
    solid(
      'M10 6.4a.9.9 0 0 1 .9.9v3.6a.9.9 0 0 1-1.8 0V7.3a.9.9 0 0 1 .9-.9m0 6.5a1 1 0 1 1 0 2 1 1 0 0 1 0-2',
    ),
  ],
  { grid: [20, 20], testID: 'AlertInverted' },
)
