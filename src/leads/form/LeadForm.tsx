import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { LoadingView } from '#/components/base/LoadingView'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Form } from '#/components/form/Form'
import { KeyboardScrollView } from '#/components/layout/KeyboardScrollView'
import { useInFront } from '#/components/navigation/useInFront'
import { ACTION } from '#/core/analytics/records'
import { useLogEvent } from '#/core/analytics/useLogEvent'
import { successToast } from '#/core/common/actions'
import { goBack } from '#/core/navigation/requests'
import { noLoadingOverlay } from '#/core/requests/request'
import { useSendRequest } from '#/core/requests/useSendRequest'
import { LeadFields, type LeadFormValues, useLeadDefaults } from '#/leads/form/LeadFields'
import { referralActions } from '#/leads/requests'
import { keyboard } from '#/platform/keyboard'

/**
 * Creates a fast-track lead, or queues it without a network. When it is refused, what was typed stays.
 */
export function LeadForm() {
  const dispatch = useDispatch()
  const { openInFront } = useInFront()
  const [initialValues] = useState(useLeadDefaults())
  const logEvent = useLogEvent()
  const sendRequest = useSendRequest()

  /** Until this settles the form ignores further presses, which would create the lead again. */
  async function submitLead(values: LeadFormValues) {
    keyboard.dismiss()
    logEvent.mutate({ eventType: ACTION.CREATE_LEAD })
    const { success, queuedOffline } = await sendRequest(
      referralActions.SUBMIT_LEAD,
      values,
      noLoadingOverlay,
    )
    if (queuedOffline)
      dispatch(successToast('Added to Queue', 'The lead will be created when you are online'))
    if (success || queuedOffline) openInFront(goBack())
  }

  return (
    <Form<LeadFormValues> initialValues={initialValues} onSubmit={submitLead}>
      {({ handleSubmit, submitting }) => (
        <>
          <KeyboardScrollView>
            <LeadFields />
          </KeyboardScrollView>
          <SubmitButton accessibilityLabel="Send Button" onPress={handleSubmit}>
            Send
          </SubmitButton>
          {submitting ? <LoadingView accessibilityLabel="Navigating" /> : null}
        </>
      )}
    </Form>
  )
}
