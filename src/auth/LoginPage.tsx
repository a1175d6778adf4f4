import { useDispatch, useSelector } from 'react-redux'
import { DismissPanel } from '#/auth/DismissPanel'
import { Section } from '#/auth/layout'
import { PanelButton, SectionPanel } from '#/auth/SectionPanel'
import { useDismiss } from '#/auth/useDismiss'
import { Button } from '#/components/base/Button'
import { fieldOf } from '#/components/form/Field'
import { MAX_LENGTH } from '#/components/form/limits'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { useInputs } from '#/components/form/useInputs'
import { type FormContentProps, withVNForm } from '#/components/form/VNForm'
import { required } from '#/components/form/validators'
import { authActions, type Credentials } from '#/core/auth/actions'
import { selectAuthErrors, selectLocalRefreshToken } from '#/core/auth/selectors'
import { removeError } from '#/core/common/actions'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { Fingerprint } from '#/design/icons/Fingerprint'
import { IconSizes } from '#/design/tokens'

const Field = fieldOf<Credentials>()

function Login({ handleSubmit }: FormContentProps<Credentials>) {
  const dispatch = useDispatch()
  const dismiss = useDismiss()
  const error = useSelector(selectAuthErrors)
  const hasDeviceLogin = Boolean(useSelector(selectLocalRefreshToken))
  const submit = handleSubmit(() => {
    dispatch(request(authActions.LOGIN_LOCAL))
  })
  const input = useInputs(['email', 'password'], submit)

  return (
    <Section>
      <DismissPanel
        onPress={() => {
          dispatch(removeError(authActions.LOGIN_LOCAL))
          dismiss()
        }}
      />
      <SectionPanel title="Login" error={error} style={{ minHeight: 0 }}>
        <Field
          name="email"
          component={RenderInputBox}
          label="EMAIL"
          accessibilityLabel="Log In Email Address"
          validate={required}
          keyboardType="email-address"
          autoComplete="username"
          maxLength={MAX_LENGTH.STANDARD}
          {...input('email')}
        />
        <Field
          name="password"
          component={RenderInputBox}
          secure
          toggleVisibility
          label="PASSWORD"
          accessibilityLabel="Log In Password"
          validate={required}
          maxLength={MAX_LENGTH.STANDARD}
          {...input('password')}
        />
        <PanelButton accessibilityLabel="Log In Button" onPress={submit}>
          Log In
        </PanelButton>
      </SectionPanel>
      {hasDeviceLogin ? (
        <Button
          variant="ghost"
          tone="subtle"
          accessibilityLabel="Log In With Device Authentication"
          onPress={() =>
            dispatch(request(authActions.LOGIN_WITH_BIOMETRICS, undefined, noLoadingOverlay))
          }
        >
          <Fingerprint size={IconSizes.l} tone="subtle" />
        </Button>
      ) : null}
      <Button
        variant="ghost"
        tone="subtle"
        onPress={() => dispatch(navigate(NAV_ROUTES.PASSWORD_RECOVERY_PAGE))}
      >
        Forgot Password?
      </Button>
    </Section>
  )
}

export const LoginPage = withVNForm<Credentials>({
  form: authActions.LOGIN_LOCAL,
  ignoreUnsavedChanges: true,
})(Login)
