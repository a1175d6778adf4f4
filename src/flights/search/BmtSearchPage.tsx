import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react'
import type { SectionList } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { Spinner } from '#/components/base/Spinner'
import { Text } from '#/components/base/Text'
import { SearchBox } from '#/components/form/SearchBox'
import { LoadFailure } from '#/components/lists/LoadFailure'
import { PrimarySectionList } from '#/components/lists/PrimarySectionList'
import { BmtWeekVideo } from '#/components/media/BmtWeekVideo'
import { createErrorSelector } from '#/core/common/selectors'
import { useOnReconnect } from '#/core/common/useOnReconnect'
import { noLoadingOverlay, request } from '#/core/requests/request'
import type { RootState } from '#/core/store/state'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import type { Flight } from '#/flights/records'
import { flightActions } from '#/flights/requests'
import { FlightItem } from '#/flights/search/FlightItem'
import {
  BMTIntro,
  BMTIntroText,
  BMTIntroVideo,
  BMTLoadingContainer,
  BMTOverviewContainer,
  FlightSearchBoxContainer,
  FlightSectionHeader,
  NoFlightsContainer,
} from '#/flights/search/introParts'
import {
  selectActiveFlights,
  selectCmsFollowedFlights,
  selectHasFlights,
  selectIsFetchingActiveFlights,
  selectIsFetchingFollowedFlights,
  selectIsFetchingRecentlyUpdatedFlights,
  selectRecentFlights,
  selectRecentlyUpdatedFlights,
} from '#/flights/selectors'
import { bmtActions } from '#/flights/weeks/requests'
import { selectBmtPreparation, selectIsBmtWeeksLoading } from '#/flights/weeks/selectors'
import { loggedInUserSelector } from '#/profile/selectors'

interface Section {
  title: string
  data: readonly Flight[]
}

function useSections(): Section[] {
  const recent = useSelector(selectRecentFlights)
  const sections = [
    { title: 'Following', data: useSelector(selectCmsFollowedFlights) ?? [] },
    { title: 'Recently Viewed', data: recent },
    { title: 'Current Flights', data: useSelector(selectActiveFlights) },
    { title: 'Recently Updated', data: useSelector(selectRecentlyUpdatedFlights) },
  ]
  return sections
    .filter(({ data }) => data.length)
    .map(({ title, data }) => ({
      title,
      data: data === recent ? recent.filter(({ lastUpdated }) => lastUpdated) : data,
    }))
}

const isLoadingSelectors = [
  selectIsBmtWeeksLoading,
  selectIsFetchingActiveFlights,
  selectIsFetchingRecentlyUpdatedFlights,
  selectIsFetchingFollowedFlights,
]

const selectLoadError = createErrorSelector(bmtActions.FETCH_BMT_WEEKS)

/** Room above the first flight for the search box, while its field has the focus. */
const MARGIN_ABOVE_FLIGHTS = 70

