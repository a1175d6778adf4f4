import { icon, line } from '#/design/icons/icon'

export const AngleDown = icon('AngleDown', [line('M.5 3.25 6 8.75l5.5-5.5', { width: 1 })], {
  grid: [12, 12],
})
