/*
 * Offers the connection steps that fit the state between the signed-in user and the viewed one.
 * Cancelling and declining share one removal with confirmation, while accepting and connecting
 * dispatch their requests directly.
 */
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { SubmitButton } from '#/components/base/SubmitButton'
import { request } from '#/core/requests/request'
import { confirmRemoval } from '#/profile/view/confirmRemoval'
import { useViewedProfile } from '#/profile/view/useViewedProfile'
import { CONNECTION_TYPES } from '#/recruiters/connections/records'
import { userConnectionActions } from '#/recruiters/connections/requests'
import { selectConnections } from '#/recruiters/connections/selectors'
import { useConnectionsLoad } from '#/recruiters/connections/useConnectionsLoad'

const ghostButton = { variant: 'ghost-bold', tone: 'contrast', height: 64 } as const

/** Buttons to request, accept or cancel a connection. Renders nothing when connected. */
export function ConnectionButtons() {
  const dispatch = useDispatch()
  const viewed = useViewedProfile()
  const { user, connection, state, isSelf } = viewed
  const { state: known } = useConnectionsLoad(useSelector(selectConnections))
  // Has to come after the hooks, since React needs them to run in the same order on every render.
  if (isSelf) return null

  const remove = () => confirmRemoval(dispatch, viewed)
  if (state === CONNECTION_TYPES.SENT) {
    return (
      <Button {...ghostButton} onPress={remove}>
        Cancel Request
      </Button>
    )
  }
  // Accepting needs the key of the connection. Without a connection record, the code falls through
  // to the check below, where the set state makes it render nothing.
  if (state === CONNECTION_TYPES.RECEIVED && connection) {
    const params = { connectionId: connection.sort, userId: user.id }
    return (
      <>
        <Button {...ghostButton} onPress={remove}>
          Decline Connection
        </Button>
        <SubmitButton
          onPress={() => dispatch(request(userConnectionActions.ACCEPT_CONNECTION, params))}
        >
          Accept Connection
        </SubmitButton>
      </>
    )
  }
  // Connecting requires a code and no state at all, so an established connection ends here as
  // well.
  const { connectionCode: code } = user
  // Somebody may be connected already as long as the connections could not be read.
  if (state || !code || known === 'loading' || known === 'failed') return null
  return (
    <SubmitButton
      onPress={() => dispatch(request(userConnectionActions.INITIATE_CONNECTION, { code }))}
    >
      Connect
    </SubmitButton>
  )
}
