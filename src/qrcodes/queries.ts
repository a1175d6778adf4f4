import { useSelector } from 'react-redux'
import { listOf } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'
import { useBackendMutation, useBackendQuery } from '#/core/queries/backend'
import { queryClient } from '#/core/queries/queries'
import { useRefetchOnFocus } from '#/core/queries/useRefetchOnFocus'
import { recruiterCodeSelector } from '#/profile/selectors'
import { inListOrder } from '#/qrcodes/filters'
import { type QrCode, qrCode } from '#/qrcodes/records'

export const GET_RECRUITER_QR_CODES_QUERY_KEY = 'recruiterQRCodes'

const qrCodes = listOf(qrCode)
const listKey = [GET_RECRUITER_QR_CODES_QUERY_KEY]

export const refetchQrCodes = () => queryClient.invalidateQueries({ queryKey: listKey })

export function useGetRecruiterQRCodes() {
  const recruiterCode = useSelector(recruiterCodeSelector)
  return useBackendQuery(
    [...listKey, recruiterCode],
    (backend) => backend.get(qrCodes, '/recruiting/qrs/recruiter'),
    { select: inListOrder },
  )
}

export function useGetMySiteQRCode() {
  const query = useBackendQuery(['mySiteQRCode'], (backend) =>
    backend.get(qrCode, '/recruiting/qrs/mySite'),
  )
  useRefetchOnFocus(query)
  return query
}

export const UPDATE_ERROR = {
  title: 'QR Update Error',
  description: 'There was an error updating your QR code. Please try again later.',
}
export const GENERATION_ERROR = {
  title: 'QR Generation Error',
  description: 'There was an error generating your QR code. Please try again later.',
}

/** Hides a code, or shows it again: the backend flips its flag. */
export const useToggleHiddenQRCode = () =>
  useBackendMutation(
    ['toggleHiddenQRCode'],
    (backend, { sort }: QrCode) =>
      backend.put(qrCode, encoded`/recruiting/qrs/recruiter/${sort}/hidden`, {}),
    {
      errorToast: UPDATE_ERROR,
      onSuccess: (changed) =>
        queryClient.setQueriesData<QrCode[]>({ queryKey: listKey }, (codes) =>
          codes?.map((code) => (code.sort === changed.sort ? changed : code)),
        ),
    },
  )

export interface QrCodeBody {
  name: string
  secondarySource: string
  /** Not sent when empty. */
  description?: string
}

export const useCreateQRCode = () =>
  useBackendMutation(
    ['createQRCode'],
    (backend, body: QrCodeBody) => backend.post(qrCode, '/recruiting/qrs/recruiter', body),
    { invalidates: [listKey], errorToast: GENERATION_ERROR },
  )

export const useUpdateQRCode = () =>
  useBackendMutation(
    ['updateQRCode'],
    (backend, body: QrCodeBody & { sort: string }) =>
      backend.put(qrCode, encoded`/recruiting/qrs/recruiter/${body.sort}`, body),
    { invalidates: [listKey], errorToast: UPDATE_ERROR },
  )
