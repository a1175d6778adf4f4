/*
 * Renders the completed questionnaire for a guest who knows a flight number, then checks which
 * cards appear, in what order, and which of them report a link when pressed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { QuestionnaireCompletedContent } from '#/home/questionnaire/completed/QuestionnaireCompletedContent'

const follow = { text: "Follow your Corwen's journey through BMT", link: 'BMT' }
const refer = { text: 'Refer someone to the Valdren', link: 'REFERRAL', mustBeLoggedIn: true }
const connect = { text: 'Connect to your recruiter', link: 'CONNECT' }
/**
 * The card table has no entry for this text, so the step yields nothing.
 */
const unknown = { text: 'Take a walk', link: 'WALK' }

test('each step has its card, and the recruiter finder follows that of a known flight', async () => {
  const open = jest.fn()
  const steps = [follow, refer, connect, unknown].map((step) => ({ ...step, answerKey: 'family' }))
  await render(
    <QuestionnaireCompletedContent steps={steps} knowCorwenFlightNumber isGuest onOpen={open} />,
  )
  const cards = screen.getAllByLabelText(/, /)
  expect(cards.map(({ props }) => props.accessibilityLabel.split(',')[0])).toEqual([
    'Follow the BMT Experience',
    'Find a recruiter',
    'Refer a Friend [TOVAR]',
  ])
  for (const card of cards) await fireEvent.press(card)
  // The referral card is pressed too, but it needs a login and so reports nothing for a guest.
  expect(open.mock.calls).toEqual([['BMT'], ['FINDRECRUITER']])
})
