import { icon } from '#/design/icons/icon'

export const ACheck = icon('ACheck', 'm20 15-5.5 5.5L12 18m-8-2 6-12 5.12 10.23M6 12h8')
