import { useSelector } from 'react-redux'
import { selectSessionUserId } from '#/core/auth/selectors'
import { responseErrorText } from '#/core/http/HttpFailure'
import { nothing } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'
import { useBackendMutation } from '#/core/queries/backend'
import { useIsMutating } from '#/core/queries/queries'

interface NewPasswordBody {
  /** Missing for users who signed in with a temporary password. */
  oldPassword?: string
  password: string
}

const mutationKey = ['updatePassword']

/** Changes the password of the signed-in user and shows the outcome as a toast. */
export function useUpdatePassword() {
  const userId = useSelector(selectSessionUserId) ?? ''
  const { mutate } = useBackendMutation(
    mutationKey,
    (backend, body: NewPasswordBody) =>
      backend.put(nothing, encoded`/user/users/${userId}/updatePassword`, body),
    {
      successToast: { description: 'Password Successfully Updated' },
      errorToast: (error) => ({
        description: responseErrorText(error) || 'Error updating password',
      }),
    },
  )
  // Also true when the page is reopened while the request runs.
  return { update: mutate, isPending: useIsMutating(mutationKey) }
}
