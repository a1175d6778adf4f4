/*
 * Puts together the page of one flight, or of the example flight when the route carries none. The
 * flight comes from the route, while the intro, the weeks and the link categories come from the
 * store and are requested through the load hook. A flight is shown with its follow button, notes
 * and folders; the example shows galleries by week instead. Links to further pages close the page
 * in both cases.
 */
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { BelowHeader } from '#/components/layout/BelowHeader'
import { DetailContent } from '#/components/layout/DetailContent'
import { DetailHeading } from '#/components/layout/DetailHeading'
import { TrackedScrollView } from '#/components/layout/TrackedScrollView'
import { LoadState } from '#/components/lists/LoadState'
import { transparentHeaderNavigationOptions } from '#/components/navigation/options'
import { Panel } from '#/components/panels/Panel'
import { inUse } from '#/core/cms/content'
import { photoService } from '#/core/config/config'
import { formatDate, getOffsetLocalDate } from '#/core/dates/dates'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { Shield } from '#/design/icons/Shield'
import { LightPalette } from '#/design/palettes'
import { pictures } from '#/design/pictures'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { BMTLandingQuickLink } from '#/flights/landing/BMTLandingQuickLink'
import { BmtFolders } from '#/flights/landing/BmtFolders'
import { FollowControl } from '#/flights/landing/FollowControl'
import { ShowBmtPhotoExplanationButton } from '#/flights/landing/ShowBmtPhotoExplanationButton'
import { NoPhotos, WeekGalleries } from '#/flights/landing/WeekGalleries'
import { bmtActions } from '#/flights/weeks/requests'
import { selectBMTIntro } from '#/flights/weeks/selectors'
import { linkActions } from '#/home/links/requests'
import { selectLinkCategories } from '#/home/links/selectors'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['BMT_LANDING']>

/** The category of links about the city beside the base. */
const CITY_SLUG = 'marrowford'

/**
 * Built once, outside the component, so each render hands the same request object to the load
 * hook.
 */
const loadCity = request(
  linkActions.GET_LINK_CATEGORIES,
  { query: { [inUse('filters[slug][$eq]', 'slug')]: CITY_SLUG } },
  noLoadingOverlay,
)
const loadWeeks = request(bmtActions.FETCH_BMT_WEEKS, undefined, noLoadingOverlay)

/**
 * Each text also serves as the React key of its row, so no two may be equal.
 */
const NOTES = [
  'Photos of each trainee are not guaranteed.',
  'Flight photos are usually available within 2 weeks of BMT start date and up to 6 months from graduation date.',
  `KMN does not endorse ${photoService}`,
]

/** A flight with its photos, or the example flight. */
export function BmtLandingPage({ route }: PageProps) {
  // Null stands for the example flight, also when the route has no params at all. The title, the
  // follow panel, the notes and the galleries depend on it.
  const flight = route.params?.flight ?? null
  const intro = useSelector(selectBMTIntro)
  // While this loads, the loading state replaces the whole page, for a real flight too. The links
  // at the bottom are mounted only afterwards, so their own load begins later. A failed load lets
  // the page through, and only the week galleries of the example flight report it.
  const weeks = useLoad(intro, loadWeeks)
  // Without the weeks, when they could not be loaded, the page has its own picture.
  if (weeks.state === 'loading')
    return (
      <BelowHeader>
        <ThemeProvider palette={LightPalette}>
          <LoadState load={weeks} what="weeks" />
        </ThemeProvider>
      </BelowHeader>
    )

  // A flight named 123 gives "Flight 123". The title is also the key of the scroll view, so a
  // change of title mounts the content anew.
  const title = flight ? `Flight ${flight.name}` : 'Example Flight'
  // Three cases follow from this. Without a flight it is undefined, and the week galleries are
  // shown. A flight with the flag set gets the notes and its folders. A flight without the flag
  // gets the notes and the message that there are no photos.
  const hasFolders = flight?.fromRqdApi
  return (
    // Another flight that opens in this page begins at its top.
    <TrackedScrollView key={title} title={title} style={styles.page}>
      <DetailHeading source={intro?.videoPlaceholder ?? pictures.bmtMarch}>
        <View style={styles.header}>
          <Shield size={64} tone="contrast" />
          <View style={styles.title}>
            {flight?.squadronName ? (
              <Text tone="contrast">{`VDX - ${flight.squadronName}`}</Text>
            ) : null}
            <Heading scale="xxl">{title}</Heading>
          </View>
        </View>
      </DetailHeading>
      <DetailContent>
        {flight ? (
          <Panel>
            <FollowControl flight={flight} />
          </Panel>
        ) : null}
        <View style={[styles.section, !flight && styles.first]}>
          <Heading>Flight Photos</Heading>
          {flight?.lastUpdated ? (
            <Text scale="s" tone="subtle" accessibilityLabel="Last Updated Date">
              {`Last Updated on ${formatDate(getOffsetLocalDate(flight.lastUpdated))}`}
            </Text>
          ) : null}
          {flight ? <Notes /> : <WeekGalleries load={weeks} />}
          {flight && !hasFolders ? <NoPhotos /> : null}
        </View>
      </DetailContent>
      {hasFolders ? <BmtFolders flight={flight.folderName} /> : null}
      <More />
    </TrackedScrollView>
  )
}

