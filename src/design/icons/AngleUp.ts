import { icon, line } from '#/design/icons/icon'

export const AngleUp = icon('AngleUp', [line('M.5 8.75 6 3.25l5.5 5.5', { width: 1 })], {
  grid: [12, 12],
})
