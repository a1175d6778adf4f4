/*
 * Draws an envelope whose outline stops short at the lower right, where a paper plane sits.
 */
import { icon } from '#/design/icons/icon'

export const MenuSendReferrals = icon(
  'MenuSendReferrals',
  'M21.32 14.04a.5.5 0 0 1 .65.64l-2.75 7a.5.5 0 0 1-.93.01l-1.01-2.43a1 1 0 0 0-.54-.54l-2.43-1a.5.5 0 0 1 0-.93z' +
    'M22 10V6a2 2 0 0 0-2-2H4a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h6.93' +
    'M22 7l-8.97 5.7a2 2 0 0 1-2.06 0L2 7',
)
