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
      const { status, qrCode } = await backend.get(
        qrVerification,
        encoded`/recruiting/qrs/verify/${code}`,
      )
      if (status?.error) throw new QrCodeError(status.error)
      if (!qrCode) throw new Error('The verified QR code is missing')
      return { status, qrCode }
    },
    {
      errorToast: (error) => ({
        title: 'QR Verification Error',
        description: error instanceof QrCodeError ? error.message : UNAVAILABLE,
      }),
    },
  )