BmtLandingPage.navigationOptions = transparentHeaderNavigationOptions

/**
 * The text takes the width beside the bullet, so a long note wraps within its own column.
 */
const Notes = () => (
  <View style={styles.notes}>
    {NOTES.map((note) => (
      <View key={note} style={styles.note}>
        <Text>•</Text>
        <Text style={styles.text}>{note}</Text>
      </View>
    ))}
    <ShowBmtPhotoExplanationButton />
  </View>
)

/**
 * Links to further pages, which work whether or not the city's category has been loaded.
 */
function More() {
  const dispatch = useDispatch()
  // Undefined as long as no category in the store has this slug. The load hook gets the result
  // together with the request for it.
  const city = useSelector(selectLinkCategories).find(({ slug }) => slug === CITY_SLUG)
  useLoad(city, loadCity)
  return (
    <DetailContent>
      <View style={styles.more}>
        <Heading>More About BMT</Heading>
        <BMTLandingQuickLink
          image={pictures.bmtWeeks}
          title="Explore Basic Training by week"
          message="What to expect each week of training"
          onPress={() => dispatch(navigate(NAV_ROUTES.ABOUT_BMT_PAGE))}
        />
        <BMTLandingQuickLink
          image={pictures.trainingBase}
          title="Explore Brennick Valdren Base"
          message="Maps, Photos and More"
          onPress={() => dispatch(navigate(NAV_ROUTES.BRENNICK_PAGE))}
        />
        <BMTLandingQuickLink
          image={pictures.militaryCity}
          title="Marrowford - Military City"
          message="Learn more about Marrowford"
          onPress={() => {
            // The default covers a missing category as well as one whose name is undefined. The
            // slug comes from the constant, so the links page can be opened in either case.
            const { name = 'Marrowford' } = city ?? {}
            dispatch(navigate(NAV_ROUTES.LINKS_PAGE, { slug: CITY_SLUG, name }))
          }}
        />
      </View>
    </DetailContent>
  )
}

/**
 * The top padding of the first section takes precedence over its vertical padding, which still
 * sets the bottom.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: LightPalette.background.level0 },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.m },
  title: { flex: 1 },
  section: { gap: Spacing.s, paddingVertical: Spacing.l, paddingHorizontal: Spacing.s },
  // Without a flight there is no panel between the picture and this section.
  first: { paddingTop: Spacing.xxl },
  notes: { gap: Spacing.s, marginTop: Spacing.s },
  note: { flexDirection: 'row', gap: Spacing.s },
  text: { flex: 1 },
  more: {
    gap: Spacing.m,
    paddingTop: Spacing.xl,
    paddingHorizontal: Spacing.s,
    paddingBottom: Spacing.xl,
  },
})
