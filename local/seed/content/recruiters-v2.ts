/*
 * Generates 160 recruiters: one fixed person and 159 computed from their position. Nothing is
 * random, so names, places and gaps in the data are the same on each run with the same places.
 * Remainders of the id decide which fields are missing.
 */
import { places } from '../places.ts'

const COUNT = 160

const FIRST_NAMES =
  'Ada Ben Carmen Dev Elena Farid Grace Hugo Isla Jamal Keiko Leo Mina Nils Omar Petra Quinn Rosa Sam Tess Uma Victor Wren Xavier Yara Zoe'.split(
    ' ',
  )
const LAST_NAMES =
  'Alder Birch Castillo Dunn Easton Ferrer Grant Holloway Ibarra Jensen Kapoor Lowell Marsh Novak Okafor Pruitt Quigley Rhodes Sato Tanner Underwood Vega Walsh Yates Zimmer'.split(
    ' ',
  )
const RANKS = ['SSgt', 'TSgt', 'MSgt', 'SrC', 'tsgt', 'Capt ', 'Maj', '1st Lt ', 'Sgt', '']
const STREETS = ['Center Street', 'Lakeview Avenue', 'Market Square', 'Station Road', 'Union Way']

/** Component and type. The last two are unknown to the app, as some records of the real service are. */
const KINDS = [
  ['VD', 'EA'],
  ['VD', 'EA'],
  ['VD', 'HP'],
  ['HV', 'HV'],
  ['VDR', 'VDR'],
  ['vdr', 'vdr'],
  ['GRW', 'GRW'],
  ['LO', 'LO'],
  ['VD', 'BA'],
  ['VD', 'RO'],
  ['XT', 'XT'],
  [null, null],
]

/**
 * Wraps around at the end of the list, which must not be empty.
 */
const take = <T>(list: readonly T[], at: number) => list[at % list.length] as T

/** The recruiter whom the demo people know, with an account and a photo. */
const dana = {
  id: 1,
  firstName: 'Dana',
  lastName: 'Whitlock',
  rank: 'TSgt',
  type: 'EA',
  component: 'VD',
  email: 'recruiter@demo.test',
  officePhone: '614-555-0150 ext 7',
  address: '118 Center Street',
  city: 'Columbus',
  state: 'OH',
  zipCode: '43215',
  lat: 39.9612,
  lng: -82.9988,
  serviceZipCodes: ['43215', '45402'],
}

export const pageSize = 25

export default [
  dana,
  ...Array.from({ length: COUNT - 1 }, (_, index) => {
    // Id 1 belongs to the fixed recruiter.
    const id = index + 2
    const place = take(places, index)
    // Three recruiters in a row share a kind, so the twelve kinds repeat after 36.
    const [component, type] = take(KINDS, Math.floor(index / 3))
    // The steps 7 and 11 share no factor with the 26 first and 25 last names, so a pair of names
    // repeats only after 650 recruiters. Index 1 gives Hugo Lowell.
    const firstName = take(FIRST_NAMES, index * 7)
    const lastName = take(LAST_NAMES, index * 11)
    // Spreads recruiters of one town by at most 0.12 degrees of latitude and 0.16 of longitude.
    const spot = {
      lat: place.lat + Math.sin(index * 3) * 0.12,
      lng: place.lng + Math.cos(index * 2) * 0.16,
    }
    // Gaps can overlap: id 34 lacks both names, yet its email still contains them. Id 31 has a
    // latitude without a longitude, and id 23 has no zipCode but keeps it in serviceZipCodes.
    return {
      id,
      firstName: id % 17 === 0 ? null : firstName,
      lastName: id % 34 === 0 ? null : lastName,
      rank: take(RANKS, index * 3),
      type,
      component,
      email:
        id % 13 === 0
          ? null
          : `${firstName}.${lastName}.${id}@recruiting.valdren.test`.toLowerCase(),
      officePhone:
        id % 9 === 0 ? '' : `(${200 + (id % 700)}) 555-01${String(id % 100).padStart(2, '0')}`,
      address: id % 12 === 0 ? null : `${100 + id * 3} ${take(STREETS, index)}`,
      address2: null,
      city: id % 23 === 0 ? null : place.town,
      state: id % 19 === 0 ? null : place.state,
      zipCode: id % 23 === 0 ? null : place.zip,
      // Some have no place on the map, a few only half of one.
      lat: id % 8 === 0 ? null : spot.lat,
      lng: id % 8 === 0 || id % 31 === 0 ? null : spot.lng,
      serviceZipCodes: [place.zip, ...(id % 6 === 0 ? [take(places, index + 1).zip] : [])],
    }
  }),
]
