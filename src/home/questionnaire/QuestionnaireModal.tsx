/*
 * Runs the questionnaire in two layers. The outer one makes sure that there are questions and sets
 * up the form; the inner one holds a `Flow` value, shows its current question and replaces the
 * value when the user continues or goes back. Answers stay in the form until the modal closes or a
 * next step opens, and are then sent with `SET_APP_QUESTION_ANSWERS`. Once the flow is completed,
 * the same frame shows the next steps instead of a question.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { CornerButton } from '#/components/base/CornerButton'
import { useIsFirstPress } from '#/components/base/useIsFirstPress'
import { PaginatedModalSection, PrimaryActionButton } from '#/components/dialogs/modalParts'
import { useFormValues } from '#/components/form/Form'
import { useConfirmUnsavedChanges } from '#/components/form/useConfirmUnsavedChanges'
import { type FormContentProps, VNForm } from '#/components/form/VNForm'
import { FieldScrollView } from '#/components/layout/FieldScrollView'
import { KeyboardAvoider } from '#/components/layout/KeyboardAvoider'
import { ProgressBar } from '#/components/layout/ProgressBar'
import { useCloseWhen } from '#/components/navigation/useCloseWhen'
import { ACTION, CATEGORY } from '#/core/analytics/records'
import { analyticsActions } from '#/core/analytics/requests'
import { isSameValue } from '#/core/forms/refreshForm'
import { goBack } from '#/core/navigation/requests'
import { request } from '#/core/requests/request'
import type { RootState } from '#/core/store/state'
import { Back } from '#/design/icons/Back'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { flightActions } from '#/flights/requests'
import { QuestionnaireCompleted } from '#/home/questionnaire/completed/QuestionnaireCompleted'
import { FullScreenModal } from '#/home/questionnaire/FullScreenModal'
import {
  continueFlow,
  type Flow,
  goBackInFlow,
  isAnswered,
  progressOf,
  startFlow,
  stateOf,
} from '#/home/questionnaire/flow'
import { QuestionInput } from '#/home/questionnaire/inputs/QuestionInput'
import { QuestionTitle } from '#/home/questionnaire/parts'
import {
  type AppQuestion,
  appQuestionsActions,
  type QuestionnaireAnswers,
  ROLE_SPECIAL_ANSWER_KEY,
} from '#/home/questionnaire/slice'
import { alert } from '#/platform/alert'
import { loggedInUserSelector } from '#/profile/selectors'

const { SET_APP_QUESTION_ANSWERS } = appQuestionsActions

/** Asks who the user is, one question at a time, and ends in what they can do next. */
export function QuestionnaireModal() {
  const dispatch = useDispatch()
  // Stored answers refill the form only together with a saved questionnaire state; without one the
  // form starts empty.
  const { questionnaireState, answers, initialQuestions } = useSelector(
    (state: RootState) => state.appQuestions,
  )
  // Answers are stored while the modal closes, and must not refill the form then.
  const [initialValues] = useState(questionnaireState ? answers : {})
  const isLoaded = initialQuestions.length > 0
  // With no questions there is nothing to ask, so the modal is told to close, and the `null`
  // further down keeps the form from being built in the meantime.
  useCloseWhen(!isLoaded)
  useEffect(() => {
    const started = { action: ACTION.ON_BOARDING_STARTED, label: ACTION.ON_BOARDING_STARTED }
    dispatch(request(analyticsActions.LOG_EVENT, { category: CATEGORY.ON_BOARDING, ...started }))
    dispatch(request(flightActions.FETCH_RECENTLY_UPDATED_FLIGHTS))
  }, [dispatch])
  if (!isLoaded) return null
  return (
    <VNForm<QuestionnaireAnswers>
      id={SET_APP_QUESTION_ANSWERS}
      ignoreUnsavedChanges
      initialValues={initialValues}
      render={(form) => <Questions {...form} initialValues={initialValues} />}
    />
  )
}

type QuestionsProps = FormContentProps<QuestionnaireAnswers> & {
  initialValues: QuestionnaireAnswers
}

/**
 * `initialValues` is passed along because the check for unsaved changes compares the current
 * answers with it.
 */
