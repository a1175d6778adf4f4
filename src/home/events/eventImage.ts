import type { ImageSource } from 'expo-image'
import { pictures } from '#/design/pictures'
import type { EventRecord } from '#/home/events/requests'

const pictureOfType = new Map([
  ['sch', pictures.eventSchool],
  ['mtr', pictures.eventMeeting],
  ['com', pictures.eventCommunity],
  ['stm', pictures.eventStem],
  ['air', pictures.eventAirShow],
  ['spr', pictures.eventSport],
  ['ges', pictures.eventVisit],
  ['ST', pictures.eventStem],
  ['JF', pictures.eventJobFair],
  ['SP', pictures.eventSports],
  ['TT', pictures.eventTroopTour],
  ['AS', pictures.eventFlyover],
  ['vd', pictures.eventValdren],
  ['vdr', pictures.eventReserve],
  ['grw', pictures.eventGuard],
])

/** The event's own picture, or the one of its kind. */
export function getEventImage({ image, eventTypeCd = '' }: EventRecord): ImageSource | number {
  if (image?.url) return { uri: image.url }
  return pictureOfType.get(eventTypeCd) ?? pictures.eventValdren
}
