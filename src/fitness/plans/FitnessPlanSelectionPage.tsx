/*
 * Shows the fitness plans and the fitness programs as one scrolling list of cards, plans first.
 * The two lists are loaded separately and without the loading overlay, so one can be shown while
 * the other is still loading or has failed. A plan with weeks shows its progress on the card,
 * while other plans and the programs show a description. A press dispatches a navigation: programs
 * share one page, and `openPlan` chooses the page for a plan.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { LoadingIndicator } from '#/components/lists/LoadingIndicator'
import { LoadState } from '#/components/lists/LoadState'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { joinLoads, useLoad } from '#/core/requests/useLoad'
import { AngleRight } from '#/design/icons/AngleRight'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import {
  select14WeekFitnessPlanLength,
  selectWorkoutWeeksCompleted,
} from '#/fitness/fourteenWeeks/selectors'
import {
  type FitnessPlan,
  fitnessPlanActions,
  hasWeeks,
  selectFitnessPlans,
} from '#/fitness/plans/slice'
import { fitnessProgramActions, selectPrograms } from '#/fitness/programs/slice'
import { FitnessScrollView, TrainingScheduleHeaderImage } from '#/fitness/workoutParts'
import { AwaitingTrainingProgress } from '#/training/kit/AwaitingTrainingProgress'

export function FitnessPlanSelectionPage() {
  const dispatch = useDispatch()
  const plans = useSelector(selectFitnessPlans)
  const plansLoad = useLoad(
    plans,
    request(fitnessPlanActions.GET_FITNESS_PLANS, undefined, noLoadingOverlay),
  )
  const programs = useSelector(selectPrograms)
  const programsLoad = useLoad(
    programs,
    request(fitnessProgramActions.GET_FITNESS_PROGRAMS, undefined, noLoadingOverlay),
  )
  // Joined only for the decision below; further down each list reports its own load.
  const load = joinLoads(plansLoad, programsLoad)

  // One message takes the whole page only when both lists are empty and nothing is loading any
  // more. If just one list has entries, its cards stay visible and the other list's failure is
  // shown among them.
  if (!plans.length && !programs.length && !load.isLoading)
    return <LoadState load={load} what="programs" />
  // While the plans load, three placeholders stand in for them, so their `LoadState` shows nothing
  // for loading. Neither list reports being empty here, because the other one may still have
  // cards.
  return (
    <FitnessScrollView contentContainerStyle={styles.cards}>
      {plansLoad.state === 'loading'
        ? [1, 2, 3].map((place) => (
            <LoadingIndicator
              key={place}
              backgroundColor={LightPalette.background.level2}
              style={styles.placeholder}
            />
          ))
        : null}
      <LoadState load={plansLoad} what="plans" loading={null} empty={null} />
      {plans.map((plan) => (
        <PlanCard key={`plan ${plan.id}`} {...plan} onPress={() => dispatch(openPlan(plan))}>
          {hasWeeks(plan) ? <WeeksCompleted /> : <Description {...plan} />}
        </PlanCard>
      ))}
      {programs.map((program) => (
        <PlanCard
          key={`program ${program.id}`}
          {...program}
          onPress={() =>
            dispatch(
              navigate(NAV_ROUTES.FITNESS_PROGRAM_PAGE, {
                programId: program.id,
                title: program.title,
              }),
            )
          }
        >
          <Description {...program} />
        </PlanCard>
      ))}
      <LoadState load={programsLoad} what="programs" empty={null} />
    </FitnessScrollView>
  )
}

FitnessPlanSelectionPage.navigationOptions = { title: 'Fitness Programs', palette: LightPalette }

/**
 * Returns the action and leaves dispatching to the caller. The order of the checks matters: a plan
 * with weeks opens the page of the fourteen weeks whatever its slug is.
 */
function openPlan(plan: FitnessPlan) {
  if (hasWeeks(plan)) return navigate(NAV_ROUTES.FOURTEEN_WEEK_WORKOUT_PAGE)
  if (plan.routeSlug === 'ift') return navigate(NAV_ROUTES.IFT_INSTRUCTION_PAGE)
  // Only these four fields are passed on; the plan's cards and their exercises are not among the
  // parameters.
  const { title, description, image, difficulty } = plan
  return navigate(NAV_ROUTES.BMT_WORKOUT_PAGE, { title, description, image, difficulty })
}

/**
 * What a card needs of a plan. Programs have these fields too, so both can be spread into
 * `PlanCard`.
 */
type Outline = Pick<FitnessPlan, 'title' | 'difficulty' | 'image' | 'description'>

/**
 * The label for screen readers falls back to a general name when there is no title, while the
 * header image then gets an empty title.
 */
const PlanCard = ({
  title,
  difficulty,
  image,
  onPress,
  children,
}: Outline & { onPress: () => void; children: ReactNode }) => (
  <FitnessPageCardContainer accessibilityLabel={title ?? 'Fitness Routine'} onPress={onPress}>
    <TrainingScheduleHeaderImage image={image} title={title ?? ''} subtitle={difficulty ?? ''} />
    <FitnessPageProgressContainer>{children}</FitnessPageProgressContainer>
  </FitnessPageCardContainer>
)

/**
 * Without the hidden overflow, the image in the header would cover the rounded corners.
 */
const FitnessPageCardContainer = styled(Touchable, { overflow: 'hidden', borderRadius: 5 })

const FitnessPageProgressContainer = styled(View, ({ background }) => ({
  borderWidth: 1,
  borderColor: background.level2,
}))

/**
 * The numbers come from the selectors of the fourteen weeks and not from the plan on the card, so
 * each plan with weeks shows the same progress. Being a component of its own, it reads them only
 * when such a plan is listed.
 */
const WeeksCompleted = () => (
  <AwaitingTrainingProgress
    label="weeks completed"
    current={useSelector(selectWorkoutWeeksCompleted).length}
    total={useSelector(select14WeekFitnessPlanLength)}
  />
)

/**
 * Uses `||` so that an empty description also gives way to the title, and an empty title to the
 * general name; `??` would leave the line blank.
 */
const Description = ({ description, title }: Outline) => (
  <FitnessPlanDescriptionContainer>
    <Text scale="s" tone="nonessential" style={styles.description}>
      {description || title || 'Fitness Routine'}
    </Text>
    <AngleRight size={14} tone="nonessential" />
  </FitnessPlanDescriptionContainer>
)

const FitnessPlanDescriptionContainer = styled(View, ({ background }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  padding: Spacing.m,
  backgroundColor: background.level0,
}))

/**
 * The placeholders have the same corner radius as the cards. The description is kept to 90% of the
 * width so that a long text leaves room for the arrow.
 */
const styles = StyleSheet.create({
  cards: { gap: Spacing.m, padding: Spacing.m, paddingBottom: Spacing.xl },
  placeholder: { height: 330, borderRadius: 5 },
  description: { maxWidth: '90%' },
})