function Questions({ invalid, handleSubmit, initialValues }: QuestionsProps) {
  const dispatch = useDispatch()
  const answers = useFormValues<QuestionnaireAnswers>()
  const user = useSelector(loggedInUserSelector)
  const loaded = useSelector((state: RootState) => state.appQuestions)
  // The initializer runs for the first state only, so storing answers later does not restart the
  // flow.
  const [flow, setFlow] = useState<Flow>(() => startFlow(loaded, loaded.questionnaireState))
  // One guard serves both Continue and Done: a press that it rejects neither moves the flow on nor
  // closes the modal.
  const isFirstPress = useIsFirstPress()
  const { questionnaireCompleted, currentQuestionIndex } = flow
  // Undefined once the flow is completed, which switches the title, the body and the footer to
  // their closing versions.
  const question = questionnaireCompleted ? undefined : flow.questions[currentQuestionIndex]
  // Answers to earlier questions are stored whichever way the modal closes.
  const shownFields = question ? fieldsOf(question) : []
  // Only the fields on screen count: with the third question shown, a changed answer to the first
  // makes no difference. After completion the list is empty, and `every` gives true for it, so
  // nothing counts as changed.
  useConfirmUnsavedChanges(
    shownFields.every((name) => isSameValue(answers[name], initialValues[name])),
  )

  // Called without an argument, as `onLeave` does, it sends the answers and the completed flag but
  // no `questionnaireState`; `close` adds that one.
  const store = (state = {}) =>
    dispatch(request(SET_APP_QUESTION_ANSWERS, { answers, questionnaireCompleted, ...state }))
  function close() {
    // `stateOf` turns the flow into the kind of value that `startFlow` takes when the modal opens.
    store({ questionnaireState: stateOf(flow) })
    dispatch(goBack())
  }
  // The parameters hide the outer names on purpose of type and value: the question is certain to
  // exist here, and the answers are those that `handleSubmit` passes on.
  function goOn(question: AppQuestion, answers: QuestionnaireAnswers) {
    if (!isFirstPress()) return
    const { key } = question
    const answer = answers[key]
    // Comes before the event and the flow change, so an answer that needs a login is neither
    // logged nor accepted while nobody is logged in.
    if (answer === ROLE_SPECIAL_ANSWER_KEY && !user) {
      void alert.show(logInFirst)
      return
    }
    // For a question with the key `role` and the answer `x` this gives `QUESTION_role` and
    // `ANSWER_x`; an optional question left blank gives `ANSWER_`.
    const answered = { label: `QUESTION_${key}`, value: `ANSWER_${answer ?? ''}` }
    dispatch(
      request(analyticsActions.LOG_EVENT, {
        category: CATEGORY.ON_BOARDING,
        action: ACTION.ON_BOARDING_ANSWERED,
        ...answered,
      }),
    )
    // The new question also changes the key of the scroll view, so each question begins at its
    // top.
    setFlow(continueFlow(flow, answers, loaded, user))
  }

  // A required question without an answer shows no Continue button at all, while one with an
  // invalid answer shows it disabled. Back appears from index 1 on.
  return (
    <FullScreenModal onClose={close}>
      <KeyboardAvoider style={styles.fill}>
        {currentQuestionIndex > 0 && (
          <CornerButton
            accessibilityLabel="Back"
            style={styles.back}
            onPress={() => setFlow(goBackInFlow(flow))}
          >
            <Back size={25} />
          </CornerButton>
        )}
        <QuestionTitle accessibilityRole="header">
          {question?.title ?? 'Questionnaire Completed'}
        </QuestionTitle>
        <ProgressBar progress={progressOf(flow)} unfilledColor={LightPalette.background.level1} />
        <FieldScrollView key={question?.key} contentContainerStyle={styles.body}>
          {question ? (
            <QuestionInput question={question} />
          ) : (
            <QuestionnaireCompleted questions={flow.questions} answers={answers} onLeave={store} />
          )}
        </FieldScrollView>
        {question ? (
          isAnswered(question, answers) || !question.required ? (
            <View style={styles.footer}>
              <Button
                appearance="rectangle"
                disabled={invalid}
                onPress={handleSubmit((values) => goOn(question, values))}
              >
                Continue
              </Button>
            </View>
          ) : null
        ) : (
          <PaginatedModalSection padded>
            <PrimaryActionButton onPress={() => isFirstPress() && close()}>
              Done
            </PrimaryActionButton>
          </PaginatedModalSection>
        )}
      </KeyboardAvoider>
    </FullScreenModal>
  )
}

/**
 * A text question has one form field per option: options with the values `first` and `last` give
 * those two names. Other types keep their answer under the question's own key. A text question
 * without options has no fields and so never counts as changed.
 */
const fieldsOf = ({ key, type, options = [] }: AppQuestion) =>
  type === 'text-input' ? options.map(({ value }) => value) : [key]

const logInFirst = {
  title: 'Log In',
  message: 'Please Log in or Create an Account to continue',
  buttons: [{ text: 'Dismiss' }],
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  back: { position: 'absolute', top: 0, left: 0, zIndex: 1 },
  body: { flexGrow: 1, padding: Spacing.m },
  footer: { paddingTop: Spacing.s },
})
