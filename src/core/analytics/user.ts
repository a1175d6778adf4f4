/*
 * Reduces the user in the store to what analytics events carry, with the list of roles cut down to
 * the highest.
 */
import { ROLES } from '#/core/auth/roles'
import type { RootState } from '#/core/store/state'

/** 1 is the highest. Other roles are not reported. */
const ROLE_PRIORITY = new Map<string, number>([
  [ROLES.RECRUITER, 1],
  [ROLES.MANAGER, 2],
  [ROLES.DEP, 3],
  [ROLES.GENERAL, 4],
])

function determineHighestRole(roles: readonly string[] = []) {
  // Unlisted roles rank 5, as does the initial 'none', and a tie changes nothing. So an unlisted
  // role is never reported: with DEP and MANAGER beside it the result is MANAGER, alone it gives
  // 'none'.
  const priority = (role: string) => ROLE_PRIORITY.get(role) ?? 5
  return roles.reduce((best, role) => (priority(role) < priority(best) ? role : best), 'none')
}

type User = RootState['user']['loggedInUser']

/** The only user fields that events contain. */
export const transformUserData = (user: User) => ({
  id: user?.id,
  roles: determineHighestRole(user?.roles),
  squadronName: user?.squadronName,
  flightName: user?.flightName,
})

/**
 * Without a user the fields are null, which JSON keeps, while undefined ones would disappear.
 */
export const getUserData = ({ user: { loggedInUser } }: RootState) =>
  loggedInUser
    ? transformUserData(loggedInUser)
    : { id: null, roles: 'none', squadronName: null, flightName: null }
