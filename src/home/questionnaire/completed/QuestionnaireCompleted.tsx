import { useDispatch, useSelector } from 'react-redux'
import { goBack } from '#/core/navigation/requests'
import { openLink } from '#/home/questionnaire/completed/openLink'
import { QuestionnaireCompletedContent } from '#/home/questionnaire/completed/QuestionnaireCompletedContent'
import { QuestionnaireCompletedDEPScreen } from '#/home/questionnaire/completed/QuestionnaireCompletedDEPScreen'
import { QuestionnaireCompletedDefault } from '#/home/questionnaire/completed/QuestionnaireCompletedDefault'
import { nextStepsOf } from '#/home/questionnaire/flow'
import {
  type AppQuestion,
  KNOWS_FLIGHT_QUESTION_KEY,
  type QuestionnaireAnswers,
  ROLE_JUST_LOOKING_ANSWER_KEY,
  ROLE_QUESTION_KEY,
  ROLE_SPECIAL_ANSWER_KEY,
} from '#/home/questionnaire/slice'
import { loggedInUserSelector } from '#/profile/selectors'

interface QuestionnaireCompletedProps {
  questions: readonly AppQuestion[]
  answers: QuestionnaireAnswers
  /** Runs before another screen opens. */
  onLeave: () => void
}

/** What follows the questions, depending on the role that the user has chosen. */
export function QuestionnaireCompleted({
  questions,
  answers,
  onLeave,
}: QuestionnaireCompletedProps) {
  const dispatch = useDispatch()
  const user = useSelector(loggedInUserSelector)
  const open = (link: string) => {
    onLeave()
    const target = openLink(link)
    if (!target) return
    // The login opens on top of modals, and Back would lead to the questionnaire again.
    dispatch(goBack())
    dispatch(target)
  }
  const role = answers[ROLE_QUESTION_KEY]
  if (role === ROLE_SPECIAL_ANSWER_KEY) return <QuestionnaireCompletedDEPScreen />
  const steps = nextStepsOf(questions, answers, user)
  // Without a step, "Let's get started" would stand over an empty page.
  if (role === ROLE_JUST_LOOKING_ANSWER_KEY || steps.length === 0)
    return <QuestionnaireCompletedDefault isGuest={!user} onOpen={open} />
  return (
    <QuestionnaireCompletedContent
      steps={steps}
      knowCorwenFlightNumber={answers[KNOWS_FLIGHT_QUESTION_KEY] === 'yes'}
      isGuest={!user}
      onOpen={open}
    />
  )
}
