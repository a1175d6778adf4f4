import { useNavigation } from '@react-navigation/core'
import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { LoadingView } from '#/components/base/LoadingView'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Form } from '#/components/form/Form'
import { KeyboardScrollView } from '#/components/layout/KeyboardScrollView'
import { ACTION } from '#/core/analytics/records'
import { useLogEvent } from '#/core/analytics/useLogEvent'
import { lead } from '#/core/api/operations/leads'
import { goBack } from '#/core/navigation/requests'
import { useBackendMutation } from '#/core/queries/backend'
import { LeadFields, type LeadFormValues, useLeadDefaults } from '#/leads/form/LeadFields'
import { keyboard } from '#/platform/keyboard'
import { loggedInUserIdSelector } from '#/profile/selectors'

/** Creates a fast-track lead. Without a network it says so and keeps what was typed. */
export function LeadForm() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const userId = useSelector(loggedInUserIdSelector)
  const [initialValues] = useState(useLeadDefaults())
  const logEvent = useLogEvent()
  const { mutateAsync } = useBackendMutation(
    ['createLead'],
    (backend, values: LeadFormValues) =>
      backend.post(lead, '/lead/leads', { ...values, fastTrack: true, userId }),
    {
      successToast: { title: 'Lead Created' },
      errorToast: {
        title: 'Lead Creation Error',
        description: 'There was an error when creating a lead. Please try again later.',
      },
      onSuccess() {
        // The user may have left the page while the request was running.
        if (navigation.isFocused()) dispatch(goBack())
      },
    },
  )

  /** Until this settles the form ignores further presses, which would create the lead again. */
  async function submitLead(values: LeadFormValues) {
    keyboard.dismiss()
    const created = mutateAsync(values)
    logEvent.mutate({ eventType: ACTION.CREATE_LEAD })
    await created.catch(() => undefined)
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
