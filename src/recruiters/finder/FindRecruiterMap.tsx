import { useMemo } from 'react'
import { Map } from '#/components/maps/Map'
import { type MapMarker, PinTypes } from '#/components/maps/records'
import { isLocated, lettersOf } from '#/recruiters/finder/ordering'
import { type Recruiter, titleOf, typeNameOf } from '#/recruiters/finder/records'

interface FindRecruiterMapProps {
  recruiters?: readonly Recruiter[]
  isLoading: boolean
  /** Gets the position of the pin's recruiter in the list. */
  onPress: (index: number) => void
}

function markersOf(recruiters: readonly Recruiter[]): MapMarker[] {
  const letters = lettersOf(recruiters)
  return recruiters.filter(isLocated).map((recruiter) => ({
    key: String(recruiter.id),
    coordinate: { latitude: Number(recruiter.lat), longitude: Number(recruiter.lng) },
    title: titleOf(recruiter),
    description: typeNameOf(recruiter) ?? '',
    type: PinTypes.DEFAULT,
    pinLabel: letters.get(recruiter),
  }))
}

/** The found recruiters who have a place; without any there is no map. */
export function FindRecruiterMap({ recruiters = [], isLoading, onPress }: FindRecruiterMapProps) {
  // Another list of markers would move the map.
  const markers = useMemo(() => markersOf(recruiters), [recruiters])
  if (markers.length === 0 && !isLoading) return null
  return (
    <Map
      markers={markers}
      markerPressed={({ key }) => onPress(recruiters.findIndex(({ id }) => String(id) === key))}
    />
  )
}
