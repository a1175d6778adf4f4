import { useForm } from 'react-final-form'
import { useDispatch, useSelector } from 'react-redux'
import { confirmLeaving } from '#/components/form/useConfirmUnsavedChanges'
import { hasUnsavedChanges } from '#/core/forms/unsavedChanges'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES, TAB_ROUTES } from '#/core/navigation/routes'
import type { ProfileFormValues } from '#/profile/profileForm'
import { profileInitialValuesSelector } from '#/profile/selectors'

/** Opens the weight log. A weight entered there updates the editor's form. */
export function useOpenWeightLog() {
  const form = useForm<ProfileFormValues>()
  const dispatch = useDispatch()
  const saved = useSelector(profileInitialValuesSelector)
  return async () => {
    if (hasUnsavedChanges(form)) {
      if (!(await confirmLeaving())) return
      form.restart(saved ?? undefined)
    }
    dispatch(
      navigate(TAB_ROUTES.MENU_TAB, { screen: NAV_ROUTES.WEIGHT_TRACKING_PAGE, initial: false }),
    )
  }
}
