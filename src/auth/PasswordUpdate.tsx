import { useUpdatePassword } from '#/auth/useUpdatePassword'
import { Button } from '#/components/base/Button'
import { LoadingView } from '#/components/base/LoadingView'
import { fieldOf } from '#/components/form/Field'
import { MAX_LENGTH } from '#/components/form/limits'
import { PasswordInputBox } from '#/components/form/PasswordInputBox'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { useInputs } from '#/components/form/useInputs'
import { type FormContentProps, withVNForm } from '#/components/form/VNForm'
import {
  createAccountPassword,
  matches,
  notMatches,
  required,
  type Validator,
} from '#/components/form/validators'
import { KeyboardScrollView } from '#/components/layout/KeyboardScrollView'
import { lightNavigationOptions } from '#/components/navigation/options'
import { useInFront } from '#/components/navigation/useInFront'
import { authActions } from '#/core/auth/actions'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { LightPalette } from '#/design/palettes'
import { keyboard } from '#/platform/keyboard'

interface PasswordChange {
  oldPassword: string
  newPassword: string
  newPasswordConfirm: string
}

const Field = fieldOf<PasswordChange>()

type Rule = Validator<string | undefined, PasswordChange>

const isNew: Rule = (value, { oldPassword }) =>
  !value || value === oldPassword
    ? (required(value) ?? notMatches(oldPassword)(value))
    : createAccountPassword(value)

const isSameAgain: Rule = (value, { newPassword }) =>
  value && value === newPassword ? undefined : (required(value) ?? matches(newPassword)(value))

function Page({ form, handleSubmit }: FormContentProps<PasswordChange>) {
  const { update, isPending } = useUpdatePassword()
  const { openInFront } = useInFront()
  const submit = handleSubmit(({ oldPassword, newPassword }) => {
    keyboard.dismiss()
    const leave = () => {
      // Resets the form, so that leaving the page does not ask about unsaved changes.
      form.restart()
      openInFront(navigate(NAV_ROUTES.SETTINGS_PAGE))
    }
    update({ oldPassword, password: newPassword }, { onSuccess: leave })
  })
  const input = useInputs(['oldPassword', 'newPassword', 'newPasswordConfirm'], submit)

  return (
    <>
      <KeyboardScrollView style={{ backgroundColor: LightPalette.background.level0 }}>
        <Field
          name="oldPassword"
          component={RenderInputBox}
          secure
          label="OLD PASSWORD"
          accessibilityLabel="Old Password"
          validate={required}
          maxLength={MAX_LENGTH.STANDARD}
          {...input('oldPassword')}
        />
        <Field
          name="newPassword"
          component={PasswordInputBox}
          complexity
          formName={authActions.CHANGE_PASSWORD}
          label="NEW PASSWORD"
          accessibilityLabel="New Password"
          validate={isNew}
          textContentType="newPassword"
          maxLength={MAX_LENGTH.STANDARD}
          {...input('newPassword')}
        />
        <Field
          name="newPasswordConfirm"
          component={RenderInputBox}
          secure
          label="CONFIRM NEW PASSWORD"
          accessibilityLabel="Confirm New Password"
          validate={isSameAgain}
          textContentType="newPassword"
          autoComplete="new-password"
          maxLength={MAX_LENGTH.STANDARD}
          {...input('newPasswordConfirm')}
        />
        <Button appearance="rectangle" onPress={submit}>
          Update Password
        </Button>
      </KeyboardScrollView>
      {isPending ? <LoadingView accessibilityLabel="Navigating" /> : null}
    </>
  )
}

Page.navigationOptions = { ...lightNavigationOptions, title: 'Update Password' }

/** Changes the password after checking the old one. */
export const PasswordUpdate = withVNForm<PasswordChange>({ form: authActions.CHANGE_PASSWORD })(
  Page,
)
