import { View } from 'react-native'
import { DismissPanel } from '#/auth/DismissPanel'
import { Section } from '#/auth/layout'
import { PanelButton, SectionPanel } from '#/auth/SectionPanel'
import { Heading } from '#/components/base/Heading'
import { Margin, Padding } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { fieldOf } from '#/components/form/Field'
import { Form } from '#/components/form/Form'
import { MAX_LENGTH } from '#/components/form/limits'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { composeValidators, numeric, required } from '#/components/form/validators'

interface Verification {
  verificationCode: string
}

const Field = fieldOf<Verification>()
const validCode = composeValidators<string>(required, numeric)

type VerifyEmailProps = {
  title: string
  /** The address that the code was sent to. */
  email: string | undefined
  /** The error of the last code. */
  error: unknown
  onVerify: (code: string) => void
  onResend: () => void
  onChangeEmail: () => void
  onDismiss: () => void
}

/** Verifies an email address by the code that was sent to it. */
export function VerifyEmail({
  title,
  email,
  error,
  onVerify,
  onResend,
  onChangeEmail,
  onDismiss,
}: VerifyEmailProps) {
  return (
    <Section>
      <DismissPanel onPress={onDismiss} />
      <SectionPanel title={title} error={error}>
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
            <Text tone="action" onPress={onChangeEmail}>
              Change
            </Text>
          </Text>
        </View>
        <Form<Verification> onSubmit={({ verificationCode }) => onVerify(verificationCode)}>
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
                <Text scale="s" tone="action" onPress={onResend}>
                  resend it.
                </Text>
              </Text>
              <PanelButton accessibilityLabel="Verify" disabled={pristine} onPress={handleSubmit}>
                Verify
              </PanelButton>
            </>
          )}
        </Form>
      </SectionPanel>
    </Section>
  )
}
