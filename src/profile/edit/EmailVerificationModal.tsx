import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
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
import { navigate } from '#/core/navigation/requests'
import { type MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { DarkPalette, withOpacity } from '#/design/palettes'
import { userActions } from '#/profile/requests'
import { selectVerifyEmailErrors } from '#/profile/selectors'

interface Verification {
  verificationCode: string
}

const Field = fieldOf<Verification>()
const validCode = composeValidators<string>(required, numeric)

type Props = ScreenProps<(typeof MODAL_ROUTES)['EMAIL_VERIFICATION_MODAL']>

/** Lies over the profile editor until the code that was sent to a new address proves it. */
export function EmailVerificationModal({ route }: Props) {
  const { email, redirect } = route.params
  const dispatch = useDispatch()
  const error = useSelector(selectVerifyEmailErrors)
  const leave = () => dispatch(navigate(NAV_ROUTES.EDIT_PROFILE_PAGE))

  return (
    <View style={styles.backdrop}>
      <Section>
        <DismissPanel onPress={leave} />
        <SectionPanel>
          <PanelHead>
            <Heading type="secondary">Edit Account Details</Heading>
          </PanelHead>
          <FormFailure>{error ? String(error) : undefined}</FormFailure>
          <View style={Padding.all.m}>
            <Heading scale="l" style={Margin.bottom.m}>
              Verify your email address
            </Heading>
            <Text>
              We sent a 6-digit verification code to
              <Text weight="bold"> {email}</Text>
              {'. '}
              <Text tone="action" onPress={leave}>
                Change
              </Text>
            </Text>
          </View>
          <Form<Verification>
            onSubmit={({ verificationCode }) => {
              dispatch(
                request(userActions.VERIFY_USER_EMAIL_CHANGE, {
                  email,
                  verificationCode,
                  redirect,
                }),
              )
            }}
          >
            {({ handleSubmit, pristine }) => (
              <>
                <Field
                  name="verificationCode"
                  component={RenderInputBox}
                  label="ENTER CODE"
                  accessibilityLabel="Enter Code"
                  validate={validCode}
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
                    onPress={() => dispatch(request(userActions.CHANGE_USER_EMAIL, { email }))}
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
    </View>
  )
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: withOpacity(DarkPalette.background.level0, 0.8) },
})
