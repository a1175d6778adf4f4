import { useDispatch } from 'react-redux'
import { Button } from '#/components/base/Button'
import { SubmitButton } from '#/components/base/SubmitButton'
import { request } from '#/core/requests/request'
import { askToRemove } from '#/profile/view/askToRemove'
import { useViewedProfile } from '#/profile/view/useViewedProfile'
import { CONNECTION_TYPES } from '#/recruiters/connections/records'
import { userConnectionActions } from '#/recruiters/connections/requests'

const HEIGHT = 64
const quiet = { variant: 'ghost-bold', tone: 'contrast', height: HEIGHT } as const

/** What the two can do next about being connected; nothing once they are. */
export function ConnectionButtons() {
  const dispatch = useDispatch()
  const viewed = useViewedProfile()
  const { user, connection, state, isSelf } = viewed
  if (!user || isSelf) return null

  const remove = () => askToRemove(dispatch, viewed)
  if (state === CONNECTION_TYPES.SENT) {
    return (
      <Button {...quiet} onPress={remove}>
        Cancel Request
      </Button>
    )
  }
  if (state === CONNECTION_TYPES.RECEIVED && connection) {
    const params = { connectionId: connection.sort, userId: user.id }
    return (
      <>
        <Button {...quiet} onPress={remove}>
          Decline Connection
        </Button>
        <Button
          appearance="rectangle"
          height={HEIGHT}
          onPress={() => dispatch(request(userConnectionActions.ACCEPT_CONNECTION, params))}
        >
          Accept Connection
        </Button>
      </>
    )
  }
  if (state) return null
  const code = user.connectionCode ?? ''
  return (
    <SubmitButton
      onPress={() => dispatch(request(userConnectionActions.INITIATE_CONNECTION, { code }))}
    >
      Connect
    </SubmitButton>
  )
}
