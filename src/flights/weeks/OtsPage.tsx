import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { Spinner } from '#/components/base/Spinner'
import { LoadFailure } from '#/components/lists/LoadFailure'
import { createErrorSelector } from '#/core/common/selectors'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { BMTLoadingContainer } from '#/flights/search/introParts'
import { BMTWeek } from '#/flights/weeks/BMTWeek'
import { otsActions } from '#/flights/weeks/requests'
import { selectIsOtsModulesLoading, selectOTSModules } from '#/flights/weeks/selectors'
import { TrainingTabs } from '#/flights/weeks/TrainingTabs'
import { leaderboardActions } from '#/leaderboard/requests'

const load = request(otsActions.FETCH_OFFICER_TRAINING_SCHOOL_MODULES, undefined, noLoadingOverlay)
const selectLoadError = createErrorSelector(load.type)

/** Officer training, module by module. */
export function OtsPage({ route }: ScreenProps<typeof NAV_ROUTES.OFFICER_TRAINING_SCHOOL_PAGE>) {
  const dispatch = useDispatch()
  const modules = useSelector(selectOTSModules)
  const isLoading = useSelector(selectIsOtsModulesLoading)
  const hasFailed = useSelector(selectLoadError) !== undefined
  const [activeId, setActiveId] = useState(route.params?.activeModuleId)
  useEffect(() => {
    dispatch(load)
  }, [dispatch])

  if (isLoading) {
    return (
      <BMTLoadingContainer>
        <Spinner size="large" />
      </BMTLoadingContainer>
    )
  }
  const active = modules.find(({ id }) => id === Number(activeId)) ?? modules[0]
  if (!active)
    return hasFailed ? <LoadFailure what="Modules" onRetry={() => dispatch(load)} /> : null
  const events = [...(active.otsEvents ?? [])].sort((a, b) => (a.order ?? 0) - (b.order ?? 0))
  return (
    <TrainingTabs
      tabs={modules}
      active={active}
      onSelect={(chosen) => {
        setActiveId(chosen.id)
        dispatch(request(leaderboardActions.HANDLE_OTS_MODULE_VIEW, chosen))
      }}
    >
      <BMTWeek week={active} otsEvents={events} />
    </TrainingTabs>
  )
}

OtsPage.navigationOptions = { title: 'Officer Training School' }
