/*
 * Congratulates the user on a finished routine and leads back to its program. Everything shown
 * comes from the route, so the page doesn't wait for the completion to be saved. The button and
 * the back action take the same way out.
 */
import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { Heading } from '#/components/base/Heading'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Text } from '#/components/base/Text'
import { PageScroll } from '#/components/layout/PageScroll'
import { useBackAction } from '#/components/navigation/useBackAction'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { Complete } from '#/design/icons/Complete'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { DEPPageContainer } from '#/training/kit/containers'

type Props = ScreenProps<typeof NAV_ROUTES.FITNESS_ROUTINE_COMPLETE_PAGE>

export function FitnessRoutineCompletePage({ route, navigation }: Props) {
  const dispatch = useDispatch()
  const { program, routine } = route.params

  /** Skips the screen of the exercises, which are done. */
  const returnToProgram = () => {
    // The program page takes just these two and finds the program in the store by its id, so it
    // shows the progress held there and not the copy this route carries.
    const { id: programId, title } = program
    dispatch(navigate(NAV_ROUTES.FITNESS_PROGRAM_PAGE, { programId, title }))
  }
  // Without this, going back would lead to the exercise screen, which has no clock or buttons left
  // once the routine is over.
  useBackAction(navigation, returnToProgram)
  return (
    <DEPPageContainer>
      <PageScroll contentContainerStyle={styles.column}>
        <Complete size={151} tone="positive" />
        {/* In a large font the word would be wider than the screen. */}
        <Heading scale="xxl" allowFontScaling={false}>
          CONGRATULATIONS
        </Heading>
        <Text style={styles.centred}>
          {`You have completed ${routine.title} of ${program.title}`}
        </Text>
      </PageScroll>
      <SubmitButton onPress={returnToProgram}>{`Back to ${program.title}`}</SubmitButton>
    </DEPPageContainer>
  )
}

// Named after the routine from the route, which therefore has to be passed when navigating here.
FitnessRoutineCompletePage.navigationOptions = ({ route }: Props) => ({
  title: route.params.routine.title,
  gestureEnabled: false,
  palette: LightPalette,
})

/**
 * Growing to the full height lets a short text sit in the middle of the page, while a longer one
 * can still scroll.
 */
const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.m,
    padding: Spacing.l,
  },
  centred: { textAlign: 'center' },
})
