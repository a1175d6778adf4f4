import { useDispatch } from 'react-redux'
import type { Career } from '#/careers/records'
import { careersActions } from '#/careers/requests'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { action } from '#/core/requests/requestType'

/** Opens the page of a career that was fetched elsewhere, already filled. */
export function useOpenCareer() {
  const dispatch = useDispatch()
  return (career: Career) => {
    dispatch(action(careersActions.ADD_CAREERS, { careers: [career] }))
    dispatch(navigate(NAV_ROUTES.CAREER_PAGE, { slug: career.slug }))
  }
}
