import { useSelector } from 'react-redux'
import { listOf, nothing } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'
import { useBackendMutation, useBackendQuery } from '#/core/queries/backend'
import { useRefetchOnFocus } from '#/core/queries/useRefetchOnFocus'
import { recruiterCodeSelector } from '#/profile/selectors'
import { GET_RECRUITER_QR_CODES_QUERY_KEY } from '#/qrcodes/queries'
import { qrDropOff, qrLocation } from '#/qrcodes/records'

const GET_RECRUITER_QR_LOCATIONS_QUERY_KEY = 'qrLocations'

const dropOffs = listOf(qrDropOff)
const locations = listOf(qrLocation)

export function useGetQrDropOffs(sort = '') {
  const query = useBackendQuery(
    ['qrDropOffs', sort],
    (backend) => backend.get(dropOffs, encoded`/recruiting/qrs/dropOffs/${sort}`),
    { enabled: sort !== '', retry: false },
  )
  useRefetchOnFocus(query)
  return query
}

interface DropOffBody {
  locationSort: string
  qrSort: string
  /** Not sent when empty. */
  dropOffNotes?: string
}

export const useCreateQrDropOff = () =>
  useBackendMutation(
    ['createQrDropOff'],
    (backend, body: DropOffBody) => backend.post(nothing, '/recruiting/qrs/dropOffs', body),
    {
      // The list shows when each code was left somewhere last.
      invalidates: [['qrDropOffs'], [GET_RECRUITER_QR_CODES_QUERY_KEY]],
      errorToast: {
        title: 'QR Drop Off Error',
        description: 'There was an error saving your qr drop off details. Please try again later.',
      },
    },
  )

export function useGetQrLocations() {
  const recruiterCode = useSelector(recruiterCodeSelector)
  return useBackendQuery([GET_RECRUITER_QR_LOCATIONS_QUERY_KEY, recruiterCode], (backend) =>
    backend.get(locations, '/recruiting/qrs/locations'),
  )
}

interface LocationBody {
  name: string
  description: string
  latitude: number
  longitude: number
}

export const useCreateQrCodeLocation = () =>
  useBackendMutation(
    ['createQRCodeLocation'],
    (backend, body: LocationBody) => backend.post(qrLocation, '/recruiting/qrs/locations', body),
    {
      invalidates: [[GET_RECRUITER_QR_LOCATIONS_QUERY_KEY]],
      errorToast: {
        title: 'Location Creation Error',
        description: 'There was an error adding the new drop off location. Please try again later.',
      },
    },
  )
