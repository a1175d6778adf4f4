import { NAV_ROUTES } from '#/core/navigation/routes'
import type { OtherScreens } from '#/navigation/ScreenSource'

export const qrCodeScreens = {
  [NAV_ROUTES.RECRUITER_QR_PROFILE_PAGE]: async () =>
    (await import('#/qrcodes/RecruiterQrProfilePage')).RecruiterQrProfilePage,
} satisfies Partial<OtherScreens>
