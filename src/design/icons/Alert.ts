import { icon, solid } from '#/design/icons/icon'

export const Alert = icon(
  'Alert',
  [
    solid(
      'm18.6 4.2 11.5 20.3a3 3 0 0 1-2.6 4.5h-23a3 3 0 0 1-2.6-4.5L13.4 4.2a3 3 0 0 1 5.2 0' +
        'M16 10.5a1.5 1.5 0 0 0-1.5 1.5v6.5a1.5 1.5 0 0 0 3 0V12a1.5 1.5 0 0 0-1.5-1.5m0 11.7a1.7 1.7 0 1 0 0 3.4 1.7 1.7 0 0 0 0-3.4',
    ),
  ],
  { grid: [32, 32], testID: 'Alert' },
)
