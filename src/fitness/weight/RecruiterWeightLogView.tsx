import { useSelector } from 'react-redux'
import { LoadState } from '#/components/lists/LoadState'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import type { RootState } from '#/core/store/state'
import { LightPalette } from '#/design/palettes'
import { readableEntries } from '#/fitness/weight/log'
import { WeightEntryList } from '#/fitness/weight/WeightEntryList'
import { userActions } from '#/profile/requests'
import { selectPersonData } from '#/profile/selectors'
import { DEPPageContainer } from '#/training/kit/containers'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['RECRUITER_WEIGHT_LOG_VIEW']>

/** The weight log of a recruit, for their recruiter. */
export function RecruiterWeightLogView({ route }: PageProps) {
  const { userId } = route.params
  const { training } = useSelector((state: RootState) => selectPersonData(state, userId))
  const load = useLoad(
    training,
    request(userActions.GET_USER_TRAINING_DATA, { userId }, noLoadingOverlay),
    { refresh: 'onOpen' },
  )
  const isKnown = load.state === 'loaded' || load.state === 'empty'
  return (
    <DEPPageContainer>
      {isKnown ? (
        <WeightEntryList
          weightLogEntries={readableEntries(training?.weightLog)}
          emptyStateHeader="User Has No Weight Entries"
        />
      ) : (
        <LoadState load={load} what="weight log" />
      )}
    </DEPPageContainer>
  )
}

RecruiterWeightLogView.navigationOptions = {
  title: 'History',
  gestureEnabled: false,
  palette: LightPalette,
}
