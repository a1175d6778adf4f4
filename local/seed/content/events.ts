/*
 * Produces the event list from two sources: six events written out in full and a table of short
 * rows that is expanded by a mapping. Both start from the same defaults and override what differs.
 * Dates are counted from today through `at`, so the list keeps a mix of past and coming events
 * whenever it is built. The expanded rows use their index to vary end dates, positions and
 * pictures in a repeatable way, which means that moving a row changes its details as well as its
 * id.
 */
import { at } from '../dates.ts'
import { picture } from '../media.ts'
import { placeOf } from '../places.ts'

/**
 * Shared by events 2 and 3. The position is stored twice, and `loc` has the longitude first, so a
 * change to `lat` or `lng` has to be made there too, in reverse order.
 */
const office = {
  locationName: 'Riverbend Recruiting Office',
  address1: '118 Center Street',
  address2: '',
  city: 'Columbus',
  state: 'OH',
  zipCode: '43215',
  lat: 39.9612,
  lng: -82.9988,
  loc: { coordinates: [-82.9988, 39.9612] },
}

/**
 * Spread in first everywhere, so that keys written later win. The online event turns
 * `eventVirtual` on this way, and the expanded rows replace the type, the component and the
 * pictures.
 */
const common = {
  eventVirtual: false,
  eventVirtualUrl: null,
  eventTypeCd: 'RECRUITING',
  component: 'vd',
  pictures: [],
  videos: [],
}

/** The others: name, kind, town, place, days from today, hours, component. */
const others: [string, string, string, string, number, number, string][] = [
  ['Riverfront Air Show', 'air', 'Cincinnati', 'Sawyer Point', 18, 30, 'vd'],
  ['Rockets and Robots Night', 'ST', 'Columbus', 'Center of Science', 11, 3, 'vd'],
  ['High School Career Morning', 'sch', 'Dayton', 'Patterson High School', 4, 4, 'vd'],
  ['City Half Marathon Booth', 'SP', 'Columbus', 'Bicentennial Park', 25, 6, 'vdr'],
  ['Job Fair at the Convention Hall', 'JF', 'Cleveland', 'Huntington Hall', 7, 8, 'vd'],
  ['Meet the Guard', 'mtr', 'Indianapolis', 'Monument Circle', 13, 3, 'grw'],
  ['Flyover at the Opening Game', 'AS', 'Cincinnati', 'Riverside Ballpark', 31, 4, 'vd'],
  ['Neighborhood Clean-up', 'com', 'Columbus', 'Franklin Park', 2, 4, 'grw'],
  ['Women in Flight', 'ges', 'Chicago', 'Lakeside Library', 9, 2, 'vd'],
  ['Coding Saturday', 'stm', 'Pittsburgh', 'Strip District Lab', 16, 6, 'vdr'],
  ['Wrestling Finals Booth', 'spr', 'Dayton', 'Miami Valley Arena', 22, 5, 'vd'],
  ['Tour for Visiting Families', 'TT', 'Marrowford', 'Brennick Visitor Center', 6, 3, 'vd'],
  ['Nurses Breakfast', 'mtr', 'Cleveland', 'Lakefront Hospital', 19, 2, 'vdr'],
  ['Engineering Open Lab', 'ST', 'Indianapolis', 'College of Engineering', 27, 5, 'vd'],
  ['Reserve Information Evening', 'mtr', 'Pittsburgh', 'Allegheny Center', 3, 2, 'vdr'],
  ['Band Concert on the Lawn', 'com', 'Chicago', 'Millennium Lawn', 12, 2, 'vd'],
  ['Guard Family Day', 'ges', 'Dayton', 'Armory on Second Street', 20, 7, 'grw'],
  ['Swim Meet Sponsor Day', 'SP', 'Seattle', 'Evergreen Pool', 14, 6, 'vd'],
  ['Night of the Trades', 'JF', 'Cincinnati', 'Union Terminal', 24, 4, 'grw'],
  ['Aviation Club Visit', 'sch', 'Seattle', 'Museum Field', 17, 3, 'vd'],
  ['Graduation Weekend Welcome', 'TT', 'Marrowford', 'Parade Ground', 10, 30, 'vd'],
  ['Medical Careers Panel', 'mtr', 'Columbus', 'University Hospital', 29, 2, 'vd'],
  ['Science Fair Judging', 'stm', 'Cleveland', 'East Technical School', 33, 5, 'vd'],
  ['Fitness Test Try-out', 'spr', 'Indianapolis', 'White River Track', 8, 3, 'vd'],
  ['Cyber Games Qualifier', 'ST', 'Chicago', 'Loop Community College', 36, 8, 'vdr'],
  ['Harbor Day', 'com', 'Cleveland', 'Voinovich Park', 41, 6, 'grw'],
  ['Officer Candidates Dinner', 'ges', 'Cincinnati', 'Mount Adams Hall', 15, 3, 'vd'],
  ['Wings over the Lake', 'AS', 'Chicago', 'North Avenue Beach', 44, 31, 'vd'],
  ['College Transfer Fair', 'JF', 'Pittsburgh', 'Point Park Hall', 21, 5, 'vd'],
  ['Robotics Regional', 'stm', 'Dayton', 'Convention Center', 38, 32, 'vd'],
  ['Veterans Coffee', 'com', 'Seattle', 'Pike Street Hall', 5, 2, 'vdr'],
  ['Parents Ask, We Answer', 'mtr', 'Columbus', 'Northgate High School', 28, 2, 'vd'],
  ['Simulator on Tour', 'air', 'Indianapolis', 'Eagle Creek Airfield', 34, 8, 'vd'],
  ['Spring Game Fan Zone', 'SP', 'Pittsburgh', 'North Shore Lot', 46, 6, 'grw'],
]

