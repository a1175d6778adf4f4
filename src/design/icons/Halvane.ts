import { icon, line, solid } from '#/design/icons/icon'

export const Halvane = icon(
  'Halvane',
  [
    solid('m24 5 4.4 14.6L43 24l-14.6 4.4L24 43l-4.4-14.6L5 24l14.6-4.4z'),
    line('M35.5 9.5C44 6 47 8 45 13c-3 8.5-14 19-25 25-11 5.5-18 5-17-1 .6-3.2 3-6.5 6.2-10', {
      width: 2.2,
    }),
  ],
  { grid: [48, 48] },
)
