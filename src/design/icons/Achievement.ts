import { icon } from '#/design/icons/icon'

export const Achievement = icon(
  'Achievement',
  'M7.21 15 2.66 7.14a2 2 0 0 1 .13-2.2L4.4 2.8A2 2 0 0 1 6 2h12a2 2 0 0 1 1.6.8l1.6 2.14a2 2 0 0 1 .14 2.2L16.79 15' +
    'M11 12 5.12 2.2M13 12l5.88-9.8M8 7h8M7 17a5 5 0 1 0 10 0 5 5 0 1 0-10 0m5 1v-2h-.5',
)
