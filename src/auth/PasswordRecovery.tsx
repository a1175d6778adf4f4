import { useDispatch } from 'react-redux'
import { DismissPanel } from '#/auth/DismissPanel'
import { Section } from '#/auth/layout'
import { PanelButton, SectionPanel } from '#/auth/SectionPanel'
import { useDismiss } from '#/auth/useDismiss'
import { fieldOf } from '#/components/form/Field'
import { MAX_LENGTH } from '#/components/form/limits'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { useInputs } from '#/components/form/useInputs'
import { type FormContentProps, withVNForm } from '#/components/form/VNForm'
import { composeValidators, email, required } from '#/components/form/validators'
import { Divider } from '#/components/lists/Divider'
import { PanelText } from '#/components/panels/Panel'
import { authActions } from '#/core/auth/actions'
import { request } from '#/core/requests/request'

interface Recovery {
  email: string
}

const Field = fieldOf<Recovery>()

function RecoveryForm({ handleSubmit }: FormContentProps<Recovery>) {
  const dispatch = useDispatch()
  const submit = handleSubmit((values) => {
    dispatch(request(authActions.RESET_PASSWORD, values))
  })
  const input = useInputs(['email'], submit)
  return (
    <Section>
      <DismissPanel onPress={useDismiss()} />
      <SectionPanel title="Forgot Password">
        <PanelText scale="s">Enter the email address associated with your account.</PanelText>
        <Divider />
        <Field
          name="email"
          component={RenderInputBox}
          label="EMAIL"
          accessibilityLabel="Email"
          validate={composeValidators(required, email)}
          keyboardType="email-address"
          autoComplete="username"
          maxLength={MAX_LENGTH.STANDARD}
          {...input('email')}
        />
        <PanelButton onPress={submit}>Get a temporary password</PanelButton>
      </SectionPanel>
    </Section>
  )
}

/** Requests a temporary password by email. */
export const PasswordRecovery = withVNForm<Recovery>({
  form: authActions.RESET_PASSWORD,
  ignoreUnsavedChanges: true,
})(RecoveryForm)
