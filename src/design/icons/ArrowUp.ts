import { icon } from '#/design/icons/icon'

export const ArrowUp = icon('ArrowUp', 'm5 12 7-7 7 7m-7 7V5')
