/*
 * Shows a flight's photo folders as a grid of cards, one for each activity that the folder query
 * returns. Each card fetches its own cover and opens the photos of its activity when pressed. When
 * the query says that photos are unavailable, a notice takes the place of the whole grid, and
 * loading or an empty result is left to the load state below the cards.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { LoadState } from '#/components/lists/LoadState'
import { VNEmptyList } from '#/components/lists/VNEmptyList'
import { PhotosUnavailable } from '#/components/media/PhotosUnavailable'
import { RemoteImage } from '#/components/media/RemoteImage'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { useBmtPhoto } from '#/core/photos/useBmtPhoto'
import { queryLoad } from '#/core/queries/queryLoad'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { BorderRadius, Spacing } from '#/design/tokens'
import { useBmtFolder } from '#/flights/photos/queries'

/** The activities of which the photo service has photos. `flight` is the name of the flight's folder. */
export function BmtFolders({ flight = '' }: { flight?: string }) {
  const folder = useBmtFolder({ flight })
  const { activities, photosUnavailable } = folder.data ?? {}
  // Read before the early return, because hooks must run in the same order on each render. The
  // notice's minimum height follows it: 2 * 60 + 150 = 270 at a scale of 1, and 420 at a scale of
  // 2.
  const { fontScale } = useWindowDimensions()
  if (photosUnavailable) {
    // The panel fills its parent, which needs a height of its own on a page that scrolls.
    return (
      <View style={{ minHeight: 2 * MARGIN + 150 * fontScale }}>
        <PhotosUnavailable wrapperStyleOverride={styles.unavailable} />
      </View>
    )
  }
  // The load state gets the activities in place of the query's whole data, so that it goes by the
  // list itself. Until there is a list, no card is drawn.
  return (
    <ThemeProvider palette={LightPalette}>
      <View style={styles.folders}>
        {activities?.map((activity) => (
          <BmtActivityCard key={activity.name} flight={flight} activity={activity} />
        ))}
        <LoadState
          load={queryLoad({ ...folder, data: activities })}
          what="photos"
          empty={<VNEmptyList text="NO PHOTOS YET" style={styles.empty} />}
        />
      </View>
    </ThemeProvider>
  )
}

type ActivityCardProps = { flight: string; activity: { name: string } }

function BmtActivityCard({ flight, activity: { name: activity } }: ActivityCardProps) {
  const dispatch = useDispatch()
  // The first photo of the first page serves as the cover. An object here, or null, whose type is
  // 'object' too, brings up the words "Coming Soon"; a string or undefined goes on to the image.
  const { data: cover } = useBmtPhoto({ flight, activity, page: 1, index: 1 })
  return (
    <Touchable
      accessibilityLabel={activity}
      style={styles.card}
      onPress={() => dispatch(navigate(NAV_ROUTES.BMT_PHOTOS_FOLDER, { flight, activity }))}
    >
      <View style={styles.cover}>
        {typeof cover === 'object' ? (
          <Text weight="subheading" style={styles.center}>
            Coming Soon
          </Text>
        ) : (
          <RemoteImage
            source={cover}
            accessibilityLabel=""
            contentFit="cover"
            style={styles.picture}
          />
        )}
      </View>
      <Text weight="subheading">{activity}</Text>
    </Touchable>
  )
}

/** Above and below the notice that there are no photos yet. */
const MARGIN = 60

/**
 * Cards are half as wide as the grid and wrap, so three activities give a row of two and a row of
 * one.
 */
const styles = StyleSheet.create({
  unavailable: { marginVertical: MARGIN },
  folders: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: Spacing.s,
    backgroundColor: LightPalette.background.level0,
  },
  empty: { paddingVertical: Spacing.xl },
  card: { width: '50%', gap: Spacing.xs, padding: Spacing.s, paddingBottom: Spacing.m },
  cover: {
    justifyContent: 'center',
    aspectRatio: 1,
    overflow: 'hidden',
    borderRadius: BorderRadius,
    backgroundColor: LightPalette.background.level1,
  },
  center: { textAlign: 'center' },
  picture: { flex: 1 },
})
