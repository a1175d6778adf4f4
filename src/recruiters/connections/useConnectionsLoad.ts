import { useSelector } from 'react-redux'
import { selectSessionUserId } from '#/core/auth/selectors'
import { inBackground, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { userConnectionActions } from '#/recruiters/connections/requests'

const loadConnections = request(userConnectionActions.GET_CONNECTIONS, undefined, inBackground)

/**
 * How far the connections are loaded, for a page that shows some of them: `empty` means that there are
 * none of these, and not that they could not be read. A guest has none.
 */
export function useConnectionsLoad(shown: unknown) {
  const hasAccount = useSelector(selectSessionUserId) !== null
  return useLoad(shown, hasAccount ? loadConnections : null)
}
