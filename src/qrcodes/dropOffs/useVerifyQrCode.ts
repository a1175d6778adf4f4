import { encoded } from '#/core/http/url'
import { useBackendMutation } from '#/core/queries/backend'
import { qrVerification } from '#/qrcodes/records'

/** The backend found the code, but refuses its use. */
class QrCodeError extends Error {}

const UNAVAILABLE =
  'There was a problem verifying this QR code at this time. Please try again later.'

/** Checks a code with the backend; what is wrong with it shows as a toast. */
export const useVerifyQrCode = () =>
  useBackendMutation(
    ['qrVerifyCode'],
    async (backend, code: string) => {
      const verification = await backend.get(
        qrVerification,
        encoded`/recruiting/qrs/verify/${code}`,
      )
      if (verification.status?.error) throw new QrCodeError(verification.status.error)
      return verification
    },
    {
      errorToast: (error) => ({
        title: 'QR Verification Error',
        description: error instanceof QrCodeError ? error.message : UNAVAILABLE,
      }),
    },
  )
