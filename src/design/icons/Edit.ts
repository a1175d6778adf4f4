/*
 * Draws a slanted pencil with a line across its upper end.
 */
import { icon } from '#/design/icons/icon'

export const Edit = icon(
  'Edit',
  'M21.17 6.81a2.82 2.82 0 0 0-3.98-3.98L3.84 16.17a2 2 0 0 0-.5.83l-1.32 4.36a.5.5 0 0 0 .62.62L7 20.66a2 2 0 0 0 .83-.5z' +
    'M15 5l4 4',
)
