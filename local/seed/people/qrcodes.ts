/*
 * Plants QR codes of four kinds, with view and submit counts as if they had been in use for a
 * while. Codes that recruiters made and codes made of events share one path through plantCodes,
 * which numbers them, saves them and then adds their drop-offs. Personal sites are saved with the
 * same function under the owner's id. Unit codes and drop-off places go directly into the record
 * store.
 */
import {
  type DropOff,
  dropOff,
  LOCATION,
  QR,
  type QrCode,
  saveQrCode,
  UNITS,
  type UnitQrCode,
} from '../../backend/qrCodes.ts'
import { records } from '../../store/records.ts'
import { at } from '../dates.ts'

/**
 * The type and the two dates are left out because plant fills them in. Drop-offs are listed with
 * the code for convenience, but are recorded separately and never saved as a field by plantCodes.
 */
type Planted = Omit<QrCode, 'qrType' | 'createAt' | 'updatedAt'> & { dropOffs?: DropOff[] }

/** Made by the recruiters themselves. */
const saved: Record<string, Planted[]> = {
  'user-recruiter': [
    {
      name: 'Riverbend Mall, main entrance',
      secondarySource: 'CE',
      description: 'Poster beside the directory. Ask security for the key to the frame.',
      views: 214,
      submits: 17,
      dropOffs: [
        { locationName: 'Riverbend Mall', date: at(-62, 15), notes: 'First poster, size A2.' },
        { locationName: 'Riverbend Mall', date: at(-31, 16.5) },
        {
          locationName: 'Public Library',
          date: at(-12, 18),
          notes: 'Left ten cards at the information desk, too.',
        },
      ],
    },
    {
      name: 'Fitness morning',
      secondarySource: 'SP',
      description: 'For people who bring a friend.',
      views: 58,
      submits: 6,
      dropOffs: [{ locationName: 'Center Street Gym', date: at(-3, 13) }],
    },
    {
      name: 'Business card',
      secondarySource: 'OV',
      views: 1032,
      submits: 88,
    },
    { name: 'College open house', secondarySource: 'CO', views: 91, submits: 12 },
    { name: 'Old office window', secondarySource: 'OV', views: 377, submits: 9, hidden: true },
  ],
  'user-student': [{ name: 'Dormitory board', secondarySource: 'CO', views: 12, submits: 1 }],
}

/**
 * Shared by two of the events through a spread; the others name their own contact or none.
 */
const poc = {
  pocName: 'Alicia Moreno',
  pocEmail: 'alicia.moreno@demo.test',
  pocPhone: '6145550177',
}

/** Made of events in the recruiting system. */
const ofEvents: Record<string, Planted[]> = {
  'user-recruiter': [
    {
      name: 'Riverbend High School Career Day',
      secondarySource: 'HS',
      description: 'Table by the main entrance, from first bell.',
      address: '40 School Lane, Columbus, OH',
      start: at(1, 14),
      end: at(1, 19),
      views: 0,
      submits: 0,
      ...poc,
    },
    {
      name: 'Lakeside Air Show',
      secondarySource: 'CE',
      description: 'Three days with the flying team. Tent 12, next to the simulator.',
      address: 'Lakeside Airfield, Sandusky, OH',
      nationalEventId: 'N-2207',
      start: at(20, 14),
      end: at(22, 23),
      views: 41,
      submits: 3,
      pocName: 'Events office',
      pocPhone: '4195550160',
    },
    {
      name: 'Job fair at the convention center',
      secondarySource: 'CF',
      start: at(45, 15),
      end: at(45, 21),
      views: 0,
      submits: 0,
    },
    {
      name: 'Spring Expo',
      secondarySource: 'CF',
      description: 'Forty-one forms on one day.',
      start: at(-40, 15),
      end: at(-39, 21),
      views: 306,
      submits: 41,
      ...poc,
    },
    {
      name: 'Northgate football game',
      secondarySource: 'HS',
      start: at(-9, 23),
      end: at(-8, 2),
      views: 65,
      submits: 4,
      hidden: true,
    },
  ],
}

