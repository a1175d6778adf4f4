import { icon } from '#/design/icons/icon'

export const AttachImage = icon(
  'AttachImage',
  'M16 5h6m-3-3v6m2 3.5V19a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h7.5' +
    'M21 15l-3.09-3.09a2 2 0 0 0-2.82 0L6 21M7 9a2 2 0 1 0 4 0 2 2 0 1 0-4 0',
)
