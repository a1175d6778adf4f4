import { useDispatch } from 'react-redux'
import { NOTIFICATION_TYPES, notificationAction } from '#/core/common/actions'
import { encoded } from '#/core/http/url'
import { useBackendMutation } from '#/core/queries/backend'
import { type QrVerification, qrVerification } from '#/qrcodes/records'

const title = 'QR Verification Error'

/** Checks a code with the backend; what is wrong with it shows as a toast. */
export function useVerifyQrCode(onVerified: (verification: QrVerification) => void) {
  const dispatch = useDispatch()
  return useBackendMutation(
    ['qrVerifyCode'],
    (backend, code: string) => backend.get(qrVerification, encoded`/recruiting/qrs/verify/${code}`),
    {
      errorToast: {
        title,
        description:
          'There was a problem verifying this QR code at this time. Please try again later.',
      },
      onSuccess(verification) {
        const description = verification.status?.error
        if (!description) onVerified(verification)
        else dispatch(notificationAction({ type: NOTIFICATION_TYPES.NEGATIVE, title, description }))
      },
    },
  )
}
