import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { LoadState } from '#/components/lists/LoadState'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { BMTWeek } from '#/flights/weeks/BMTWeek'
import { bmtActions } from '#/flights/weeks/requests'
import { selectBMTContent } from '#/flights/weeks/selectors'
import { TrainingTabs } from '#/flights/weeks/TrainingTabs'
import { leaderboardActions } from '#/leaderboard/requests'

/** Basic training, week by week. */
export function AboutBMTPage() {
  const dispatch = useDispatch()
  const weeks = useSelector(selectBMTContent)
  const load = useLoad(weeks, request(bmtActions.FETCH_BMT_WEEKS, undefined, noLoadingOverlay))
  const [active, setActive] = useState(0)
  if (load.state !== 'loaded') return <LoadState load={load} what="weeks" />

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
