import { useForm, useFormState } from 'react-final-form'
import { useDispatch, useSelector } from 'react-redux'
import { SubmitButton } from '#/components/base/SubmitButton'
import { PanelFooter } from '#/components/panels/Panel'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { confirm } from '#/platform/confirm'
import { useAcceptPiiValidation } from '#/profile/edit/useAcceptPiiValidation'
import type { ProfileFormValues } from '#/profile/profileForm'
import { userActions } from '#/profile/requests'
import { loggedInUserSelector } from '#/profile/selectors'

type ProfileSaveButtonProps = {
  /** The career page to open after saving: both or none. */
  navigationCategory?: string
  navigationSlug?: string
}

/** Saves the changes of all tabs. */
export function ProfileSaveButton({
  navigationCategory: category,
  navigationSlug: slug,
}: ProfileSaveButtonProps) {
  const dispatch = useDispatch()
  const form = useForm<ProfileFormValues>()
  const { dirty, valid } = useFormState({ subscription: { dirty: true, valid: true } })
  const hasConfirmed = Boolean(useSelector(loggedInUserSelector)?.acceptedPiiVerificationAt)
  const { mutate: acceptPiiValidation } = useAcceptPiiValidation()

  function save() {
    const redirect =
      category && slug ? { route: NAV_ROUTES.CAREER_PAGE, category, slug } : undefined
    // Trims the field that still has the focus. Requests read the values from the form.
    void form.submit()
    const { values, dirtyFields } = form.getState()
    // The whole profile is saved once the new address has been verified.
    if (dirtyFields?.email && values.email)
      dispatch(request(userActions.CHANGE_USER_EMAIL, { email: values.email, redirect }))
    else dispatch(request(userActions.UPDATE_USER_DATA, { redirect }))
  }

  async function press() {
    if (!hasConfirmed) {
      if (!(await confirmCorrect())) return
      acceptPiiValidation()
    }
    save()
  }

  return (
    <PanelFooter>
      <SubmitButton
        accessibilityLabel="Save To My Profile Button"
        disabled={!dirty || !valid}
        onPress={press}
      >
        Save To My Profile
      </SubmitButton>
    </PanelFooter>
  )
}

async function confirmCorrect() {
  return confirm({
    title: 'Personal Information Verification',
    message: 'The information entered is correct to my knowledge.',
  })
}
