import { View, type ViewProps } from 'react-native'
import { useSelector } from 'react-redux'
import { Margin } from '#/components/base/spacing'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { selectIsSignedIn } from '#/core/auth/selectors'
import { diffDate, formatDate } from '#/core/dates/dates'
import { NAV_ROUTES as N } from '#/core/navigation/routes'
import { useNow } from '#/core/useNow'
import { MenuBmt } from '#/design/icons/MenuBmt'
import { IconSizes, Spacing } from '#/design/tokens'
import {
  select14WeekFitnessPlanLength,
  selectWorkoutWeeksCompleted,
} from '#/fitness/fourteenWeeks/selectors'
import { loggedInUserTrainingStartDateSelector } from '#/profile/selectors'
import { AwaitingTrainingProgress } from '#/training/kit/AwaitingTrainingProgress'
import {
  useCompletedTrainingCount,
  useHasTrainingStatuses,
  useProgramTrainings,
} from '#/training/programTraining/useProgramTrainings'
import {
  selectFinanceList,
  selectPackingList,
  selectPackingListsItemCount,
  selectPersonalFinancesAllTodos,
  selectPTHistory,
} from '#/training/selectors'

/** How far the member is with everything that is to be done before the first day. */
export function AwaitingTrainingDashboard(props: ViewProps) {
  // Only an account can keep a completion: guests would watch a long video for nothing.
  const isSignedIn = useSelector(selectIsSignedIn)
  const trainings = useProgramTrainings()
  const completedTrainings = useCompletedTrainingCount()
  const hasStatuses = useHasTrainingStatuses()
  const [latestScore] = useSelector(selectPTHistory)
  return (
    <View {...props}>
      <Countdown />
      <ProgressContainer>
        {isSignedIn && trainings.length > 0 && (
          <AwaitingTrainingProgress
            label="program training completed"
            // Also without the statuses, a completion that is still to be sent counts.
            current={completedTrainings || (hasStatuses ? 0 : null)}
            total={trainings.length}
            route={N.PROGRAM_TRAINING_LANDING_PAGE}
          />
        )}
        <AwaitingTrainingProgress
          label="items packed"
          current={useSelector(selectPackingList).length}
          total={useSelector(selectPackingListsItemCount)}
          route={N.PACKING_LIST_PAGE}
        />
        <AwaitingTrainingProgress
          label="finance to-dos ready"
          current={useSelector(selectFinanceList).length}
          total={useSelector(selectPersonalFinancesAllTodos)?.length ?? 0}
          route={N.PERSONAL_FINANCES_PAGE}
        />
        <AwaitingTrainingProgress
          label="workout weeks completed"
          current={useSelector(selectWorkoutWeeksCompleted).length}
          total={useSelector(select14WeekFitnessPlanLength)}
          route={N.FITNESS_PLAN_SELECTION_PAGE}
        />
        <AwaitingTrainingProgress
          label="physical readiness score"
          current={latestScore?.total}
          total={100}
          route={N.PT_CALCULATOR_PAGE}
          pass={latestScore?.pass ?? false}
        />
      </ProgressContainer>
    </View>
  )
}

function Countdown() {
  const startDate = useSelector(loggedInUserTrainingStartDateSelector)
  // The text names a day without a time, which is read as its local midnight.
  const midnight = startDate ? Date.parse(startDate) : 0
  const time = useNow()
  if (time >= midnight) return null
  return (
    <CountdownContainer style={Margin.bottom.l}>
      <MenuBmt size={IconSizes.xl} />
      <CountdownTexts>
        <Text scale="l" tone="contrast" weight="heading">
          {`${diffDate(midnight, time, 'days')} DAYS UNTIL BMT`}
        </Text>
        <Text scale="s">{formatDate(midnight, 'M/d/yyyy')}</Text>
      </CountdownTexts>
    </CountdownContainer>
  )
}

const CountdownContainer = styled(View, { flexDirection: 'row', alignItems: 'center' })
const CountdownTexts = styled(View, { flex: 1, marginLeft: Spacing.m })

const ProgressContainer = styled(View, ({ background }) => ({
  borderWidth: 1,
  borderBottomWidth: 0,
  borderColor: background.level1,
}))
