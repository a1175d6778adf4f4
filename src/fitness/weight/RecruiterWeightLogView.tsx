import { useSelector } from 'react-redux'
import { LightPalette } from '#/design/palettes'
import { selectTrainingDataWeightLog } from '#/fitness/weight/selectors'
import { WeightEntryList } from '#/fitness/weight/WeightEntryList'
import { DEPPageContainer } from '#/training/kit/containers'

/** The log of the recruit whose profile is open. */
export function RecruiterWeightLogView() {
  const log = useSelector(selectTrainingDataWeightLog)
  return (
    <DEPPageContainer>
      <WeightEntryList weightLogEntries={log} emptyStateHeader="User Has No Weight Entries" />
    </DEPPageContainer>
  )
}

RecruiterWeightLogView.navigationOptions = {
  title: 'History',
  gestureEnabled: false,
  palette: LightPalette,
}
