import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { Heading } from '#/components/base/Heading'
import { Margin } from '#/components/base/spacing'
import { LoadState } from '#/components/lists/LoadState'
import { Gallery } from '#/components/media/Gallery'
import type { Load } from '#/core/requests/useLoad'
import { selectFlight } from '#/flights/selectors'
import { selectBMTPhotosByWeek } from '#/flights/weeks/selectors'

/** The photos that the content service keeps, by week: the newest week first, but for the example. */
export function WeekGalleries({ load }: { load: Load }) {
  const flight = useSelector(selectFlight)
  const photosByWeek = useSelector(selectBMTPhotosByWeek)
  if (load.state === 'failed') return <LoadState load={load} what="photos" />
  if (!photosByWeek.length) {
    return <Heading type="secondary">This flight has no photos available at this time.</Heading>
  }
  const weeks = [...photosByWeek.entries()]
  if (flight) weeks.reverse()
  return weeks.map(([week, photos]) =>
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
