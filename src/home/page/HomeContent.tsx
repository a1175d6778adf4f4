import { useNavigationState } from '@react-navigation/core'
import { Suspense, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { VNForm } from '#/components/form/VNForm'
import { HomePageContainer } from '#/components/panels/searchParts'
import { HOME_TAB_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import { action } from '#/core/requests/requestType'
import type { RootState } from '#/core/store/state'
import { transientActions } from '#/core/store/transient'
import { accessibilityElementsHidden } from '#/core/utils/accessibility'
import { lazyComponent } from '#/core/utils/lazyComponent'
import { HomeTabs } from '#/home/page/HomeTabs'
import { SearchRow } from '#/home/page/SearchRow'
import { useHomeSearch } from '#/home/page/useHomeSearch'
import {
  HOME_FILTER_FORM,
  type HomeFilters,
  INITIAL_FILTERS,
  SETTINGS_PANEL_OPEN,
} from '#/home/search/records'
import { keyboard } from '#/platform/keyboard'
import type { LifecycleState } from '#/platform/lifecycle'
import { DepLetterOffer } from '#/profile/depLetter/DepLetterOffer'
import { isATPSelector } from '#/profile/selectors'

const FilterTray = lazyComponent(async () => (await import('#/home/page/FilterTray')).FilterTray)

const BmtCountdownCard = lazyComponent(
  async () => (await import('#/home/countdown/BmtCountdownCard')).BmtCountdownCard,
)

const selectIsTrayOpen = (state: RootState) => state.transient.get(SETTINGS_PANEL_OPEN) === true

interface HomeContentProps {
  /** The tab that was pressed already. */
  firstTab?: string
  appState: LifecycleState
}

export function HomeContent({ firstTab, appState }: HomeContentProps) {
  const isAwaitingTraining = useSelector(isATPSelector)
  const dispatch = useDispatch()
  const search = useHomeSearch()
  const isTrayOpen = useSelector(selectIsTrayOpen)
  const isOnEvents = useIsOnEvents()
  // Only events are filtered.
  const [needsTray, setNeedsTray] = useState(false)
  if (isOnEvents && !needsTray) setNeedsTray(true)

  function setTrayOpen(value: boolean) {
    keyboard.dismiss()
    dispatch(action(transientActions.UPDATE, { key: SETTINGS_PANEL_OPEN, value }))
  }

  return (
    <VNForm<HomeFilters>
      id={HOME_FILTER_FORM}
      ignoreUnsavedChanges
      initialValues={INITIAL_FILTERS}
      render={({ form, handleSubmit }) => {
        const submit = handleSubmit(search)
        return (
          <>
            <HomePageContainer {...accessibilityElementsHidden(isTrayOpen)}>
              <SearchRow
                onSearch={submit}
                onOpenFilters={isOnEvents ? () => setTrayOpen(true) : undefined}
              />
              <HomeTabs firstTab={firstTab} />
            </HomePageContainer>
            {needsTray && (
              <Suspense>
                <FilterTray
                  isOpen={isTrayOpen}
                  onClose={() => setTrayOpen(false)}
                  onApply={submit}
                  onReset={() => {
                    form.restart()
                    setTrayOpen(false)
                    search()
                  }}
                />
              </Suspense>
            )}
            <DepLetterOffer>
              {isAwaitingTraining && (
                <Suspense>
                  <BmtCountdownCard appState={appState} />
                </Suspense>
              )}
            </DepLetterOffer>
          </>
        )
      }}
    />
  )
}

/** Whether the events are the tab on show. */
function useIsOnEvents() {
  return useNavigationState(({ routes }) => {
    const tabs = routes.find(({ name }) => name === NAV_ROUTES.HOME_PAGE)?.state
    return tabs?.routes[tabs.index ?? 0]?.name === HOME_TAB_ROUTES.EVENTS
  })
}
