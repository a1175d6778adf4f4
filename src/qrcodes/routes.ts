import type { NAV_ROUTES, RECRUITER_QR_CODES_TAB_ROUTES } from '#/core/navigation/routes'
import type { QuickFilter } from '#/qrcodes/filters'
import type { QrCode, QrLocation, QrVerification, UnitQrCode } from '#/qrcodes/records'

/** A verified code, and the location that was added for its drop-off. */
type DropOffData = QrVerification & { newLocation?: QrLocation }

type ValueOf<Table> = Table[keyof Table]

declare module '#/core/navigation/params' {
  interface RouteParams {
    [NAV_ROUTES.RECRUITING_QR_CODES_PAGE]:
      | { selectedFilters?: readonly QuickFilter[] }
      | { screen: ValueOf<typeof RECRUITER_QR_CODES_TAB_ROUTES>; initial: false }
      | undefined
    [NAV_ROUTES.RECRUITING_QR_CODE_DETAIL_PAGE]: { data: QrCode }
    [NAV_ROUTES.EDIT_RECRUITER_QR_CODE_PAGE]: { data: QrCode }
    [NAV_ROUTES.QR_DROP_OFF_FORM_PAGE]: { data: DropOffData }
    [NAV_ROUTES.QR_DROP_OFF_LOCATION_FORM_PAGE]: { data: DropOffData }
    [NAV_ROUTES.UNIT_QR_CODE_DETAIL_PAGE]: { data: UnitQrCode }
    [NAV_ROUTES.EDIT_UNIT_QR_CODE_PAGE]: { data: UnitQrCode }
    /** The page that the public site has for the recruiter, or else the recruiter's own. */
    [NAV_ROUTES.RECRUITER_QR_PROFILE_PAGE]: { isVantor?: boolean } | undefined
  }
}
