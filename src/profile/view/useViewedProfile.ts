import { useSelector } from 'react-redux'
import { hasAnyRole, ROLES } from '#/core/auth/roles'
import { fullName } from '#/profile/fullName'
import { loggedInUserSelector, selectedUserSelector } from '#/profile/selectors'
import { userRelationshipTypes } from '#/recruiters/connections/records'
import {
  connectionForSelectedUserSelector,
  connectionStateOf,
} from '#/recruiters/connections/selectors'

/** The viewed user, the connection with them and both users' roles. */
export function useViewedProfile() {
  const self = useSelector(loggedInUserSelector)
  const user = useSelector(selectedUserSelector)
  const connection = useSelector(connectionForSelectedUserSelector)

  const isRecruiter = hasAnyRole(user?.roles, ROLES.RECRUITER)
  const isSeenByRecruiter = hasAnyRole(self?.roles, ROLES.RECRUITER)
  const isAwaitingTraining = connection?.relationshipType === userRelationshipTypes.RECRUITER_TO_DEP
  return {
    user,
    name: fullName(user),
    connection,
    state: connectionStateOf(connection),
    isSelf: user?.id === self?.id,
    isRecruiter,
    isSeenByRecruiter,
    /** A recruit awaiting training whom the signed-in recruiter looks after. */
    isOwnRecruit: isSeenByRecruiter && isAwaitingTraining && !isRecruiter,
  }
}
