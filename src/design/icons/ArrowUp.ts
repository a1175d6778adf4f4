import { icon } from '#/design/icons/icon'

export const ArrowUp = icon('ArrowUp', 'M5 12l7-7 7 7M12 19V5')
