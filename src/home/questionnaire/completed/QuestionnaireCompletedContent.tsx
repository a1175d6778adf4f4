/*
 * Turns the next steps it is given into cards, keeping their order. The text of a step is the key
 * into a fixed table of titles and pictures, while its link goes to `onOpen` when the card is
 * pressed. Being a guest and knowing the flight number change which cards appear and which of them
 * can be pressed.
 */
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { pictures } from '#/design/pictures'
import { Spacing } from '#/design/tokens'
import { LINK_TYPES } from '#/home/questionnaire/completed/openLink'
import { QuestionnaireCard } from '#/home/questionnaire/completed/QuestionnaireCard'
import { CompletedBody, CompletedTitle } from '#/home/questionnaire/parts'
import type { QuestionnaireNextStep } from '#/home/questionnaire/slice'

/** The texts by which the content names its next steps. */
const nextStepActions = {
  FOLLOW_BMT: "Follow your Corwen's journey through BMT",
  REFER_TO_VALDREN: 'Refer someone to the Valdren',
  CREATE_ACCOUNT: 'Create an account',
  EXPLORE_TRAINING: 'Explore the Awaiting Training Program',
  CONNECT_TO_RECRUITER: 'Connect to your recruiter',
} as const

const { FOLLOW_BMT, CONNECT_TO_RECRUITER } = nextStepActions

/**
 * Keyed by the exact text of a step: a text that differs in a single character finds no card, and
 * its step is dropped. `onPress` is left out here because it depends on the step and the user.
 */
const cards = new Map<string, Omit<Parameters<typeof QuestionnaireCard>[0], 'onPress'>>([
  [
    nextStepActions.REFER_TO_VALDREN,
    {
      title: 'Refer a Friend [TOVAR]',
      subTitle: 'Receive Decorations or Promotions Through Recruiting Referrals',
      imageSrc: pictures.referral,
    },
  ],
  [
    nextStepActions.CREATE_ACCOUNT,
    {
      title: 'Create an Account',
      subTitle: 'Receive a Tailored App Experience',
      imageSrc: pictures.createAccount,
    },
  ],
  [
    nextStepActions.EXPLORE_TRAINING,
    {
      title: 'Explore the Awaiting Training Program',
      subTitle: 'Come prepared for basic training',
      imageSrc: pictures.awaitingTraining,
    },
  ],
  [
    CONNECT_TO_RECRUITER,
    {
      title: 'Connect with your Recruiter',
      subTitle: 'Connect in app',
      imageSrc: pictures.connectRecruiter,
    },
  ],
  [
    FOLLOW_BMT,
    {
      title: 'Follow the BMT Experience',
      subTitle: 'See Photos of Basic Military Training',
      imageSrc: pictures.bmtMarch,
    },
  ],
])

interface QuestionnaireCompletedContentProps {
  steps: readonly QuestionnaireNextStep[]
  knowCorwenFlightNumber: boolean
  isGuest: boolean
  /**
   * Receives the step's own link, or that of the recruiter finder for the card added after the BMT
   * one.
   */
  onOpen: (link: string) => void
}

/** One card for each step that the answers lead to. */
export function QuestionnaireCompletedContent({
  steps,
  knowCorwenFlightNumber,
  isGuest,
  onOpen,
}: QuestionnaireCompletedContentProps) {
  // Only the first step counts: the hint about the flight number is not shown when the BMT step
  // comes second. With no steps at all the comparison is false and the general text appears.
  const needsFlightNumber = steps[0]?.text === FOLLOW_BMT && !knowCorwenFlightNumber
  return (
    <View style={styles.column}>
      <CompletedTitle>Welcome to Vantor</CompletedTitle>
      <CompletedBody>
        {needsFlightNumber
          ? "Once you know your Corwen's flight number you can search for it here and follow their journey through BMT"
          : "Let's get started"}
      </CompletedBody>
      {steps.map(({ text, link, mustBeLoggedIn, answerKey }) => {
        const card = cards.get(text)
        // Connecting to a recruiter is hidden from guests even if the step does not ask for a
        // login.
        if (!card || (text === CONNECT_TO_RECRUITER && isGuest)) return null
        // Without a link, or for a guest where a login is needed, the card still appears but gets
        // no `onPress`.
        const canOpen = link && !(mustBeLoggedIn && isGuest)
        return (
          <Fragment key={`${answerKey} ${text}`}>
            <QuestionnaireCard {...card} onPress={canOpen ? () => onOpen(link) : undefined} />
            {text === FOLLOW_BMT && knowCorwenFlightNumber && (
              <QuestionnaireCard
                title="Find a recruiter"
                subTitle="Locate a Recruiter Near You"
                imageSrc={pictures.findRecruiter}
                onPress={() => onOpen(LINK_TYPES.FIND_RECRUITER)}
              />
            )}
          </Fragment>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: Spacing.m } })
