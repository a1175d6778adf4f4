import { useDispatch } from 'react-redux'
import { Section } from '#/auth/layout'
import { type NewPassword, NewPasswordFields } from '#/auth/NewPasswordFields'
import { PanelButton, SectionPanel } from '#/auth/SectionPanel'
import { useUpdatePassword } from '#/auth/useUpdatePassword'
import { LoadingView } from '#/components/base/LoadingView'
import { useInputs } from '#/components/form/useInputs'
import { type FormContentProps, withVNForm } from '#/components/form/VNForm'
import { Divider } from '#/components/lists/Divider'
import { PanelText } from '#/components/panels/Panel'
import { authActions } from '#/core/auth/actions'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { keyboard } from '#/platform/keyboard'
import { userActions } from '#/profile/requests'

function ResetForm({ form, handleSubmit }: FormContentProps<NewPassword>) {
  const dispatch = useDispatch()
  const { update, isPending } = useUpdatePassword()
  const submit = handleSubmit(({ password }) => {
    keyboard.dismiss()
    update(
      { password },
      {
        onSuccess: () => {
          form.restart()
          dispatch(request(authActions.SET_IS_TEMPORARY_PASSWORD, { isTemporaryPassword: false }))
          dispatch(navigate(NAV_ROUTES.USER_WELCOME_PAGE))
        },
      },
    )
  })
  const input = useInputs(['password', 'passwordConfirmation'], submit)

  return (
    <>
      <Section>
        <SectionPanel title="New Password">
          <PanelText scale="s">Enter a new password to complete your account recovery.</PanelText>
          <Divider />
          <NewPasswordFields formName={userActions.UPDATE_PASSWORD} input={input} />
          <PanelButton onPress={submit}>Update Password</PanelButton>
        </SectionPanel>
      </Section>
      {isPending ? <LoadingView accessibilityLabel="Navigating" /> : null}
    </>
  )
}

/** Replaces a temporary password, right after signing in with it. */
export const ResetTemporaryPassword = withVNForm<NewPassword>({
  form: userActions.UPDATE_PASSWORD,
  ignoreUnsavedChanges: true,
})(ResetForm)
