import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { Spinner } from '#/components/base/Spinner'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { BMTLoadingContainer } from '#/flights/search/introParts'
import { BMTWeek } from '#/flights/weeks/BMTWeek'
import { otsActions } from '#/flights/weeks/requests'
import { selectIsOtsModulesLoading, selectOTSModules } from '#/flights/weeks/selectors'
import { TrainingTabs } from '#/flights/weeks/TrainingTabs'
import { leaderboardActions } from '#/leaderboard/requests'

/** Officer training, module by module. */
export function OtsPage({ route }: ScreenProps<typeof NAV_ROUTES.OFFICER_TRAINING_SCHOOL_PAGE>) {
  const dispatch = useDispatch()
  const modules = useSelector(selectOTSModules)
  const isLoading = useSelector(selectIsOtsModulesLoading)
  const [activeId, setActiveId] = useState(route.params?.activeModuleId)
  useEffect(() => {
    const { FETCH_OFFICER_TRAINING_SCHOOL_MODULES } = otsActions
    dispatch(request(FETCH_OFFICER_TRAINING_SCHOOL_MODULES, undefined, noLoadingOverlay))
  }, [dispatch])

  const active = modules.find(({ id }) => id === Number(activeId)) ?? modules[0]
  if (!active) return null
  if (isLoading) {
    return (
      <BMTLoadingContainer>
        <Spinner size="large" />
      </BMTLoadingContainer>
    )
  }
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
