/*
 * Shows one point of interest, taken whole from the route params: its heading and texts, its
 * media, a map panel that leads to directions, and links to other points. Such a link dispatches
 * `SELECT_POI`, which navigates to this same route with another point. The page therefore has to
 * cope with its params changing while it stays mounted: the title follows them through an effect,
 * and the keyed scroll view starts afresh.
 */
import { useEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { DetailHeading } from '#/components/layout/DetailHeading'
import { TrackedScrollView } from '#/components/layout/TrackedScrollView'
import { getDirections } from '#/components/maps/getDirections'
import { getMap } from '#/components/maps/getMap'
import { transparentHeaderNavigationOptions } from '#/components/navigation/options'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { MapPanel } from '#/home/events/MapPanel'
import { PicturesAndVideos } from '#/home/events/PicturesAndVideos'
import { OverlayCard } from '#/home/poi/OverlayCard'
import { otherPoints } from '#/home/poi/otherPoints'
import type { PointOfInterest } from '#/home/poi/records'
import { brennickActions } from '#/home/poi/requests'
import { selectPoi } from '#/home/poi/selectors'
import { leaderboardActions } from '#/leaderboard/requests'

/**
 * The name of the route selects the params declared in routes.ts, which may be undefined.
 */
type PageProps = ScreenProps<(typeof NAV_ROUTES)['BRENNICK_POI_PAGE']>

const BASE = 'Brennick Valdren Base'
/**
 * Spread after the point when directions are requested, so this city and state replace any that
 * the point itself has.
 */
const TOWN = { city: 'Marrowford', state: 'VS' }
/**
 * Used for both latitude and longitude.
 */
const MAP_SPAN = 0.01

/** Without a point, the page is empty but for its header. */
export function BrennickPoiPage({ route, navigation }: PageProps) {
  const point = route.params?.point
  const dispatch = useDispatch()
  const title = point?.name
  // Runs again when another point arrives in the same page, so the header does not keep the name
  // of the previous one.
  useEffect(() => navigation.setOptions({ title }), [navigation, title])
  // Reports a view once when the page mounts. Another point that opens in the mounted page is not
  // reported again.
  useEffect(() => {
    dispatch(request(leaderboardActions.BRENNICK_POI_PAGE_VIEW, undefined, noLoadingOverlay))
  }, [dispatch])
  // Stands below the hooks, because React needs the same hooks in every render. The effects above
  // therefore run even without a point.
  if (!point) return null
  return (
    <View style={styles.page}>
      {/* Another point that opens in this page begins at its top, without the picture of this one. */}
      <TrackedScrollView key={point.id} title={title} scrollIndicatorInsets={{ right: 1 }}>
        <DetailHeading source={point.image?.url ? { uri: point.image.url } : undefined}>
          <Heading type="secondary">{BASE}</Heading>
          <Heading>{point.name}</Heading>
        </DetailHeading>
        <ThemeProvider palette={LightPalette}>
          <View style={styles.light}>
            <Heading type="secondary" style={styles.overview}>
              Overview
            </Heading>
            <Heading>{point.title}</Heading>
            <Text>{point.description}</Text>
          </View>
        </ThemeProvider>
        <ThemeProvider palette={DarkPalette}>
          <View style={styles.dark}>
            <PicturesAndVideos pictures={point.pictures} videos={point.videos} />
          </View>
        </ThemeProvider>
        <PointMap point={point} />
        <MorePoints point={point} />
      </TrackedScrollView>
    </View>
  )
}

BrennickPoiPage.navigationOptions = transparentHeaderNavigationOptions

/**
 * There are three outcomes: with coordinates the panel is 140 high and holds a map; with only an
 * address it shrinks to 50 and has no map, but a press still asks for directions; with neither,
 * nothing is drawn.
 */
function PointMap({ point }: { point: PointOfInterest }) {
  const { lat, lng, address1 } = point
  // Both coordinates are needed, and a value of 0 counts as missing, just as in `poiSelector`.
  const map = lat && lng ? getMap(point, lat, lng, MAP_SPAN, MAP_SPAN) : undefined
  if (!map && !address1) return null
  return (
    <View style={styles.light}>
      <MapPanel
        height={map ? 140 : 50}
        onPress={() => getDirections({ ...point, ...TOWN, latitude: lat, longitude: lng })}
      >
        {map}
      </MapPanel>
    </View>
  )
}

/**
 * The names serve as keys, which works because `otherPoints` returns no two points of the same
 * name.
 */
function MorePoints({ point }: { point: PointOfInterest }) {
  const dispatch = useDispatch()
  // This is the selector, not the saga of the same name in tasks.ts. It gives the unfiltered list,
  // so a point without coordinates can be offered here although the list page leaves it out.
  const { poiData } = useSelector(selectPoi)
  // Random, so they must not be picked anew with every render.
  const others = useMemo(() => otherPoints(poiData, point), [poiData, point])
  // The case when the store holds no points, or none with a name other than that of the shown
  // point.
  if (others.length === 0) return null
  return (
    <ThemeProvider palette={LightPalette}>
      <View style={styles.light}>
        <Heading scale="l">More Points of Interest</Heading>
        {others.map((other) => (
          <OverlayCard
            key={other.name}
            accessibilityLabel={other.name}
            image={other.image?.url}
            title={other.name}
            subTitle={BASE}
            onPress={() => dispatch(request(brennickActions.SELECT_POI, other))}
          />
        ))}
      </View>
    </ThemeProvider>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightPalette.background.level0 },
  light: {
    gap: Spacing.m,
    padding: Spacing.m,
    backgroundColor: LightPalette.background.level0,
  },
  dark: { paddingHorizontal: Spacing.m, backgroundColor: DarkPalette.background.level0 },
  overview: { opacity: 0.45 },
})
