import { useState } from 'react'
import { useSelector } from 'react-redux'
import { DelayedLoadingView } from '#/components/base/LoadingView'
import { SubmitButton } from '#/components/base/SubmitButton'
import { VNForm } from '#/components/form/VNForm'
import { KeyboardScrollView } from '#/components/layout/KeyboardScrollView'
import { noLoadingOverlay } from '#/core/requests/request'
import { useSendRequest } from '#/core/requests/useSendRequest'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import {
  BilletCodeWarning,
  ShowMissingRankWarningBanner,
  StudentRecruiterWarning,
} from '#/leads/banners'
import { LeadFields, type LeadFormValues, useLeadDefaults } from '#/leads/form/LeadFields'
import { PellmarkQrCodeCard } from '#/leads/links/PellmarkQrCodeCard'
import { CaptureArea } from '#/leads/offline/CaptureArea'
import { RECRUITER_FORM } from '#/leads/records'
import { referralActions } from '#/leads/requests'
import { selectMayCreateLeads } from '#/leads/selectors'
import { keyboard } from '#/platform/keyboard'

type SentLead = LeadFormValues & { phoneNumber: string }

/** The lead form that also works offline: the prospect gets a text message once there is a network. */
export function TextFormPage() {
  const mayCreate = useSelector(selectMayCreateLeads)
  return (
    <ThemeProvider palette={LightPalette}>
      <BilletCodeWarning />
      <ShowMissingRankWarningBanner />
      <StudentRecruiterWarning />
      <CaptureArea>{mayCreate ? <TextForm /> : <PellmarkQrCodeCard />}</CaptureArea>
    </ThemeProvider>
  )
}

TextFormPage.navigationOptions = { title: 'Lead Form' }

function TextForm() {
  const sendRequest = useSendRequest()
  const [initialValues] = useState(useLeadDefaults())

  /** Until this settles the form ignores further presses, which would text the prospect again. */
  async function sendText(values: SentLead) {
    keyboard.dismiss()
    const lead = { ...values, fastTrack: true }
    const flags = { ...noLoadingOverlay, retryOnFail: true }
    await sendRequest(referralActions.SEND_MESSAGE_VIA_SMS, lead, flags)
  }

  return (
    <VNForm<LeadFormValues>
      id={RECRUITER_FORM}
      initialValues={initialValues}
      render={({ handleSubmit, submitting }) => (
        <>
          <KeyboardScrollView
            footer={
              <SubmitButton
                accessibilityLabel="Send Button"
                // The form has checked that there is a phone number.
                onPress={handleSubmit((values) => sendText(values as SentLead))}
              >
                Send
              </SubmitButton>
            }
          >
            <LeadFields />
          </KeyboardScrollView>
          {submitting ? <DelayedLoadingView /> : null}
        </>
      )}
    />
  )
}
