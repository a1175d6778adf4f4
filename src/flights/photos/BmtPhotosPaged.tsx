/*
 * Shows the photos of one activity as a grid of three columns, loaded page by page on request. The
 * pages of the infinite query are flattened into one list of gallery entries, which feeds the
 * grid, the progress text and the full-screen gallery alike. Until there are photos, a notice or
 * the loading state takes the place of the grid. The footer leads on to the neighbouring
 * activities.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { ProgressBar } from '#/components/layout/ProgressBar'
import { LoadState } from '#/components/lists/LoadState'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { VNEmptyList } from '#/components/lists/VNEmptyList'
import { GalleryItem } from '#/components/media/GalleryItem'
import type { GalleryEntry } from '#/components/media/galleryEntry'
import { PhotosUnavailable } from '#/components/media/PhotosUnavailable'
import { photoService } from '#/core/config/config'
import { navigate } from '#/core/navigation/requests'
import { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import { queryLoad } from '#/core/queries/queryLoad'
import { counted } from '#/core/utils/format'
import { AngleLeft } from '#/design/icons/AngleLeft'
import { AngleRight } from '#/design/icons/AngleRight'
import { LightPalette } from '#/design/palettes'
import { IconSizes, Spacing } from '#/design/tokens'
import { ShowBmtPhotoExplanationButton } from '#/flights/landing/ShowBmtPhotoExplanationButton'
import { useInfiniteBmtPhotosFolder, usePreviousNextActivity } from '#/flights/photos/queries'

/**
 * Used for the list, the row height and the items, which must agree for the reserved heights to
 * fit.
 */
const COLUMNS = 3

type Folder = { flight: string; activity: string }
/**
 * `images` may be absent. Such a page adds no entries but keeps its place in the count, so the
 * photos of the page after it keep their right number.
 */
type Page = { images?: readonly { image: string }[] }

/** Pages count from 1 and places from 0, as at the photo service. */
const entriesOf = ({ flight, activity }: Folder, pages: readonly Page[]): GalleryEntry[] =>
  pages.flatMap(({ images = [] }, at) =>
    images.map(({ image }, index) => ({
      key: `bmtphoto-${flight}-${activity}-${at + 1}-${index}`,
      photoId: `${flight}/${activity}/${at + 1}/${index}`,
      thumbnail: image,
      original: image,
      showAlternateBMTPhotos: true,
      bmtPhotoKey: { flight, activity, page: at + 1, index },
    })),
  )

