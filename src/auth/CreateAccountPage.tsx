import { useEffect, useRef } from 'react'
import type { ScrollViewInstance } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { CheckboxGroupLabel } from '#/auth/CheckboxGroupLabel'
import { DismissPanel } from '#/auth/DismissPanel'
import { Section } from '#/auth/layout'
import { NewPasswordFields } from '#/auth/NewPasswordFields'
import { PanelButton, SectionPanel } from '#/auth/SectionPanel'
import { useDismiss } from '#/auth/useDismiss'
import { Button } from '#/components/base/Button'
import { RenderCheckbox } from '#/components/form/Checkbox'
import { fieldOf } from '#/components/form/Field'
import { Form } from '#/components/form/Form'
import { MAX_LENGTH } from '#/components/form/limits'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { NAME } from '#/components/form/textProps'
import { useInputs } from '#/components/form/useInputs'
import { composeValidators, email, required, requiredTrue } from '#/components/form/validators'
import { type AccountForm, authActions } from '#/core/auth/actions'
import { selectSaveAccountCreationDetailsAndSendVerificationErrors } from '#/core/auth/selectors'
import { removeError } from '#/core/common/actions'
import { config } from '#/core/config/config'
import { HttpFailure } from '#/core/http/HttpFailure'
import { handleOpenLink } from '#/core/links/links'
import { request } from '#/core/requests/request'

const { SAVE_ACCOUNT_DETAILS_AND_SEND_VERIFICATION: SEND_CODE } = authActions

export function CreateAccountPage() {
  const dispatch = useDispatch()
  const dismiss = useDismiss()
  const scrollView = useRef<ScrollViewInstance>(null)
  const error = useSelector(selectSaveAccountCreationDetailsAndSendVerificationErrors)

  // Clears the error of an earlier visit.
  useEffect(() => {
    dispatch(removeError(SEND_CODE))
  }, [dispatch])

  // Scrolls to the error banner, which is above the button.
  useEffect(() => {
    if (error) scrollView.current?.scrollTo({ y: 0 })
  }, [error])

  return (
    <Section scrollViewRef={scrollView}>
      <DismissPanel onPress={dismiss} />
      <SectionPanel title="New Account Setup" error={error && reasonOf(error)}>
        <Form<AccountForm>
          onSubmit={(accountForm) => {
            dispatch(request(SEND_CODE, { accountForm }))
          }}
        >
          {({ handleSubmit }) => <AccountFields submit={handleSubmit} />}
        </Form>
      </SectionPanel>
      <Button
        variant="ghost"
        tone="subtle"
        accessibilityLabel="Privacy Policy Terms And Conditions"
        onPress={() => handleOpenLink(`${config.urls.siteUrl}/privacyPolicy`)}
      >
        Privacy Policy / Terms and Conditions
      </Button>
    </Section>
  )
}

function reasonOf(error: unknown) {
  const answer = error instanceof HttpFailure ? error.response?.data : undefined
  const isTaken = (answer as { type?: unknown } | null | undefined)?.type === 'CONFLICT'
  return isTaken ? 'A user with that email already exists' : 'Unable to create account'
}

const Field = fieldOf<AccountForm>()

function AccountFields({ submit }: { submit: () => void }) {
  const input = useInputs(
    ['firstName', 'lastName', 'email', 'password', 'passwordConfirmation'],
    submit,
  )
  return (
    <>
      <Field
        component={RenderInputBox}
        {...NAME}
        name="firstName"
        label="FIRST NAME"
        accessibilityLabel="First Name"
        validate={required}
        autoComplete="given-name"
        autoCapitalize="words"
        {...input('firstName')}
      />
      <Field
        component={RenderInputBox}
        {...NAME}
        name="lastName"
        label="LAST NAME"
        accessibilityLabel="Last Name"
        validate={required}
        autoComplete="family-name"
        autoCapitalize="words"
        {...input('lastName')}
      />
      <Field
        component={RenderInputBox}
        maxLength={MAX_LENGTH.STANDARD}
        name="email"
        label="EMAIL"
        accessibilityLabel="Email"
        validate={composeValidators(required, email)}
        keyboardType="email-address"
        {...input('email')}
      />
      <NewPasswordFields formName="createAccount" input={input} />
      <CheckboxGroupLabel>{'Age verification'}</CheckboxGroupLabel>
      <Field
        name="hasVerifiedAge"
        component={RenderCheckbox}
        wrapped
        label="I am 13 years old or older"
        validate={requiredTrue}
      />
      <CheckboxGroupLabel>{'Terms & Conditions'}</CheckboxGroupLabel>
      <Field
        name="hasAcceptedPolicy"
        component={RenderCheckbox}
        wrapped
        label="I have read & agree"
        validate={requiredTrue}
      />
      <PanelButton accessibilityLabel="Continue" onPress={submit}>
        Continue
      </PanelButton>
    </>
  )
}
