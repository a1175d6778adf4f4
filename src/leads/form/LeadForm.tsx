import { useState } from 'react'
import { DelayedLoadingView } from '#/components/base/LoadingView'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Form } from '#/components/form/Form'
import { KeyboardScrollView } from '#/components/layout/KeyboardScrollView'
import { useInFront } from '#/components/navigation/useInFront'
import { ACTION } from '#/core/analytics/records'
import { useLogEvent } from '#/core/analytics/useLogEvent'
import { useSetFormById } from '#/core/forms/useSetFormById'
import { goBack } from '#/core/navigation/requests'
import type { OfflineQueueItem } from '#/core/offline/actions'
import { noLoadingOverlay } from '#/core/requests/request'
import { useSendRequest } from '#/core/requests/useSendRequest'
import { LeadFields, type LeadFormValues, useLeadDefaults } from '#/leads/form/LeadFields'
import { RefusedLeads } from '#/leads/form/RefusedLeads'
import { referralActions } from '#/leads/requests'
import { keyboard } from '#/platform/keyboard'

/**
 * Creates a fast-track lead, or queues it without a network. When it is refused, what was typed stays.
 */
export function LeadForm() {
  const { openInFront } = useInFront()
  const [initialValues] = useState(useLeadDefaults())
  const logEvent = useLogEvent()
  /** The refused lead that is being edited. */
  const [refused, setRefused] = useState<OfflineQueueItem>()
  const sendRequest = useSendRequest(refused?.id)

  /** Until this settles the form ignores further presses, which would create the lead again. */
  async function submitLead(values: LeadFormValues) {
    keyboard.dismiss()
    logEvent.mutate({ eventType: ACTION.CREATE_LEAD })
    // One that was texted is texted again.
    const type = (refused?.type ??
      referralActions.SUBMIT_LEAD) as typeof referralActions.SUBMIT_LEAD
    const flags = { ...noLoadingOverlay, retryOnFail: true }
    const { success, queuedOffline } = await sendRequest(type, values, flags)
    if (success || queuedOffline) openInFront(goBack())
  }

  return (
    <Form<LeadFormValues> initialValues={initialValues} onSubmit={submitLead}>
      {({ handleSubmit, submitting }) => (
        <>
          <RefusedLeads onEdit={setRefused} />
          <KeyboardScrollView
            footer={
              <SubmitButton accessibilityLabel="Send Button" onPress={handleSubmit}>
                Send
              </SubmitButton>
            }
          >
            <RegisteredLeadFields />
          </KeyboardScrollView>
          {submitting ? <DelayedLoadingView /> : null}
        </>
      )}
    </Form>
  )
}

/** The saga that sends the lead finds out whether it is still here when it is refused. */
function RegisteredLeadFields() {
  useSetFormById(referralActions.SUBMIT_LEAD)
  return <LeadFields />
}
