import { icon } from '#/design/icons/icon'

export const MenuSendReferrals = icon(
  'MenuSendReferrals',
  'M21.317 14.035a.5.5 0 0 1 .649.647l-2.75 7a.5.5 0 0 1-.928.01l-1.012-2.428a1 1 0 0 0-.54-.54l-2.427-1.008a.5.5 0 0 1 .008-.927zM22 10V6a2 2 0 0 0-2-2H4a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h6.93M22 7l-8.97 5.7a2 2 0 0 1-2.06 0L2 7',
)
