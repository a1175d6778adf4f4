import { icon, line } from '#/design/icons/icon'

export const AngleLeft = icon('AngleLeft', [line('M8.75.5 3.25 6l5.5 5.5', { width: 1 })], {
  grid: [12, 12],
})
