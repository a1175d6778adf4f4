/*
 * Draws an arrow leaving a box through its open top-right corner.
 */
import { icon } from '#/design/icons/icon'

export const UtilityExternalLink = icon(
  'UtilityExternalLink',
  'M15 3h6v6m-11 5L21 3m-3 10v6a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2h6',
)
