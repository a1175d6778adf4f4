import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { LoadFailure } from '#/components/lists/LoadFailure'
import { createErrorSelector } from '#/core/common/selectors'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { BMTWeek } from '#/flights/weeks/BMTWeek'
import { bmtActions } from '#/flights/weeks/requests'
import { selectBMTContent } from '#/flights/weeks/selectors'
import { TrainingTabs } from '#/flights/weeks/TrainingTabs'
import { leaderboardActions } from '#/leaderboard/requests'

const load = request(bmtActions.FETCH_BMT_WEEKS, undefined, noLoadingOverlay)
const selectLoadError = createErrorSelector(load.type)

/** Basic training, week by week. */
export function AboutBMTPage() {
  const dispatch = useDispatch()
  const weeks = useSelector(selectBMTContent)
  const hasFailed = useSelector(selectLoadError) !== undefined
  const [active, setActive] = useState(0)
  const [isEmpty] = useState(weeks.length === 0)
  useEffect(() => {
    if (isEmpty) dispatch(load)
  }, [dispatch, isEmpty])
  if (!weeks.length && hasFailed) return <LoadFailure what="Weeks" onRetry={() => dispatch(load)} />

  const week = weeks[active]
  return (
    <TrainingTabs
      tabs={weeks}
      active={week}
      onSelect={(chosen) => {
        setActive(weeks.indexOf(chosen))
        dispatch(request(leaderboardActions.HANDLE_BMT_WEEK_VIEW, chosen))
      }}
    >
      <BMTWeek week={week} />
    </TrainingTabs>
  )
}

AboutBMTPage.navigationOptions = { title: 'Basic Training' }