/** An activity's photos in a grid that grows on request. Those far out of view are not kept drawn. */
export function BmtPhotosPaged({ flight, activity }: Folder) {
  const dispatch = useDispatch()
  const query = useInfiniteBmtPhotosFolder({ flight, activity })
  const { data, hasNextPage, isFetchingNextPage, fetchNextPage } = query
  const [width, setWidth] = useState(0)
  const pages = data?.pages ?? []
  // Places start again on each page, but the list counts on. If page 1 holds 30 photos, list index
  // 30 is page 2, place 0, and its id ends in "/2/0".
  const photos = entriesOf({ flight, activity }, pages)
  // Taken from the page loaded last, as the most recent count; 0 before the first page is there.
  const total = pages.at(-1)?.totalimages ?? 0

  // Goes before the check for an empty list, where a folder that is unavailable could pass for one
  // without photos. The hooks of this component stand above both early returns, as React needs
  // them in the same order on each render.
  if (pages[0]?.photosUnavailable) return <PhotosUnavailable />
  if (!photos.length) {
    // Hands over the flattened photos in place of the pages, so that a loaded page without images
    // counts as empty.
    const load = queryLoad({ ...query, data: photos })
    return <LoadState load={load} what="photos" empty={<VNEmptyList text="NO PHOTOS YET" />} />
  }

  // The index counts through all loaded pages, which fits because the gallery receives that same
  // list. Photos not yet loaded are not part of it.
  const open = (index: number) => {
    const photosMessage = `KMN does not endorse ${photoService}`
    const shown = { items: photos, index, share: true, photosMessage }
    dispatch(navigate(MODAL_ROUTES.GALLERY_MODAL, shown))
  }
  // Takes the cells as square, so a row is as high as a column is wide once the padding on both
  // sides is gone. With a padding of 8, a width of 376 gives (376 - 16) / 3 = 120. Before the
  // first layout the width is 0 and the result negative, which is why `getItemLayout` is left out
  // until then.
  const rowHeight = (width - 2 * Spacing.s) / COLUMNS
  // With several columns, `getItemLayout` counts rows while `renderItem` counts photos, so the
  // offset is not divided by the columns. A window size of 5 keeps the visible screen and about
  // two more on either side drawn. The progress is a percentage: 60 photos of 240 give 25, and a
  // total of 0 gives 0 instead of a division by zero.
  return (
    <PrimaryFlatList
      level={0}
      data={photos}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      // Reserves the height of new rows at once. Rows that are drawn later would otherwise push "Load
      // More" away from under a finger, and the press would be lost.
      getItemLayout={
        width ? (_, index) => ({ length: rowHeight, offset: rowHeight * index, index }) : undefined
      }
      keyExtractor={({ key }) => key}
      numColumns={COLUMNS}
      windowSize={5}
      contentContainerStyle={styles.content}
      renderItem={({ item, index }) => (
        <GalleryItem
          url={item.thumbnail}
          index={index}
          numbColumns={COLUMNS}
          accessibilityLabelGenerator={(place) => `Photo ${place + 1}.`}
          onPress={() => open(index)}
        />
      )}
      ListHeaderComponent={
        <View style={styles.header}>
          <Text accessibilityRole="header" weight="heading" scale="l">
            {activity}
          </Text>
          <Text weight="subheading" tone="subtle">
            {counted(total, 'Item')}
          </Text>
        </View>
      }
      ListFooterComponent={
        <View style={styles.footer}>
          <View style={styles.progress}>
            <Text scale="s" tone="subtle">{`Viewing ${photos.length} of ${total}`}</Text>
            <ProgressBar
              progress={total ? (100 * photos.length) / total : 0}
              radius={8}
              unfilledColor={LightPalette.background.level1}
            />
            {hasNextPage ? (
              <Button
                variant="secondary"
                loading={isFetchingNextPage}
                onPress={() => void fetchNextPage()}
              >
                Load More
              </Button>
            ) : null}
          </View>
          <ShowBmtPhotoExplanationButton style={styles.explanation} />
          <ActivityLinks flight={flight} activity={activity} />
        </View>
      }
    />
  )
}

function ActivityLinks({ flight, activity }: Folder) {
  // Either neighbour may be missing, in which case its link becomes an empty view.
  const { previousActivity, nextActivity } = usePreviousNextActivity(flight, activity)
  return (
    <View style={styles.links}>
      <ActivityLink flight={flight} activity={previousActivity} label="Previous Activity" isBack />
      <ActivityLink flight={flight} activity={nextActivity} label="Next Activity" />
    </View>
  )
}

type LinkProps = { flight: string; activity?: string; label: string; isBack?: boolean }

/**
 * Opens the same folder route with the same flight and the other activity. The chevron follows the
 * label in the code; for the link back, the reversed row puts it in front.
 */
function ActivityLink({ flight, activity, label, isBack = false }: LinkProps) {
  const dispatch = useDispatch()
  // Keeps the other link at its side.
  if (!activity) return <View />
  const Chevron = isBack ? AngleLeft : AngleRight
  return (
    <Touchable
      accessibilityLabel={`${label}: ${activity}`}
      activeOpacity={0.5}
      style={[styles.link, isBack && styles.back]}
      onPress={() => dispatch(navigate(NAV_ROUTES.BMT_PHOTOS_FOLDER, { flight, activity }))}
    >
      <Text weight="heading" style={styles.label}>
        {label}
      </Text>
      <Chevron size={IconSizes.m} />
    </Touchable>
  )
}

/**
 * `space-between` pushes the two links to the outer edges, which needs two children even when one
 * is empty. Each link takes at most half the width, and its label may shrink, so a long label
 * wraps instead of pushing the chevron out.
 */
const styles = StyleSheet.create({
  content: { padding: Spacing.s },
  header: { padding: Spacing.s, paddingBottom: Spacing.m },
  footer: { gap: Spacing.l, paddingVertical: Spacing.l },
  progress: { alignSelf: 'center', alignItems: 'center', width: '50%', gap: Spacing.m },
  explanation: { textAlign: 'center' },
  links: { flexDirection: 'row', justifyContent: 'space-between' },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '50%',
    minHeight: 48,
    gap: Spacing.xs,
    paddingHorizontal: Spacing.s,
  },
  back: { flexDirection: 'row-reverse' },
  label: { flexShrink: 1, textTransform: 'uppercase' },
})
