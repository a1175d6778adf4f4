import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { SimpleCard } from '#/components/cards/SimpleCard'
import { useLocalTime } from '#/core/useNow'
import { AddToCalendar } from '#/design/icons/AddToCalendar'
import { getDateString } from '#/home/events/dates'
import { getEventImage } from '#/home/events/eventImage'
import type { EventRecord } from '#/home/events/requests'

type EventCardProps = ComponentProps<typeof SimpleCard> & { event: EventRecord }

/** An event in a list. */
export function EventCard({ event, ...rest }: EventCardProps) {
  const { name, locationName } = event
  const dates = useLocalTime(() => getDateString(event))
  return (
    <SimpleCard
      accessibilityLabel={[name, dates, locationName].filter(Boolean).join(', ')}
      {...rest}
      imageSrc={getEventImage(event)}
      title={name}
      Icon={AddToCalendar}
      descriptionComponent={
        <View style={styles.description}>
          <Text scale="s" tone="subtle">
            {dates}
          </Text>
          <Text scale="s" tone="nonessential">
            {locationName}
          </Text>
        </View>
      }
    />
  )
}

const styles = StyleSheet.create({ description: { flex: 1 } })
