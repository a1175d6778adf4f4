import type { ScreenTable } from '#/app/screens/table'

export const qrCodeScreens = {
  EDIT_RECRUITER_QR_CODE_PAGE: async () =>
    (await import('#/qrcodes/forms/EditRecruiterQrCodePage')).EditRecruiterQrCodePage,
  EDIT_UNIT_QR_CODE_PAGE: async () =>
    (await import('#/qrcodes/units/EditUnitQrCodePage')).EditUnitQrCodePage,
  GENERATE_RECRUITER_QR_PAGE: async () =>
    (await import('#/qrcodes/forms/GenerateRecruiterQrPage')).GenerateRecruiterQrPage,
  GENERATE_UNIT_QR_CODE_PAGE: async () =>
    (await import('#/qrcodes/units/GenerateUnitQrPage')).GenerateUnitQrPage,
  QR_DROP_OFF_FORM_PAGE: async () =>
    (await import('#/qrcodes/dropOffs/QrDropOffFormPage')).QrDropOffFormPage,
  QR_DROP_OFF_LOCATION_FORM_PAGE: async () =>
    (await import('#/qrcodes/dropOffs/QrDropOffLocationFormPage')).QrDropOffLocationFormPage,
  QR_DROP_OFF_SCAN_PAGE: async () =>
    (await import('#/qrcodes/dropOffs/QrDropOffScanPage')).QrDropOffScanPage,
  RECRUITER_QR_PROFILE_PAGE: async () =>
    (await import('#/qrcodes/RecruiterQrProfilePage')).RecruiterQrProfilePage,
  RECRUITING_QR_CODE_DETAIL_PAGE: async () =>
    (await import('#/qrcodes/detail/RecruitingQrCodeDetailPage')).RecruitingQrCodeDetailPage,
  RECRUITING_QR_CODES_PAGE: async () =>
    (await import('#/qrcodes/list/RecruitingQRCodesPage')).RecruitingQRCodesPage,
  UNIT_QR_CODE_DETAIL_PAGE: async () =>
    (await import('#/qrcodes/units/UnitQrCodeDetailPage')).UnitQrCodeDetailPage,
  UNIT_QR_CODES_PAGE: async () => (await import('#/qrcodes/units/UnitQrCodesPage')).UnitQrCodesPage,
} satisfies ScreenTable
