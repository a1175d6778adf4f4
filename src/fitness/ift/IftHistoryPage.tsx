import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { LoadFailure } from '#/components/lists/LoadFailure'
import { ContentPanel } from '#/components/panels/ContentPanel'
import { createErrorSelector } from '#/core/common/selectors'
import { request } from '#/core/requests/request'
import { IftHistoryList } from '#/fitness/ift/IftHistoryList'
import { IftPanel, iftOptions } from '#/fitness/ift/iftPageParts'
import { iftActions } from '#/fitness/ift/requests'
import { selectLatestIftAttemptsByDay, selectUnsentAttempts } from '#/fitness/ift/selectors'

const selectLoadError = createErrorSelector(iftActions.GET_IFT_ATTEMPTS)

const loadAttempts = () => request(iftActions.GET_IFT_ATTEMPTS)

/** The user's own attempts. */
export function IftHistoryPage() {
  const dispatch = useDispatch()
  const attempts = useSelector(selectLatestIftAttemptsByDay)
  const hasFailed = useSelector(selectLoadError) !== undefined
  const unsent = useSelector(selectUnsentAttempts).length
  // biome-ignore lint/correctness/useExhaustiveDependencies: the backend has one more after each that is sent
  useEffect(() => {
    dispatch(loadAttempts())
  }, [dispatch, unsent])
  if (!attempts.length && hasFailed)
    return <LoadFailure what="Attempts" onRetry={() => dispatch(loadAttempts())} />
  return attempts.length > 0 ? (
    <IftPanel>
      <IftHistoryList attemptDays={attempts} />
    </IftPanel>
  ) : (
    <ContentPanel>
      <EmptyResults
        header="You Have No IFT Attempts Available"
        subHeader="Your results from the IFT will show here after you have completed it"
      />
    </ContentPanel>
  )
}

IftHistoryPage.navigationOptions = iftOptions('IFT History')
