import { useDispatch, useSelector } from 'react-redux'
import { backendUrl } from '#/core/api/backend'
import { authUserIdSelector, selectAuthUserToken } from '#/core/auth/selectors'
import { NOTIFICATION_TYPES, notificationAction } from '#/core/common/actions'
import { responseErrorText } from '#/core/http/HttpFailure'
import { HttpRequests } from '#/core/http/HttpRequests'
import { encoded } from '#/core/http/url'
import { queryClient, useIsMutating, useMutation } from '#/core/queries/queries'

interface NewPasswordBody {
  /** Not asked of those who came in with a temporary password. */
  oldPassword?: string
  password: string
}

const mutationKey = ['updatePassword']

/** Changes the password of whoever is signed in, and says so, or why it was refused. */
export function useUpdatePassword() {
  const dispatch = useDispatch()
  const token = useSelector(selectAuthUserToken)
  const userId = useSelector(authUserIdSelector) ?? ''
  const { mutate } = useMutation({
    mutationKey,
    // Its variables are passwords: nothing of it stays behind.
    gcTime: 0,
    mutationFn: (body: NewPasswordBody) =>
      HttpRequests.putRequest(
        backendUrl(encoded`/user/users/${userId}/updatePassword`),
        body,
        {},
        token,
      ),
    onSuccess: () => {
      dispatch(
        notificationAction({
          type: NOTIFICATION_TYPES.POSITIVE,
          description: 'Password Successfully Updated',
        }),
      )
    },
    onError: (error) => {
      dispatch(
        notificationAction({
          type: NOTIFICATION_TYPES.NEGATIVE,
          description: responseErrorText(error) || 'Error updating password',
        }),
      )
    },
  })
  // A second tap would be refused, since the password has changed, and only the last call leads on.
  const update: typeof mutate = (...call) => {
    if (!queryClient.isMutating({ mutationKey })) mutate(...call)
  }
  // Also for whoever comes back to the page, which ignores further taps until then.
  return { update, isPending: useIsMutating(mutationKey) }
}
