import { useSelector } from 'react-redux'
import { backendUrl } from '#/core/api/backend'
import { selectAuthUserToken } from '#/core/auth/selectors'
import { HttpRequests } from '#/core/http/HttpRequests'
import { encoded } from '#/core/http/url'
import { useMutation } from '#/core/queries/queries'
import { loggedInUserIdSelector } from '#/profile/selectors'

/** Records that the user has called the personal information correct. */
export function useAcceptPiiValidation() {
  const token = useSelector(selectAuthUserToken)
  const id = useSelector(loggedInUserIdSelector) ?? ''
  return useMutation({
    mutationKey: ['acceptPiiVerification'],
    mutationFn: () =>
      HttpRequests.postRequest(
        backendUrl(encoded`/user/users/${id}/acceptPiiVerification`),
        {},
        {},
        token,
      ),
  })
}
