/*
 * Reads the photo from the store and has it loaded through a request built once, so every render
 * passes the same object.
 */
import { useSelector } from 'react-redux'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { bmtActions } from '#/flights/weeks/requests'
import { selectBMTCoinsPhoto } from '#/flights/weeks/selectors'

const load = request(bmtActions.FETCH_BMT_WEEKS, {}, noLoadingOverlay)

/** Loads the picture above the pages about orders. */
export function useCoinsPhoto() {
  const photo = useSelector(selectBMTCoinsPhoto)
  useLoad(photo, load)
  return photo
}
