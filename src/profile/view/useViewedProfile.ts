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

/** How the signed-in user stands with this person; nothing when neither has asked. */
function connectionState(connection: Connection | null | undefined, userId: string | undefined) {
  if (!connection) return undefined
  if (connection.status === userConnectionStatus.ACCEPTED) return CONNECTION_TYPES.CONNECTED
  return connection.userId === userId ? CONNECTION_TYPES.RECEIVED : CONNECTION_TYPES.SENT
}

/** The person whose profile is on screen, and what the signed-in user may do with them. */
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
    /** One of the signed-in recruiter's recruits who wait for training. */
    isOwnRecruit: isSeenByRecruiter && isAwaitingTraining && !isRecruiter,
  }
}