/**
 * Turns 'Coding Saturday' into 'coding-saturday'. Nothing is added to tell equal names apart, so
 * the names in the table have to differ.
 */
const slugOf = (name: string) => name.toLowerCase().replaceAll(' ', '-')

/**
 * Built once and shared: the events that show photos all point to this same array, so changing it
 * through one of them would change the others.
 */
const photos = ['runway', 'evening', 'gate'].map((name) => {
  const { url, formats } = picture(name)
  return { url, thumbnailUrl: formats.small.url }
})

/**
 * Adds what the short rows leave out. The hours are added to a start at 15 and may run past 24:
 * the air show with 30 hours ends at `at(18, 45)`, so `at` has to carry hours over into later
 * days.
 */
const more = others.map(
  ([name, eventTypeCd, city, locationName, days, hours, component], index) => {
    // Every town in the table needs an entry that `placeOf` can return, because taking the fields
    // out of undefined would throw. The town is also the only source of state and zip code.
    const { zip, state, lat, lng } = placeOf(city)
    // Not all in one spot.
    const spot = { lat: lat + Math.sin(index * 7) * 0.06, lng: lng + Math.cos(index * 5) * 0.08 }
    // Ids start at 7 because the events written out below take 1 to 6. Indexes 8, 17 and 26 have
    // no end date. Indexes 7, 15, 23 and 31 keep `lat` and `lng` but lack `loc`, and index 20 has
    // neither. Every fifth row, from index 0 on, gets the photos. A row inserted further up moves
    // these cases to other events.
    return {
      ...common,
      id: index + 7,
      slug: slugOf(name),
      name,
      startDate: at(days, 15),
      endDate: index % 9 === 8 ? null : at(days, 15 + hours),
      locationName,
      address1: `${100 + index * 13} Main Street`,
      address2: '',
      city,
      state,
      zipCode: zip,
      // Some come with one form of their position, one has none.
      ...(index === 20 ? {} : spot),
      ...(index % 8 === 7 || index === 20 ? {} : { loc: { coordinates: [spot.lng, spot.lat] } }),
      eventTypeCd,
      component,
      image: null,
      pictures: index % 5 === 0 ? photos : [],
    }
  },
)

/**
 * Events 1 and 4 lie in the past, the others ahead. The list is not sorted by date. A seventh
 * event written out here would need an id outside 7 to 40, which the expanded rows occupy. The
 * online event carries empty address fields and no position at all.
 */
export default [
  {
    ...common,
    id: 1,
    slug: 'fitness-morning',
    name: 'Delayed Entry Fitness Morning',
    startDate: at(-20, 13),
    endDate: at(-20, 15),
    locationName: 'Riverbend Park',
    address1: '40 Park Road',
    address2: '',
    city: 'Columbus',
    state: 'OH',
    zipCode: '43215',
    lat: 39.9751,
    lng: -83.0182,
    loc: { coordinates: [-83.0182, 39.9751] },
    image: picture('track'),
  },
  {
    ...common,
    ...office,
    id: 2,
    slug: 'family-evening',
    name: 'Delayed Entry Family Evening',
    startDate: at(5, 23),
    endDate: at(6, 1),
    image: picture('evening'),
  },
  {
    ...common,
    ...office,
    id: 3,
    slug: 'open-day',
    name: 'Open Day at the Riverbend Office',
    startDate: at(9, 15),
    endDate: at(9, 21),
    image: picture('gate'),
  },
  {
    ...common,
    id: 4,
    slug: 'campus-career-fair',
    name: 'Campus Career Fair',
    startDate: at(-3, 16),
    endDate: at(-3, 22),
    locationName: 'Student Union Ballroom',
    address1: '1 College Green',
    address2: 'Second floor',
    city: 'Dayton',
    state: 'OH',
    zipCode: '45402',
    lat: 39.7589,
    lng: -84.1916,
    loc: { coordinates: [-84.1916, 39.7589] },
    image: picture('classroom'),
  },
  {
    ...common,
    id: 5,
    slug: 'night-sky-with-halvane',
    name: 'Night Sky with the Halvane',
    startDate: at(16, 25),
    endDate: at(16, 27),
    locationName: 'Lakefront Observatory',
    address1: '700 Shore Drive',
    address2: '',
    city: 'Cleveland',
    state: 'OH',
    zipCode: '44113',
    lat: 41.4993,
    lng: -81.6944,
    loc: { coordinates: [-81.6944, 41.4993] },
    component: 'hv',
    image: picture('stars'),
  },
  {
    ...common,
    id: 6,
    slug: 'ask-a-medic',
    name: 'Ask a Medic: Health Careers Online',
    startDate: at(12, 22),
    endDate: at(12, 23),
    locationName: 'Online',
    address1: '',
    address2: '',
    city: '',
    state: '',
    zipCode: '',
    eventVirtual: true,
    eventVirtualUrl: '/site/events/ask-a-medic',
    component: 'vdr',
    image: picture('clinic'),
  },
  ...more,
]
