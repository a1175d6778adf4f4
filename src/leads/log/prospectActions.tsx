import type { Dispatch } from 'redux'
import { contactActions } from '#/components/sheets/contactActions'
import { actionTypes, type SheetAction } from '#/components/sheets/showActionSheet'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { Clipboard } from '#/design/icons/Clipboard'
import { Remove } from '#/design/icons/Remove'
import type { ReferralListItem } from '#/leads/records'
import { referralActions } from '#/leads/requests'

/** What a row offers for its prospect; `sends` come before the last entry. */
export function prospectActions(
  item: ReferralListItem,
  dispatch: Dispatch,
  sends: readonly SheetAction[] = [],
): SheetAction[] {
  const hide = item.type === 'LEAD' ? referralActions.HIDE_LEAD : referralActions.HIDE_REFERRAL
  return [
    ...contactActions(item.phoneNumber),
    {
      title: 'View Lead',
      icon: <Clipboard />,
      action: () => dispatch(navigate(NAV_ROUTES.VIEW_LEAD_PAGE, { lead: item })),
    },
    ...sends,
    {
      title: 'Delete Lead',
      icon: <Remove />,
      type: actionTypes.DESTRUCTIVE,
      action: () => dispatch(request(hide, { id: item.id })),
    },
  ]
}
