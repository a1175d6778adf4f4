import { icon } from '#/design/icons/icon'

export const ACheck = icon('ACheck', 'M20 15l-5.5 5.5L12 18M4 16l6-12 5.115 10.23M6 12h8')
