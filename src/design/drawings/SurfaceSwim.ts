import { icon, line, solid } from '#/design/icons/icon'

export const SurfaceSwim = icon(
  'SurfaceSwim',
  [
    solid('M30.3 19.5a3.7 3.7 0 1 0 7.4 0 3.7 3.7 0 1 0-7.4 0'),
    line('M28 24.5 7 28m21-3.5L21 13l12-3', { width: 3 }),
    line(
      'M3 35c3.5 0 3.5-2 7-2s3.5 2 7 2 3.5-2 7-2 3.5 2 7 2 3.5-2 7-2 3.5 2 7 2' +
        'M3 41.5c3.5 0 3.5-2 7-2s3.5 2 7 2 3.5-2 7-2 3.5 2 7 2 3.5-2 7-2 3.5 2 7 2',
    ),
  ],
  { grid: [48, 48] },
)
