import { useSelector } from 'react-redux'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { LoadState } from '#/components/lists/LoadState'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { IftHistoryList } from '#/fitness/ift/IftHistoryList'
import { IftPanel, iftOptions } from '#/fitness/ift/iftPageParts'
import { iftActions } from '#/fitness/ift/requests'
import { selectLatestIftAttemptsByDay, selectLoadedAttempts } from '#/fitness/ift/selectors'

/** The user's own attempts. Those made on this phone also show when the others can't be loaded. */
export function IftHistoryPage() {
  const attempts = useSelector(selectLatestIftAttemptsByDay)
  const load = useLoad(useSelector(selectLoadedAttempts), request(iftActions.GET_IFT_ATTEMPTS), {
    refresh: 'onOpen',
  })
  return (
    <IftPanel>
      {attempts.length > 0 ? (
        <>
          <IftHistoryList attemptDays={attempts} />
          <LoadState load={load} what="other attempts" empty={null} />
        </>
      ) : (
        <LoadState
          load={load}
          what="attempts"
          empty={
            <EmptyResults
              header="You Have No IFT Attempts Available"
              subHeader="Your results from the IFT will show here after you have completed it"
            />
          }
        />
      )}
    </IftPanel>
  )
}

IftHistoryPage.navigationOptions = iftOptions('IFT History')
