/*
 * Lists one gallery for each week with photos, or a message when the load failed or there are
 * none.
 */
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { Heading } from '#/components/base/Heading'
import { Margin } from '#/components/base/spacing'
import { LoadState } from '#/components/lists/LoadState'
import { Gallery } from '#/components/media/Gallery'
import type { Load } from '#/core/requests/useLoad'
import { selectBMTPhotosByWeek } from '#/flights/weeks/selectors'

/** The photos of the example flight, by week. */
export function WeekGalleries({ load }: { load: Load }) {
  const photosByWeek = useSelector(selectBMTPhotosByWeek)
  // Checked before the empty list, so that a failure is not presented as a flight without photos.
  if (load.state === 'failed') return <LoadState load={load} what="photos" />
  if (!photosByWeek.length) return <NoPhotos />
  // The index in the array is the week number, and weeks without photos are gaps: [undefined, A,
  // undefined, B] gives "Week 1" and "Week 3".
  return [...photosByWeek.entries()].map(([week, photos]) =>
    photos ? (
      <View key={week} style={Margin.top.m}>
        <Heading type="secondary">{`Week ${week}`}</Heading>
        <Gallery
          share
          items={photos}
          accessibilityLabelGenerator={(index) =>
            `Photo ${index + 1} of ${photos.length}, week ${week}.`
          }
        />
      </View>
    ) : null,
  )
}

export const NoPhotos = () => (
  <Heading type="secondary">This flight has no photos available at this time.</Heading>
)
