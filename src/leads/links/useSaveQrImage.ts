import { type ComponentRef, useRef } from 'react'
import type { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { reporter } from '#/core/reporting/reporter'
import { request } from '#/core/requests/request'
import { referralActions } from '#/leads/requests'
import { viewShot } from '#/platform/viewShot'

/**
 * Saves a `CustomQrViewShot` to the photo library:
 *
 *     const { qrRef, saveQrImage } = useSaveQrImage()
 *     <CustomQrViewShot qrRef={qrRef} … />
 *     <Button onPress={() => saveQrImage('Job_Fair')} />
 */
export function useSaveQrImage() {
  const dispatch = useDispatch()
  const qrRef = useRef<ComponentRef<typeof View>>(null)
  const isCapturing = useRef(false)

  async function saveQrImage(fileName: string) {
    // The loading overlay only comes with the request: a second press would save a second picture.
    if (isCapturing.current) return
    isCapturing.current = true
    try {
      const qrUri = await viewShot.capture(qrRef)
      dispatch(request(referralActions.SAVE_QR_IMAGE, { qrUri, fileName }))
    } catch (error) {
      reporter.captureException(error)
    } finally {
      isCapturing.current = false
    }
  }

  return { qrRef, saveQrImage }
}

/** Letters and digits of a title, and "_" for each other character. */
export const toFileName = (title = '') =>
  title.trim().replace(/[^a-z0-9]/giu, '_') || 'vantor_qr_code'
