import { useSelector } from 'react-redux'
import { ROLES } from '#/core/auth/roles'
import { fullName } from '#/profile/fullName'
import { loggedInUserSelector, selectedUserSelector } from '#/profile/selectors'
import {
  CONNECTION_TYPES,
  type Connection,
  userConnectionStatus,
  userRelationshipTypes,
} from '#/recruiters/connections/records'
import { connectionForSelectedUserSelector } from '#/recruiters/connections/selectors'

/** The connection's state from the signed-in user's side; undefined without a connection. */
function connectionState(connection: Connection | null | undefined, userId: string | undefined) {
  if (!connection) return undefined
  if (connection.status === userConnectionStatus.ACCEPTED) return CONNECTION_TYPES.CONNECTED
  return connection.userId === userId ? CONNECTION_TYPES.RECEIVED : CONNECTION_TYPES.SENT
}

/** The viewed user, the connection with them and both users' roles. */
export function useViewedProfile() {
  const self = useSelector(loggedInUserSelector)
  const user = useSelector(selectedUserSelector)
  const connection = useSelector(connectionForSelectedUserSelector)

  const isRecruiter = user?.roles?.includes(ROLES.RECRUITER) === true
  const isSeenByRecruiter = self?.roles?.includes(ROLES.RECRUITER) === true
  const isAwaitingTraining = connection?.relationshipType === userRelationshipTypes.RECRUITER_TO_DEP
  return {
    user,
    name: fullName(user),
    connection,
    state: connectionState(connection, user?.id),
    isSelf: user?.id === self?.id,
    isRecruiter,
    isSeenByRecruiter,
    /** A recruit awaiting training whom the signed-in recruiter looks after. */
    isOwnRecruit: isSeenByRecruiter && isAwaitingTraining && !isRecruiter,
  }
}
