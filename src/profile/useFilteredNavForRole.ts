import { useSelector } from 'react-redux'
import { selectUserRoles } from '#/profile/selectors'

type Roles = readonly string[] | null | undefined

/** Filters a navigation map by the signed-in user's roles, keeping its order. */
export function useFilteredNavForRole<V>(
  navMap: ReadonlyMap<string, V>,
  rolesToAllowedKeys: (roles: Roles) => readonly string[],
): ReadonlyMap<string, V> {
  const roles = useSelector(selectUserRoles)
  const allowed = rolesToAllowedKeys(roles)
  return new Map([...navMap].filter(([key]) => allowed.includes(key)))
}
