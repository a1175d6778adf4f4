import { StyleSheet, View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { InfoCard } from '#/components/cards/InfoCard'
import { Tile } from '#/components/cards/Tile'
import { BmtWeekVideo, WeekVideoContainer } from '#/components/media/BmtWeekVideo'
import { Gallery } from '#/components/media/Gallery'
import { inUse } from '#/core/cms/content'
import { Spacing } from '#/design/tokens'
import type { DisplayedModule, DisplayedWeek, TrainingEvent } from '#/flights/weeks/records'

type BMTWeekProps = {
  /** Absent while none is loaded. */
  week?: Partial<DisplayedWeek> | DisplayedModule
  otsEvents?: readonly TrainingEvent[]
}

/** What happens in a week of basic training or a module of officer training. */
export function BMTWeek({ week = {}, otsEvents }: BMTWeekProps) {
  const { title, description, videoPlaceholder, videoUrl }: Partial<DisplayedModule> = week
  const { photos = [], bmtEvents, bmtevents }: Partial<DisplayedWeek> = week
  return (
    <View style={styles.week}>
      <InfoCard
        title="Overview"
        subTitle={title}
        headerContent={
          videoPlaceholder && !videoUrl ? (
            <WeekVideoContainer source={videoPlaceholder} />
          ) : (
            <BmtWeekVideo image={videoPlaceholder} video={videoUrl} />
          )
        }
      >
        <Text>{description}</Text>
      </InfoCard>
      <Gallery
        share
        items={photos}
        accessibilityLabelGenerator={(index) =>
          `Photo ${index + 1} of ${photos.length}, week ${photos[index]?.week}.`
        }
      />
      <Events title="Activities & Requirements" events={inUse(bmtEvents, bmtevents)} />
      <Events title="Activities" events={otsEvents} />
    </View>
  )
}

type EventsProps = { title: string; events?: readonly TrainingEvent[] }

const Events = ({ title, events }: EventsProps) =>
  events?.length ? (
    <View style={styles.events}>
      <Heading type="secondary">{title}</Heading>
      {events.map((event) => (
        <Tile key={event.id} title={event.title} hasArrow={false} />
      ))}
    </View>
  ) : null

const styles = StyleSheet.create({
  week: { gap: Spacing.m, padding: Spacing.m, paddingBottom: Spacing.xl },
  events: { gap: Spacing.s },
})