/**
 * One site per owner, since the owner's id is also the key it is saved under.
 */
const sites: Record<string, Planted> = {
  'user-recruiter': { name: 'TSgt Dana Whitlock', views: 512, submits: 34 },
  'user-student': { name: 'C1C Theo Marsh', views: 7, submits: 0 },
}

/**
 * The names match the locationName of the drop-offs above. A place renamed here has to be renamed
 * there, too.
 */
const places = [
  { name: 'Riverbend Mall', description: 'North entrance', latitude: 39.9926, longitude: -82.9855 },
  {
    name: 'Public Library',
    description: 'Information desk on the second floor',
    latitude: 39.9608,
    longitude: -82.9887,
  },
  { name: 'Center Street Gym', description: '', latitude: 39.9665, longitude: -83.0021 },
]

/**
 * The contact fields are optional: one unit has none of them and another just an email address.
 */
const units: Omit<UnitQrCode, 'qrType' | 'hidden'>[] = [
  {
    name: 'Riverbend Squadron',
    component: 'VD',
    description: 'Recruits for the whole of the county, with an office on Center Street.',
    contactName: 'Priya Nair',
    contactPhoneNumber: '6145550151',
    contactEmail: 'unit@demo.test',
    views: 240,
    submits: 19,
  },
  {
    name: '121st Maintenance Wing',
    component: 'GRW',
    description: 'Part-time positions on the flight line, one weekend a month.',
    contactName: 'Lee Foster',
    contactPhoneNumber: '6145550152',
    contactEmail: 'lee.foster@demo.test',
    views: 82,
    submits: 11,
  },
  {
    name: 'Marrowford Reserve Medical Squadron',
    component: 'VDR',
    description: 'Nurses, medics and laboratory staff who keep their civilian job.',
    views: 33,
    submits: 2,
  },
  {
    name: 'Halvane Orbital Operations',
    component: 'HV',
    description: 'Operators who watch over satellites, around the clock.',
    contactEmail: 'orbital@demo.test',
    views: 127,
    submits: 25,
  },
]

export function plant(): void {
  const plantCodes = (all: Record<string, Planted[]>, qrType: 'vna' | 'talluxEvent') => {
    // The position in the list becomes the number in the key, so new codes belong at the end. A
    // notification in messaging.ts refers to the recruiter's first event code by its number and
    // repeats its title, address and times.
    for (const [owner, codes] of Object.entries(all))
      for (const [index, { dropOffs = [], ...code }] of codes.entries()) {
        // The recruiter's first code of his own ends in vna_1, the student's in
        // vna_1_user-student. The suffix keeps the keys of two owners apart even where their
        // numbers are the same.
        const sort = `${QR}${qrType}_${index + 1}${owner === 'user-recruiter' ? '' : `_${owner}`}`
        const dates = { createAt: at(-90), updatedAt: at(-90) }
        // The type and dates are spread in last. A drop-off needs the saved code that this call
        // returns, so saving comes first.
        const planted = saveQrCode(owner, sort, { ...code, ...dates, qrType })
        // Codes without drop-offs fall back to an empty list and skip this loop.
        for (const each of dropOffs) dropOff(owner, planted, each)
      }
  }
  plantCodes(saved, 'vna')
  plantCodes(ofEvents, 'talluxEvent')
  // The owner's id is passed twice, as the owner and as the key.
  for (const [owner, site] of Object.entries(sites))
    saveQrCode(owner, owner, { ...site, qrType: 'mySite', createAt: at(-90), updatedAt: at(-90) })
  // Places are numbered from 1 and belong to the recruiter alone.
  for (const [index, place] of places.entries())
    records.put('user-recruiter', `${LOCATION}${index + 1}`, place)
  // All units share one partition, so their position alone sets the keys apart: unit_1 to unit_4.
  for (const [index, unit] of units.entries())
    records.put<UnitQrCode>(UNITS, `${QR}unit_${index + 1}`, {
      ...unit,
      qrType: 'unit',
      hidden: false,
    })
}
