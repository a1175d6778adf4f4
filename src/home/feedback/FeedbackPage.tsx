/*
 * Offers a form with a type and a message, and sends both in a `SUBMIT_FEEDBACK` request with the
 * user's address added. Someone who isn't logged in can send feedback too, but sees a note above
 * the fields with a button that leads to the log-in screens. The submit button appears only while
 * the form is valid. Emptying the form and leaving the page are left to the saga that handles the
 * request.
 */
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { DelayedLoadingView } from '#/components/base/LoadingView'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Text } from '#/components/base/Text'
import { fieldOf } from '#/components/form/Field'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { SelectRender } from '#/components/form/Select'
import { VNForm } from '#/components/form/VNForm'
import { composeValidators, maxCharacterLimit, required } from '#/components/form/validators'
import { FieldScrollView } from '#/components/layout/FieldScrollView'
import { NavigationAwareKeyboardAvoidingView } from '#/components/layout/NavigationAwareKeyboardAvoidingView'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES, STACK_ROUTES } from '#/core/navigation/routes'
import { noLoadingOverlay } from '#/core/requests/request'
import { useSendRequest } from '#/core/requests/useSendRequest'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { type Feedback, feedbackActions } from '#/home/feedback/requests'
import { loggedInUserSelector } from '#/profile/selectors'

/**
 * Names both the request and the form: the saga finds the form by this id to empty it, so the two
 * must stay the same.
 */
const { SUBMIT_FEEDBACK } = feedbackActions

const Field = fieldOf<Feedback>()

/**
 * Shared by the validator and the field's character count, so that the two agree.
 */
const MAX_MESSAGE = 230
/**
 * Built once outside the component, so the field gets the same validator function on every render.
 */
const message = composeValidators(required, maxCharacterLimit(MAX_MESSAGE))

/**
 * The saga puts these values into the report and into the toast, where "issue" gives "Your issue
 * has been sent.", so they have to read well in a sentence.
 */
const types = [
  { label: 'Suggestion', value: 'suggestion' },
  { label: 'Issue', value: 'issue' },
  { label: 'Question', value: 'question' },
]

/** A message to the makers of the app. */
export function FeedbackPage() {
  const dispatch = useDispatch()
  const sendRequest = useSendRequest()
  const user = useSelector(loggedInUserSelector)
  // The page to open is nested in the auth stack, so it is given as the `screen` of that stack.
  const logIn = () =>
    dispatch(navigate(STACK_ROUTES.AUTH_STACK, { screen: NAV_ROUTES.CONFIRM_NO_AUTH_PAGE }))
  return (
    <VNForm<Feedback>
      id={SUBMIT_FEEDBACK}
      ignoreUnsavedChanges
      render={({ valid, submitting, handleSubmit }) => (
        <NavigationAwareKeyboardAvoidingView style={styles.page}>
          <FieldScrollView>
            {!user && (
              <View style={styles.note}>
                <Text style={styles.noteText}>
                  We appreciate your feedback. In order to receive a response, you will need an
                  account.
                </Text>
                <Button onPress={logIn}>Log In or Create An Account</Button>
              </View>
            )}
            <Field
              name="type"
              component={SelectRender}
              label="Feedback Type"
              placeholder="Select Feedback Type"
              placeholderTextColor="nonessential"
              items={types}
              validate={required}
            />
            <Field
              name="message"
              component={RenderInputBox}
              label="FEEDBACK"
              accessibilityLabel="Feedback"
              multiline
              numberOfLines={6}
              autoCapitalize="sentences"
              showCharacterCount
              maxCharacterCount={MAX_MESSAGE}
              validate={message}
            />
          </FieldScrollView>
          {valid && (
            <SubmitButton
              onPress={handleSubmit(async (feedback) => {
                // The address is added when the user submits, and is undefined without a user; the
                // saga then reports the message as 'not-logged-in' and opens the menu instead of
                // going back.
                const sent = { ...feedback, email: user?.email }
                // Awaited, so that the handler doesn't end before the sending does. `retryOnFail`
                // lets feedback that can't be sent now wait in the offline queue, and the overlay
                // is off because the page shows a loading view of its own.
                await sendRequest(SUBMIT_FEEDBACK, sent, { ...noLoadingOverlay, retryOnFail: true })
              })}
            >
              Submit Feedback
            </SubmitButton>
          )}
          {submitting ? <DelayedLoadingView /> : null}
        </NavigationAwareKeyboardAvoidingView>
      )}
    />
  )
}

FeedbackPage.navigationOptions = { title: 'Submit Feedback', palette: LightPalette }

const styles = StyleSheet.create({
  page: { backgroundColor: LightPalette.background.level0 },
  note: { padding: Spacing.m, gap: Spacing.m },
  noteText: { textAlign: 'center' },
})
