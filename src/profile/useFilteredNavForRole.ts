import { useSelector } from 'react-redux'
import { loggedInUserSelector } from '#/profile/selectors'

type Roles = readonly string[] | null | undefined

/** The entries of a map that the signed-in user's roles allow, in the map's own order. */
export function useFilteredNavForRole<V>(
  navMap: ReadonlyMap<string, V>,
  rolesToAllowedKeys: (roles: Roles) => readonly string[],
): ReadonlyMap<string, V> {
  const roles = useSelector(loggedInUserSelector)?.roles ?? null
  const allowed = rolesToAllowedKeys(roles)
  return new Map([...navMap].filter(([key]) => allowed.includes(key)))
}
