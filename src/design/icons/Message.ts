/*
 * Draws a round chat bubble with its tail at the lower left.
 */
import { icon } from '#/design/icons/icon'

export const Message = icon(
  'Message',
  'M3 16.34a2 2 0 0 1 .09 1.17L2.02 20.8a1 1 0 0 0 1.24 1.17l3.41-1a2 2 0 0 1 1.1.1 10 10 0 1 0-4.78-4.73',
)
