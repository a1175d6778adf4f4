import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { indexIconStyle, Label } from '#/components/lists/MapItem'
import { pinLabel } from '#/components/maps/pinLabel'
import { Spacing } from '#/design/tokens'
import { eventComponentOf } from '#/home/events/eventComponents'
import { positionOf } from '#/home/events/markers'
import type { EventRecord } from '#/home/events/requests'

interface PlaceLabelProps {
  place: Pick<EventRecord, 'component' | 'loc' | 'lat' | 'lng'>
  /** The position in the list, which the pin on the map counts too. */
  index: number
}

const ICON = 50
const BADGE = 30

/** The pin of a row: its component's colour and emblem, and the letter of its pin on the map. */
export function PlaceLabel({ place, index }: PlaceLabelProps) {
  const { Icon, color } = eventComponentOf(place.component)
  return (
    <Label>
      <View style={indexIconStyle}>
        <Icon size={ICON} color={color} />
      </View>
      {positionOf(place) && (
        <Letter aria-hidden>
          <Text
            scale="xl"
            tone="action"
            weight="heading"
            allowFontScaling={false}
            style={letterStyle}
          >
            {pinLabel(index)}
          </Text>
        </Letter>
      )}
    </Label>
  )
}

// Its line is higher than the badge: phones would cut it off and draw the letter too low.
const letterStyle = { marginVertical: -Spacing.s }

const Letter = styled(View, (palette) => ({
  position: 'absolute',
  right: -BADGE / 3,
  bottom: -Spacing.s,
  alignItems: 'center',
  justifyContent: 'center',
  minWidth: BADGE,
  height: BADGE,
  borderRadius: BADGE / 2,
  backgroundColor: palette.background.level0,
}))
