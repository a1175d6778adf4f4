/*
 * Congratulates the member on a finished training and offers the way back to the list of
 * trainings. It reads nothing from the store and saves nothing: the page of the training sends the
 * completion first and comes here only when that was saved or queued. For a queued one, the
 * message can therefore appear before the server knows of it.
 */
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Text } from '#/components/base/Text'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { Complete } from '#/design/icons/Complete'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { DEPPageContainer } from '#/training/kit/containers'

type Props = ScreenProps<typeof NAV_ROUTES.PROGRAM_TRAINING_COMPLETE_PAGE>

export function ProgramTrainingCompletePage({ route }: Props) {
  const dispatch = useDispatch()
  return (
    <DEPPageContainer>
      <View style={styles.column}>
        <Complete accessibilityLabel="Complete Icon" />
        <Text
          accessibilityRole="header"
          tone="contrast"
          weight="heading"
          scale="l"
          style={styles.heading}
        >
          Congratulations
        </Text>
        <Text style={styles.text}>{`You've completed ${route.params.title}.`}</Text>
      </View>
      <SubmitButton
        accessibilityLabel="Back to Training Button"
        onPress={() => dispatch(navigate(NAV_ROUTES.PROGRAM_TRAINING_LANDING_PAGE))}
      >
        BACK TO TRAINING
      </SubmitButton>
    </DEPPageContainer>
  )
}

// The header and the sentence on the page take the title from the same route parameter, so whoever
// opens this page must pass it.
ProgramTrainingCompletePage.navigationOptions = ({ route }: Props) => ({
  title: route.params.title,
  palette: LightPalette,
})

/**
 * The column takes all the height above the button, which centres the message there and keeps the
 * button at the bottom.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Spacing.m },
  heading: { marginTop: Spacing.xl, marginBottom: Spacing.m },
  text: { textAlign: 'center' },
})
