import { createContext, use } from 'react'
import { useSelector } from 'react-redux'
import { hasAnyRole, ROLES } from '#/core/auth/roles'
import type { RootState } from '#/core/store/state'
import { fullName } from '#/profile/fullName'
import type { User } from '#/profile/records'
import { loggedInUserSelector, otherRecruiterExperienceSelector } from '#/profile/selectors'
import { userRelationshipTypes } from '#/recruiters/connections/records'
import { connectionStateOf, selectConnectionWith } from '#/recruiters/connections/selectors'

/** The person of a profile page, as known when it opened. Several pages can be open at once. */
export const ViewedProfile = createContext<User | null>(null)

function useOpened() {
  const opened = use(ViewedProfile)
  if (!opened) throw new Error('There is no profile page around this component')
  return opened
}

/** The person of the page around this component, the connection with them and both users' roles. */
export function useViewedProfile() {
  const opened = useOpened()
  const self = useSelector(loggedInUserSelector)
  const connection = useSelector((state: RootState) => selectConnectionWith(state, opened.id))
  // The connections are loaded again while the page is open.
  const user: User = connection?.profile ?? opened

  const isRecruiter = hasAnyRole(user.roles, ROLES.RECRUITER)
  const isSeenByRecruiter = hasAnyRole(self?.roles, ROLES.RECRUITER)
  const isAwaitingTraining = connection?.relationshipType === userRelationshipTypes.RECRUITER_TO_DEP
  return {
    user,
    name: fullName(user),
    connection,
    state: connectionStateOf(connection),
    isSelf: user.id === self?.id,
    isRecruiter,
    isSeenByRecruiter,
    /** A recruit awaiting training whom the signed-in recruiter looks after. */
    isOwnRecruit: isSeenByRecruiter && isAwaitingTraining && !isRecruiter,
  }
}

/** The history of the viewed recruiter; undefined until it has loaded. */
export function useViewedExperience() {
  const { id } = useOpened()
  return useSelector((state: RootState) => otherRecruiterExperienceSelector(state, id))
}
