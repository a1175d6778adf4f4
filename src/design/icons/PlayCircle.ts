import { icon, line } from '#/design/icons/icon'

export const PlayCircle = icon(
  'PlayCircle',
  [
    line(
      'M1 16a15 15 0 1 0 30 0 15 15 0 1 0-30 0M12.5 9.7v12.6a.6.6 0 0 0 .9.5l10.3-6.3a.6.6 0 0 0 0-1L13.4 9.2a.6.6 0 0 0-.9.5z',
      undefined,
      1,
    ),
  ],
  { grid: [32, 32], testID: 'PlayCircle' },
)
