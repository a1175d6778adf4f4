import { useSelector } from 'react-redux'
import { nothing } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'
import { useBackendMutation } from '#/core/queries/backend'
import { loggedInUserIdSelector } from '#/profile/selectors'

/** Records that the user has confirmed the personal information as correct. */
export function useAcceptPiiValidation() {
  const id = useSelector(loggedInUserIdSelector) ?? ''
  return useBackendMutation(['acceptPiiVerification'], (backend) =>
    backend.post(nothing, encoded`/user/users/${id}/acceptPiiVerification`, {}),
  )
}
