/*
 * Builds the action sheet entries for one connection from its status, the direction of the
 * request, the kind of list it stands in and the rights of the signed-in user. The conditions are
 * worked out first, then a table pairs each with an entry, and a last pass keeps the entries whose
 * condition holds. Pressing an entry dispatches a request or a navigation, opens the profile, or
 * calls the function read from the `ManageGroups` context.
 */
import { use } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { SheetAction } from '#/components/sheets/showActionSheet'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { AddToGroup } from '#/design/icons/AddToGroup'
import { Check } from '#/design/icons/Check'
import { Close } from '#/design/icons/Close'
import { History } from '#/design/icons/History'
import { Identification } from '#/design/icons/Identification'
import { Message } from '#/design/icons/Message'
import { openDirectChat } from '#/messaging/requests'
import { openProfile } from '#/profile/openProfile'
import { loggedInUserSelector } from '#/profile/selectors'
import { ManageGroups } from '#/recruiters/connections/ManageGroupsTray'
import { isStaff, userCanMessage } from '#/recruiters/connections/messagingRule'
import {
  CONNECTION_TYPES,
  type Connection,
  type ConnectionType,
  userConnectionStatus,
} from '#/recruiters/connections/records'
import { userConnectionActions } from '#/recruiters/connections/requests'
import { getAtpConnections } from '#/recruiters/connections/selectors'

/** What the menu of a connection's row offers, in its order. */
export function useConnectionActions(
  connection: Connection,
  listType: ConnectionType,
): SheetAction[] {
  const dispatch = useDispatch()
  const user = useSelector(loggedInUserSelector)
  const recruits = useSelector(getAtpConnections)
  const manageGroups = use(ManageGroups)
  const { profile, status, connectToUserId, sort: connectionId } = connection
  // The hooks stand above this return because React needs the same hooks in the same order on each
  // render. Below it the closures can rely on `profile`.
  if (!profile) return []

  // An empty first name also falls back, which gives "View User's Profile".
  const name = profile.firstName || 'User'
  const isAccepted = status === userConnectionStatus.ACCEPTED
  const isPending = status === userConnectionStatus.PENDING
  // A request addressed to the user is a received one. This decides between Cancel on one side and
  // Accept with Decline on the other.
  const isReceived = connectToUserId === user?.id
  const isOwnRecruit = recruits.some((one) => one.profile?.id === profile.id)

  // One request serves three entries: cancelling a sent request, declining a received one and
  // removing an accepted connection.
  const remove = () => dispatch(request(userConnectionActions.REMOVE_CONNECTION, { connectionId }))
  const accept = () => dispatch(request(userConnectionActions.ACCEPT_CONNECTION, { connectionId }))
  const openChat = () => dispatch(openDirectChat(profile.id))

  // The order of the rows is the order of the menu. A received pending request outside the
  // CONNECTED list gives View, Accept and Decline, with Send Direct Message after them if
  // `userCanMessage` allows it.
  const offered: [isOffered: boolean, entry: SheetAction][] = [
    [
      true,
      {
        title: `View ${name}'s Profile`,
        icon: <Identification />,
        action: () => openProfile(dispatch, profile),
      },
    ],
    [isPending && !isReceived, { title: 'Cancel Request', icon: <Close />, action: remove }],
    [isPending && isReceived, { title: 'Accept Connection', icon: <Check />, action: accept }],
    [isPending && isReceived, { title: 'Decline Connection', icon: <Close />, action: remove }],
    [
      userCanMessage(user, connection),
      { title: 'Send Direct Message', icon: <Message />, action: openChat },
    ],
    [
      listType === CONNECTION_TYPES.CONNECTED && isStaff(user),
      {
        title: `Manage ${name}'s Groups`,
        icon: <AddToGroup />,
        action: () => manageGroups(profile),
      },
    ],
    [isAccepted, { title: 'Remove Connection', icon: <Close />, action: remove }],
    [
      isAccepted && isStaff(user) && isOwnRecruit,
      {
        title: 'View IFT Attempts',
        icon: <History />,
        action: () => dispatch(navigate(NAV_ROUTES.IFT_RECRUITER_PAGE, { userId: profile.id })),
      },
    ],
  ]
  return offered.filter(([isOffered]) => isOffered).map(([, entry]) => entry)
}
