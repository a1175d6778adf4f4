import { icon } from '#/design/icons/icon'

export const Back = icon('Back', 'M12 19l-7-7 7-7M19 12H5')
