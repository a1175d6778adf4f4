import { useSelector } from 'react-redux'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { selectTrainingDataWeightLog } from '#/fitness/weight/selectors'
import { WeightEntryList } from '#/fitness/weight/WeightEntryList'
import { DEPPageContainer } from '#/training/kit/containers'

/** The log of the recruit whose profile is open. */
export function RecruiterWeightLogView() {
  const log = useSelector(selectTrainingDataWeightLog)
  return (
    <ThemeProvider palette={LightPalette}>
      <DEPPageContainer>
        <WeightEntryList weightLogEntries={log} emptyStateHeader="User Has No Weight Entries" />
      </DEPPageContainer>
    </ThemeProvider>
  )
}

RecruiterWeightLogView.navigationOptions = { title: 'History', gestureEnabled: false }
