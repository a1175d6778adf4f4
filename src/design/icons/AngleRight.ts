import { icon, line } from '#/design/icons/icon'

export const AngleRight = icon('AngleRight', [line('M3.25.5 8.75 6l-5.5 5.5', { width: 1 })], {
  grid: [12, 12],
  testID: 'AngleRight',
})
