import { useDispatch, useSelector } from 'react-redux'
import { LoadState } from '#/components/lists/LoadState'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { BMTWeek } from '#/flights/weeks/BMTWeek'
import { otsActions } from '#/flights/weeks/requests'
import { selectOTSModules } from '#/flights/weeks/selectors'
import { TrainingTabs } from '#/flights/weeks/TrainingTabs'
import { leaderboardActions } from '#/leaderboard/requests'

const fetchModules = request(
  otsActions.FETCH_OFFICER_TRAINING_SCHOOL_MODULES,
  undefined,
  noLoadingOverlay,
)

/** Officer training, module by module. */
export function OtsPage({
  route,
  navigation,
}: ScreenProps<typeof NAV_ROUTES.OFFICER_TRAINING_SCHOOL_PAGE>) {
  const dispatch = useDispatch()
  const modules = useSelector(selectOTSModules)
  const load = useLoad(modules, fetchModules, { refresh: 'onOpen' })
  const activeId = route.params?.activeModuleId
  const active = modules.find(({ id }) => id === Number(activeId)) ?? modules[0]
  if (!active) return <LoadState load={load} what="modules" />

  const events = [...(active.otsEvents ?? [])].sort((a, b) => (a.order ?? 0) - (b.order ?? 0))
  return (
    <TrainingTabs
      tabs={modules}
      active={active}
      onSelect={(chosen) => {
        navigation.setParams({ activeModuleId: chosen.id })
        dispatch(request(leaderboardActions.HANDLE_OTS_MODULE_VIEW, chosen))
      }}
    >
      <BMTWeek week={active} otsEvents={events} />
    </TrainingTabs>
  )
}

OtsPage.navigationOptions = { title: 'Officer Training School' }
