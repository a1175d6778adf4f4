import { useSelector } from 'react-redux'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { LoadState } from '#/components/lists/LoadState'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { IftHistoryList } from '#/fitness/ift/IftHistoryList'
import { IftPanel, iftOptions } from '#/fitness/ift/iftPageParts'
import { iftActions } from '#/fitness/ift/requests'
import { selectLatestIftRecruitAttemptsByDay } from '#/fitness/ift/selectors'

/** A recruit's attempts, for the recruiter. */
export function IftRecruiterPage({ route }: ScreenProps<typeof NAV_ROUTES.IFT_RECRUITER_PAGE>) {
  const { userId } = route.params
  const attempts = useSelector(selectLatestIftRecruitAttemptsByDay)[userId]
  const load = useLoad(attempts, request(iftActions.GET_IFT_RECRUIT_ATTEMPTS, { userId }), {
    refresh: 'onOpen',
  })
  return (
    <IftPanel>
      {attempts?.length ? <IftHistoryList key={userId} attemptDays={attempts} /> : null}
      <LoadState
        load={load}
        what="attempts"
        empty={
          <EmptyResults
            header="Recruit Has No IFT Attempts Available"
            subHeader="Their results from the IFT will show here after they have completed it"
          />
        }
      />
    </IftPanel>
  )
}

IftRecruiterPage.navigationOptions = iftOptions("Recruit's IFT History")
