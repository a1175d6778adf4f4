import { icon } from '#/design/icons/icon'

export const Plus = icon('Plus', 'M5 12h14M12 5v14')