/** Introduces basic training, and leads to its flights. */
export function BmtSearchPage() {
  const dispatch = useDispatch()
  const isSignedIn = useSelector(loggedInUserSelector) !== null
  const isLoading = useSelector((state: RootState) =>
    isLoadingSelectors.some((select) => select(state)),
  )
  const hasFlights = useSelector(selectHasFlights)
  const sections = useSections()
  const hasIntro = useSelector(selectBmtPreparation) !== undefined
  const hasFailed = useSelector(selectLoadError) !== undefined
  const list = useRef<ComponentRef<typeof SectionList<Flight, Section>>>(null)
  const [searchHeight, setSearchHeight] = useState(0)

  function load() {
    dispatch(request(flightActions.FETCH_ACTIVE_FLIGHTS, undefined, noLoadingOverlay))
    dispatch(request(flightActions.FETCH_RECENTLY_UPDATED_FLIGHTS, undefined, noLoadingOverlay))
    dispatch(request(bmtActions.FETCH_BMT_WEEKS, {}, noLoadingOverlay))
  }
  const loadFirst = useEffectEvent(load)
  useEffect(() => loadFirst(), [])
  // The stored flights hide the failure, but the introduction and its search box are missing.
  useOnReconnect(() => {
    if (sections.length && !hasIntro) load()
  })
  useEffect(() => {
    if (isSignedIn)
      dispatch(request(flightActions.FETCH_FOLLOWED_FLIGHTS, undefined, noLoadingOverlay))
  }, [dispatch, isSignedIn])

  const select = (flight: Flight | false) =>
    dispatch(request(flightActions.SELECT_FLIGHT, { flight }, noLoadingOverlay))

  /** Keeps the box in view above the keyboard, and the flights below it. */
  function showSearch() {
    if (!hasFlights) return
    const viewOffset = searchHeight + MARGIN_ABOVE_FLIGHTS
    list.current?.scrollToLocation({ sectionIndex: 0, itemIndex: 0, viewOffset })
  }

  if (!isLoading && !hasIntro && !sections.length && hasFailed)
    return <LoadFailure what="Flights" onRetry={load} />
  return (
    <ThemeProvider palette={LightPalette}>
      {isLoading ? (
        <BMTLoadingContainer>
          <Spinner size="large" />
        </BMTLoadingContainer>
      ) : (
        <PrimarySectionList<Flight, Section>
          ref={list}
          level={0}
          sections={sections}
          keyExtractor={({ id }) => String(id)}
          stickySectionHeadersEnabled={false}
          // Without it the list throws when it is to scroll before its first row is laid out.
          onScrollToIndexFailed={() => undefined}
          renderSectionHeader={({ section }) => (
            <FlightSectionHeader scale="s" tone="default">
              {section.title}
            </FlightSectionHeader>
          )}
          renderItem={({ item }) => <FlightItem flight={item} onPress={() => select(item)} />}
          ListHeaderComponent={
            <Intro
              onExample={() => select(false)}
              onSearchFocus={showSearch}
              onSearchLayout={setSearchHeight}
            />
          }
          ListEmptyComponent={
            <NoFlightsContainer>
              <Text weight="heading" scale="l">
                No Current Flights
              </Text>
            </NoFlightsContainer>
          }
        />
      )}
    </ThemeProvider>
  )
}

BmtSearchPage.navigationOptions = { title: 'Basic Military Training' }

type IntroProps = {
  onExample: () => void
  onSearchFocus: () => void
  onSearchLayout: (height: number) => void
}

function Intro({ onExample, onSearchFocus, onSearchLayout }: IntroProps) {
  const dispatch = useDispatch()
  const intro = useSelector(selectBmtPreparation)
  if (!intro) return null
  const search = (code: string) => dispatch(request(flightActions.SEARCH_FLIGHTS, { code }))
  return (
    <>
      <BMTOverviewContainer>
        <BMTIntroVideo>
          <BmtWeekVideo
            image={intro.videoPlaceholder}
            video={intro.videoUrl}
            textOverlay="Basic Military Training (BMT)"
          />
        </BMTIntroVideo>
        <BMTIntro>
          <Heading scale="s" tone="subtle">
            Overview
          </Heading>
          <BMTIntroText tone="subtle">{intro.description}</BMTIntroText>
          <Button variant="secondary" onPress={onExample}>
            Explore Example Flight
          </Button>
        </BMTIntro>
      </BMTOverviewContainer>
      <FlightSearchBoxContainer
        onLayout={({ nativeEvent }) => onSearchLayout(nativeEvent.layout.height)}
      >
        <Text tone="subtle">Find a flight by searching the 3-digit flight number.</Text>
        <SearchBox
          accessibilityLabel="Search Flights"
          placeholder="Search Flights"
          keyboardType="numeric"
          maxLength={3}
          selectTextOnFocus
          onFocus={onSearchFocus}
          onChange={search}
        />
      </FlightSearchBoxContainer>
    </>
  )
}
