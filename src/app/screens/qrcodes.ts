import type { ScreenTable } from '#/app/screens/table'

export const qrCodeScreens: ScreenTable = {
  RECRUITER_QR_PROFILE_PAGE: async () =>
    (await import('#/qrcodes/RecruiterQrProfilePage')).RecruiterQrProfilePage,
}
