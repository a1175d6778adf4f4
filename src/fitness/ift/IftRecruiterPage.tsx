import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { LoadFailure } from '#/components/lists/LoadFailure'
import { ContentPanel } from '#/components/panels/ContentPanel'
import { createErrorSelector } from '#/core/common/selectors'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { IftHistoryList } from '#/fitness/ift/IftHistoryList'
import { IftPanel, iftOptions } from '#/fitness/ift/iftPageParts'
import { iftActions } from '#/fitness/ift/requests'
import { selectLatestIftRecruitAttemptsByDay } from '#/fitness/ift/selectors'

const selectLoadError = createErrorSelector(iftActions.GET_IFT_RECRUIT_ATTEMPTS)

/** A recruit's attempts, for the recruiter. */
export function IftRecruiterPage({ route }: ScreenProps<typeof NAV_ROUTES.IFT_RECRUITER_PAGE>) {
  const { userId } = route.params
  const dispatch = useDispatch()
  const attempts = useSelector(selectLatestIftRecruitAttemptsByDay)[userId]
  const hasFailed = useSelector(selectLoadError) !== undefined
  const load = () => dispatch(request(iftActions.GET_IFT_RECRUIT_ATTEMPTS, { userId }))
  // biome-ignore lint/correctness/useExhaustiveDependencies: `load` follows from these
  useEffect(() => {
    load()
  }, [dispatch, userId])
  if (attempts?.length) {
    return (
      <IftPanel>
        <IftHistoryList key={userId} attemptDays={attempts} />
      </IftPanel>
    )
  }
  if (!attempts && hasFailed) return <LoadFailure what="Attempts" onRetry={load} />
  return (
    <ContentPanel>
      {attempts ? (
        <EmptyResults
          header="Recruit Has No IFT Attempts Available"
          subHeader="Their results from the IFT will show here after they have completed it"
        />
      ) : null}
    </ContentPanel>
  )
}

IftRecruiterPage.navigationOptions = iftOptions("Recruit's IFT History")
