/*
 * Reads, creates, changes and deletes unit codes on the backend. The mutations share the list's
 * key and invalidate it, so the list is loaded again after a change.
 */
import { listOf } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'
import { type BackendClient, useBackendMutation, useBackendQuery } from '#/core/queries/backend'
import { byName } from '#/qrcodes/filters'
import {
  GENERATION_ERROR,
  type QrCodeChange,
  setHidden,
  UPDATE_ERROR,
  withChanges,
} from '#/qrcodes/queries'
import { type UnitQrCode, unitQrCode } from '#/qrcodes/records'

/**
 * Used by the query and by each mutation's invalidation; they must stay the same key.
 */
const listKey = ['unitQRCodes']
const unitQrCodes = listOf(unitQrCode)

/**
 * Copies first, since sort works in place and would reorder the cached array.
 */
const inOrder = (codes: readonly UnitQrCode[]) => [...codes].sort(byName)

export const useGetUnitQrCodes = () =>
  useBackendQuery(listKey, (backend) => backend.get(unitQrCodes, '/recruiting/qrs/unit'), {
    select: inOrder,
  })

/** Deletes a code for everybody. */
async function deleteUnitQrCode(backend: BackendClient, { sort }: UnitQrCode) {
  // The body is empty, so the request does not say which state is wanted; setHidden gets that as
  // its first argument and checks the answer.
  const { hidden } = await setHidden(true, () =>
    backend.put(unitQrCode, encoded`/recruiting/qrs/unit/${sort}/hidden`, {}),
  )
  // Turns an answer that still says visible into a failure, so that the error toast appears.
  if (!hidden) throw new Error('The unit QR code was not deleted')
}

export const useToggleHiddenUnitQrCode = () =>
  useBackendMutation(['toggleHiddenUnitQrCode'], deleteUnitQrCode, {
    invalidates: [listKey],
    errorToast: {
      title: 'QR Delete Error',
      description: 'There was an error deleting your Unit QR code. Please try again later.',
    },
  })

export type UnitQrCodeBody = Pick<
  UnitQrCode,
  'name' | 'component' | 'description' | 'contactName' | 'contactPhoneNumber' | 'contactEmail'
>

export const useCreateUnitQrCode = () =>
  useBackendMutation(
    ['createUnitQrCode'],
    (backend, body: UnitQrCodeBody) => backend.post(unitQrCode, '/recruiting/qrs/unit', body),
    { invalidates: [listKey], errorToast: GENERATION_ERROR },
  )

export const useUpdateUnitQrCode = () =>
  useBackendMutation(
    ['updateUnitQrCode'],
    async (backend, change: QrCodeChange<UnitQrCodeBody>) => {
      // The list is fetched afresh and the change applied to it, so the PUT starts from the
      // backend's present record and not from a cached one.
      const body = withChanges(await backend.get(unitQrCodes, '/recruiting/qrs/unit'), change)
      return backend.put(unitQrCode, encoded`/recruiting/qrs/unit/${change.sort}`, body)
    },
    { invalidates: [listKey], errorToast: UPDATE_ERROR },
  )
