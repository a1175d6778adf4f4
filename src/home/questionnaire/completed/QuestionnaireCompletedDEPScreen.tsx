/*
 * Shows a fixed message in a centred column: the role request was received, approval may take
 * 24-48 hours, and the profile is to be completed after that. It takes no props and holds no
 * state, so it neither sends the request nor checks whether it was approved.
 */
import { StyleSheet, View } from 'react-native'
import { Clock } from '#/design/icons/Clock'
import { ThumbUp } from '#/design/icons/ThumbUp'
import { Spacing } from '#/design/tokens'
import { CompletedBody, CompletedSubtitle, CompletedTitle } from '#/home/questionnaire/parts'

/** For those who have requested the role of a recruiter. */
export const QuestionnaireCompletedDEPScreen = () => (
  <View style={styles.column}>
    <CompletedTitle>{"We've received your request"}</CompletedTitle>
    <CompletedBody>What to expect next:</CompletedBody>
    <Clock />
    <CompletedSubtitle>Your Pending Role</CompletedSubtitle>
    <CompletedBody>Please allow 24-48 hours for your role request to be approved.</CompletedBody>
    <ThumbUp />
    <CompletedSubtitle>Once approved</CompletedSubtitle>
    <CompletedBody>
      Please complete your Vantor profile to populate your new custom recruiter website.
    </CompletedBody>
  </View>
)

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: Spacing.m } })
