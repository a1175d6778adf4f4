import { icon } from '#/design/icons/icon'

export const MenuClose = icon('MenuClose', 'M4.5 4.5l15 15M19.5 4.5l-15 15')
