/*
 * Shows two or three fixed cards that do not depend on the answers: the BMT search, the recruiter
 * finder and, for a guest, the way to an account. Each press hands a link constant to `onOpen`, so
 * the caller decides how it is opened.
 */
import { StyleSheet, View } from 'react-native'
import { pictures } from '#/design/pictures'
import { Spacing } from '#/design/tokens'
import { LINK_TYPES } from '#/home/questionnaire/completed/openLink'
import { QuestionnaireCard } from '#/home/questionnaire/completed/QuestionnaireCard'
import { CompletedBody, CompletedTitle } from '#/home/questionnaire/parts'

interface QuestionnaireCompletedDefaultProps {
  /**
   * Decides only whether the account card appears; the other two can be pressed with or without a
   * login.
   */
  isGuest: boolean
  /**
   * Gets a value of `LINK_TYPES`, not a route, just as the content built from next steps does.
   */
  onOpen: (link: string) => void
}

/** For those who just look around, and those whose answers lead to no step of their own. */
export function QuestionnaireCompletedDefault({
  isGuest,
  onOpen,
}: QuestionnaireCompletedDefaultProps) {
  return (
    <View style={styles.column}>
      <CompletedTitle>Welcome to Vantor</CompletedTitle>
      <CompletedBody>{"Let's get started"}</CompletedBody>
      <QuestionnaireCard
        title="Follow the BMT Experience"
        subTitle="See photos of basic military training"
        imageSrc={pictures.bmtMarch}
        onPress={() => onOpen(LINK_TYPES.BMT)}
      />
      <QuestionnaireCard
        title="Find a recruiter"
        subTitle="Locate a recruiter near you"
        imageSrc={pictures.findRecruiter}
        onPress={() => onOpen(LINK_TYPES.FIND_RECRUITER)}
      />
      {isGuest && (
        <QuestionnaireCard
          title="Create an Account"
          subTitle="Receive a Tailored App Experience"
          imageSrc={pictures.createAccount}
          onPress={() => onOpen(LINK_TYPES.LOGIN)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: Spacing.m } })
