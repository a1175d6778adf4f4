/*
 * Shows one program with its picture, PDF, description and routines, and leads on to the routine
 * the user should do next. The route brings only an id and a title; the program itself, merged
 * with the saved progress, is looked up in the store. From its routines the next one is chosen
 * once, and that choice drives both the status of the cards and the button at the bottom. Opening
 * a routine passes it on together with its program.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Heading } from '#/components/base/Heading'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Margin } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { DetailContent } from '#/components/layout/DetailContent'
import { DetailHeading } from '#/components/layout/DetailHeading'
import { LoadState } from '#/components/lists/LoadState'
import { Panel, PanelHead } from '#/components/panels/Panel'
import { handleOpenLinkInBrowser } from '#/core/links/links'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { Download } from '#/design/icons/Download'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Accessibility, Spacing } from '#/design/tokens'
import { FitnessActionButton } from '#/fitness/programs/FitnessActionButton'
import { FitnessInfoCard, FitnessStatusIcon } from '#/fitness/programs/FitnessInfoCard'
import {
  describeProgress,
  isStarted,
  nextRoutineOf,
  routineStatus,
} from '#/fitness/programs/routineStatus'
import {
  fitnessProgramActions,
  type ProgramWithProgress,
  type RoutineWithProgress,
  selectProgramsWithProgress,
} from '#/fitness/programs/slice'
import { DEPPageContainer } from '#/training/kit/containers'

type Props = ScreenProps<typeof NAV_ROUTES.FITNESS_PROGRAM_PAGE>

/** The days of a program, with what is done of them. */
export function FitnessProgramPage({ route }: Props) {
  const { programId } = route.params
  // Looked up by id on every render instead of being taken from the route, so progress that
  // changes in the store shows up here when the user comes back. Without a match, the load state
  // takes the place of the page.
  const program = useSelector(selectProgramsWithProgress).find(({ id }) => id === programId)
  const load = useLoad(program, request(fitnessProgramActions.GET_FITNESS_PROGRAMS))
  if (!program) return <LoadState load={load} what="program" />
  return (
    <DEPPageContainer>
      <Program {...program} />
    </DEPPageContainer>
  )
}

// Title and id come from the route, so the header and its reset action are complete before the
// program has been loaded. Whoever navigates here has to pass both.
FitnessProgramPage.navigationOptions = ({ route }: Props) => {
  const { programId, title } = route.params
  return {
    title,
    gestureEnabled: false,
    headerRight: () => <FitnessActionButton programId={programId} programTitle={title} />,
    palette: LightPalette,
  }
}

function Program(program: ProgramWithProgress) {
  const { title, description, image, pdf, routines } = program
  const dispatch = useDispatch()
  // One choice for the whole page, so the cards and the button can't disagree. When there is no
  // next routine, the button is left out. Otherwise it reads "Resume Day 2" if that routine has
  // been started and "Start Day 2" if not.
  const next = nextRoutineOf(routines)
  // Cards and button open a routine the same way. The program and routine go along as they are
  // now; the routine page uses their ids to load the exercises.
  const open = (routine: RoutineWithProgress) =>
    dispatch(navigate(NAV_ROUTES.FITNESS_ROUTINE_PAGE, { program, routine }))
  return (
    <>
      <ScrollView contentContainerStyle={Margin.bottom.m}>
        {image ? (
          <ThemeProvider palette={DarkPalette}>
            <DetailHeading source={image.url} containerHeight={160} />
          </ThemeProvider>
        ) : null}
        {pdf ? (
          <DetailContent>
            <Panel style={Margin.bottom.s}>
              <PanelHead>
                <Heading type="secondary">Quick Actions</Heading>
              </PanelHead>
              <Touchable style={styles.download} onPress={() => handleOpenLinkInBrowser(pdf.url)}>
                <Download size={18} />
                <Text scale="s">{`Download ${title} PDF`}</Text>
              </Touchable>
            </Panel>
          </DetailContent>
        ) : null}
        <View style={Margin.all.m}>
          <Text scale="l" weight="heading">{`${title} Details`}</Text>
          {description ? (
            <Text weight="subheading" style={Margin.top.xs}>
              {description}
            </Text>
          ) : null}
        </View>
        {routines.map((routine) => {
          // NONE, which rest days and routines without exercises get, makes a muted card with no
          // progress, icon or press handler. Every other status can be opened, so a routine may be
          // done ahead of its turn or repeated once it is complete.
          const status = routineStatus(routine, next)
          return status === 'NONE' ? (
            <FitnessInfoCard key={routine.id} title={routine.title} tone="nonessential" />
          ) : (
            <FitnessInfoCard
              key={routine.id}
              title={routine.title}
              subTitle={describeProgress(routine)}
              icon={<FitnessStatusIcon status={status} />}
              onPress={() => open(routine)}
            />
          )
        })}
      </ScrollView>
      {next ? (
        <SubmitButton onPress={() => open(next)}>
          {`${isStarted(next) ? 'Resume' : 'Start'} ${next.title}`}
        </SubmitButton>
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  download: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s,
    minHeight: Accessibility.minHeight,
    padding: Spacing.m,
  },
})
