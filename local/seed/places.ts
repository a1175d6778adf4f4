/** Where people look for events and recruiters: zip codes and towns. */
export const places = [
  { zip: '43215', town: 'Columbus', state: 'OH', lat: 39.9612, lng: -82.9988 },
  { zip: '45402', town: 'Dayton', state: 'OH', lat: 39.7589, lng: -84.1916 },
  { zip: '45202', town: 'Cincinnati', state: 'OH', lat: 39.1031, lng: -84.512 },
  { zip: '44113', town: 'Cleveland', state: 'OH', lat: 41.4993, lng: -81.6944 },
  { zip: '46204', town: 'Indianapolis', state: 'IN', lat: 39.7684, lng: -86.1581 },
  { zip: '15222', town: 'Pittsburgh', state: 'PA', lat: 40.4406, lng: -79.9959 },
  { zip: '60606', town: 'Chicago', state: 'IL', lat: 41.8781, lng: -87.6298 },
  { zip: '98101', town: 'Seattle', state: 'WA', lat: 47.6062, lng: -122.3321 },
  // The town beside the base where basic training happens.
  { zip: '79105', town: 'Marrowford', state: 'VS', lat: 35.2, lng: -101.82 },
]

export function placeOf(town: string) {
  const place = places.find((each) => each.town === town)
  if (!place) throw new Error(`There is no place ${town}`)
  return place
}
