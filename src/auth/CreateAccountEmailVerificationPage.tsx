import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { ConfirmationModal } from '#/auth/ConfirmationModal'
import { DismissPanel } from '#/auth/DismissPanel'
import { Section, SectionPanel } from '#/auth/layout'
import { Button } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { Margin, Padding } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { fieldOf } from '#/components/form/Field'
import { Form } from '#/components/form/Form'
import { FormFailure } from '#/components/form/FormFailure'
import { MAX_LENGTH } from '#/components/form/limits'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { composeValidators, numeric, required } from '#/components/form/validators'
import { PanelFooter, PanelHead } from '#/components/lists/Panel'
import { authActions } from '#/core/auth/actions'
import {
  selectAccountCreationDetails,
  selectAuth,
  selectVerifyCreateAccountErrors,
} from '#/core/auth/selectors'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'

interface Verification {
  verificationCode: string
}

const Field = fieldOf<Verification>()

export function CreateAccountEmailVerificationPage() {
  const dispatch = useDispatch()
  const { email } = useSelector(selectAccountCreationDetails)
  const { showConfirmationModal } = useSelector(selectAuth)
  const error = useSelector(selectVerifyCreateAccountErrors)

  return (
    <>
      <Section>
        <DismissPanel onPress={() => dispatch(navigate(NAV_ROUTES.SPLASH_PAGE))} />
        <SectionPanel>
          <PanelHead>
            <Heading type="secondary">New Account Setup</Heading>
          </PanelHead>
          <FormFailure>{error ? String(error) : undefined}</FormFailure>
          <View style={Padding.all.m}>
            <Heading scale="l" style={Margin.bottom.m}>
              Verify your email address
            </Heading>
            <Text>
              We sent a 6-digit verification code to
              {email ? (
                <>
                  <Text weight="bold"> {email}</Text>
                  {'. '}
                </>
              ) : (
                ' '
              )}
              <Text
                tone="action"
                onPress={() => dispatch(navigate(NAV_ROUTES.CREATE_ACCOUNT_PAGE))}
              >
                Change
              </Text>
            </Text>
          </View>
          <Form<Verification>
            onSubmit={({ verificationCode }) => {
              dispatch(request(authActions.VERIFY_AND_CREATE_ACCOUNT, { verificationCode }))
            }}
          >
            {({ handleSubmit, pristine }) => (
              <>
                <Field
                  name="verificationCode"
                  component={RenderInputBox}
                  label="ENTER CODE"
                  accessibilityLabel="Enter Code"
                  validate={composeValidators(required, numeric)}
                  keyboardType="numeric"
                  autoComplete="one-time-code"
                  autoCapitalize="none"
                  maxLength={MAX_LENGTH.STANDARD}
                  onSubmitEditing={handleSubmit}
                />
                <Text scale="s" style={Padding.all.m}>
                  Didn't get the email? Check your spam/junk or{' '}
                  <Text
                    scale="s"
                    tone="action"
                    onPress={() => dispatch(request(authActions.CREATE_USER_EMAIL_VERIFICATION))}
                  >
                    resend it.
                  </Text>
                </Text>
                <PanelFooter>
                  <Button
                    appearance="roundedBottom"
                    accessibilityLabel="Verify"
                    disabled={pristine}
                    onPress={handleSubmit}
                  >
                    Verify
                  </Button>
                </PanelFooter>
              </>
            )}
          </Form>
        </SectionPanel>
      </Section>
      {showConfirmationModal ? (
        <ConfirmationModal
          dismissCallback={() => {
            dispatch(navigate(NAV_ROUTES.USER_WELCOME_PAGE))
            dispatch(request(authActions.SHOW_CONFIRMATION_MODAL, { showModal: false }))
          }}
        />
      ) : null}
    </>
  )
}
