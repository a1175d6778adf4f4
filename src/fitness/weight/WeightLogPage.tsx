import { useDispatch, useSelector } from 'react-redux'
import { actionTypes } from '#/components/sheets/showActionSheet'
import { request } from '#/core/requests/request'
import { Edit } from '#/design/icons/Edit'
import { LightPalette } from '#/design/palettes'
import { selectWeightLog } from '#/fitness/weight/selectors'
import { WeightEntryList } from '#/fitness/weight/WeightEntryList'
import { DEPPageContainer } from '#/training/kit/containers'
import { awaitingTrainingActions } from '#/training/requests'

export function WeightLogPage() {
  const dispatch = useDispatch()
  const log = useSelector(selectWeightLog)
  return (
    <DEPPageContainer>
      <WeightEntryList
        weightLogEntries={log}
        emptyStateHeader="You Have No Weight Entries"
        getActions={(weightData) => ({
          actions: [
            {
              title: 'Delete Entry',
              icon: <Edit />,
              type: actionTypes.DESTRUCTIVE,
              action: () =>
                dispatch(request(awaitingTrainingActions.DELETE_WEIGHT_ENTRY, { weightData })),
            },
          ],
        })}
      />
    </DEPPageContainer>
  )
}

WeightLogPage.navigationOptions = { title: 'History', gestureEnabled: false, palette: LightPalette }
