import { icon } from '#/design/icons/icon'

export const Remove = icon('Remove', 'M2 12a10 10 0 1 0 20 0 10 10 0 1 0 -20 0M15 9l-6 6M9 9l6 6')
