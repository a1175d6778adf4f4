/*
 * Draws three fanned colour swatches, with a zero-length dot at their pivot (7, 17).
 */
import { icon } from '#/design/icons/icon'

export const DesignSystem = icon(
  'DesignSystem',
  'M11 17a4 4 0 0 1-8 0V5a2 2 0 0 1 2-2h4a2 2 0 0 1 2 2Zm5.7-4H19a2 2 0 0 1 2 2v4a2 2 0 0 1-2 2H7m0-4z' +
    'M11 8l2.3-2.3a2.4 2.4 0 0 1 3.4 0l1.9 1.9a2.4 2.4 0 0 1 .03 3.43L9.9 19.8',
)
