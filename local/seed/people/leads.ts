/*
 * Fills the record store with leads, referrals, personal data and calendar events for a few
 * owners. The varying fields of a prospect are computed from its index with remainders, so the mix
 * of cases is the same on each run while creation dates move with the clock. plantDated writes one
 * prospect under a key made from its time and returns that key, which lets plant file a referral's
 * personal data under the same id.
 */
import { accessForms } from '../../backend/accessForms.ts'
import {
  CALENDAR_EVENT,
  type CalendarEvent,
  LEAD,
  type Lead,
  PERSONAL_DATA,
  type PersonalData,
  REFERRAL,
  type Referral,
} from '../../backend/leads.ts'
import { records, timeKey } from '../../store/records.ts'
import { at, DAY } from '../dates.ts'
import type { Account } from '../plant.ts'

/** Serves already: her email address is one of the service, but her profile lacks what rewards need. */
export const accounts: Account[] = [
  {
    id: 'user-nora',
    email: 'nora@valdren.test',
    firstName: 'Nora',
    lastName: 'Quill',
    connectionCode: '310044200271',
  },
]

const HOUR = DAY / 24

const FIRST_NAMES =
  'Hector Ivy Noel Amara Ben Carla Dmitri Elise Farid Gwen Hugo Ines Jamal Kaya Liam Mina Nolan Olive Pablo Quinn Rosa Sven Talia Umar Vera Wes Xena Yusuf Zoe'.split(
    ' ',
  )
const LAST_NAMES =
  'Salas Tran Baptiste Adler Brooks Castillo Dunn Espinoza Fowler Garrett Huang Ibarra Jensen Kaplan Lowell Mercer Navarro Okafor Pruitt Ramsey Stone Tucker Underwood'.split(
    ' ',
  )
const STREETS = ['Maple Avenue', 'Mill Street', 'Lakeview Drive', 'Ninth Street']

const EVENT_TYPES = ['OV', 'HS', 'CF', 'CO', 'SP']
const LEAD_TYPES = [
  'Enlisted Accession',
  'Health Professional',
  'Line Officer',
  'Special Warfare (Spec Ops)',
]
const TRAINING = ['NOT_SENT', 'SENT_TO_LEAD', 'ACCEPTED'] as const
const PRESCREENING = ['NOT_SENT', 'SENT_TO_LEAD', 'COMPLETED', 'EXPIRED'] as const
const EDUCATION = ['none', 'highSchool', 'techSchool', 'college', 'healthcare']
const CITIZENSHIP = ['citizen', 'citizen[overseas]', 'immigrant[green card >2]']
const CONTACT = ['phone', 'email', 'text'] as const

/** Takes them in turn, so that every kind occurs. */
const pick = <T>(all: readonly T[], index: number) => all[index % all.length] as T

/** The first ones are hours old, the last ones nearly a year. */
const hoursAgo = (index: number) => 2 + index * 7 + Math.floor(index ** 2 / 6)

/**
 * Adds the index to the prefix instead of appending it: numbered(1000, 5) ends in 1005. Leads use
 * 1000 to 1189 and referrals start at 2000, so the two ranges stay apart.
 */
const numbered = (prefix: number, index: number) =>
  `614555${String(prefix + index).padStart(4, '0')}`

/**
 * First names advance by one and last names by three. With 29 and 23 names, which share no factor,
 * a pair comes back only after 667 prospects. The shift starts referrals elsewhere in the lists,
 * so they don't mirror the leads.
 */
function common(index: number, shift: number) {
  const firstName = pick(FIRST_NAMES, index + shift)
  const lastName = pick(LAST_NAMES, index * 3 + shift)
  // The event id is set for indexes 1, 7, 13, 19 and so on. Index 19 takes entry 3, '5110'; '5102'
  // is listed twice and so comes up twice as often. The ids must be keys of the events below.
  return {
    firstName,
    lastName,
    email: `${firstName}.${lastName}.${index + shift}@demo.test`.toLowerCase(),
    secondarySource: pick(EVENT_TYPES, index),
    leadType: pick(LEAD_TYPES, Math.floor(index / 3)),
    recruitAssignedToMe: index % 3 !== 0,
    ...(index % 6 === 1
      ? { talluxEventId: pick(['5102', '5107', '5102', '5110'], Math.floor(index / 6)) }
      : {}),
  }
}

/** Some were only just entered: nothing is known but their names and how to reach them. */
function body(index: number) {
  if (index % 7 === 3) return {}
  // Index 2 gives age 26, height 62 and weight 141.
  return {
    age: 16 + ((index * 5) % 30),
    height: 60 + (index % 17),
    weight: 115 + ((index * 13) % 120),
  }
}

const lead = (index: number): Omit<Lead, 'createdAt' | 'updatedAt'> => ({
  ...common(index, 0),
  ...(index % 2 ? {} : body(index)),
  fastTrack: index % 5 !== 4,
  contactType: index % 2 ? 'SMS' : 'QR',
  hidden: index % 23 === 22,
  phoneNumber: numbered(1000, index),
  zipCode: '43215',
  recruiterComponent: 'VD',
  rx2pStatus: pick(TRAINING, index),
  prescreeningStatus: pick(PRESCREENING, index),
  ...(index % 4 ? {} : { notes: 'Met at the career fair. Wants to know more about the reserve.' }),
})

/**
 * Every ninth phone number, first at index 8, is written with brackets and an extension, so both
 * plain digits and free text occur.
 */
const referral = (index: number): Omit<Referral, 'createdAt' | 'updatedAt'> => ({
  ...common(index, 11),
  ...body(index),
  completed: index % 19 === 18,
  fastTrack: index % 4 === 1,
  middleName: index % 5 ? '' : 'Lee',
  phoneNumber: index % 9 === 8 ? `(614) 555-${2000 + index} ext. 12` : numbered(2000, index),
  armedServices: index % 8 === 0,
  contactByValdren: true,
  contactByGarrowan: index % 3 === 0,
  contactByTheReserve: index % 2 === 0,
  preferredMethodOfContact: pick(CONTACT, index),
})

/**
 * The parts stay within valid dates: years 1991 to 2010, months 01 to 09, days 10 to 19. Index 25
 * gives 2005-08-15.
 */
const personalData = (index: number): PersonalData => ({
  dateOfBirth: `${2010 - (index % 20)}-0${1 + (index % 9)}-1${index % 10}`,
  citizenship: pick(CITIZENSHIP, index),
  address: `${100 + index} ${pick(STREETS, index)}`,
  city: 'Columbus',
  state: 'OH',
  zipCode: '43215',
  educationLevel: pick(EDUCATION, index),
})

/**
 * One event is past, one is running while the seed is planted and two lie ahead. The times are
 * worked out once, when the module loads.
 */
const events: Record<string, CalendarEvent> = {
  '5102': {
    title: 'Riverbend High School Career Day',
    address: '900 School Road, Columbus, OH 43215',
    description: 'Table 12 in the gym. Bring the pull-up bar and the banner.',
    startTime: Date.parse(at(-12, 14)),
    endTime: Date.parse(at(-12, 19)),
  },
  '5107': {
    title: 'Campus Fair: Engineering & Health',
    address: '1 College Green, Dayton, OH 45402',
    description: 'Ask for Professor Lindt at the front desk.',
    startTime: Date.now() - 2 * HOUR,
    endTime: Date.now() + 4 * HOUR,
  },
  '5110': {
    title: 'Open Evening at the Office',
    address: '118 Center Street, Columbus, OH 43215',
    description: 'Families are welcome. Two members talk about their first year.',
    startTime: Date.parse(at(6, 22)),
    endTime: Date.parse(at(7, 0)),
  },
  '5113': {
    title: 'County Fair',
    description: 'The tent stands next to the stage.',
    startTime: Date.parse(at(20, 15)),
    endTime: Date.parse(at(20, 23)),
  },
}

/** How many leads and referrals each of them has. */
const COUNTS: [string, number, number][] = [
  ['user-recruiter', 190, 150],
  ['user-student', 12, 4],
  ['user-manager', 6, 3],
]

export function plant(): void {
  for (const [owner, leads, referrals] of COUNTS) {
    // The index also sets the age. Lead 0 is 2 hours old and lead 189 is 2 + 1323 + 5953 = 7278
    // hours old, about 303 days. Neighbours are at least 7 hours apart, which keeps the times
    // behind their keys distinct.
    for (let index = 0; index < leads; index++) {
      const process = owner === 'user-student' ? { processType: 'TALLUX-TF_STUDENT_RECRUITER' } : {}
      plantDated(owner, LEAD, hoursAgo(index), { ...lead(index), ...process })
    }
    for (let index = 0; index < referrals; index++) {
      const id = plantDated(owner, REFERRAL, hoursAgo(index) + 5, referral(index))
      records.put(owner, PERSONAL_DATA + id, personalData(index))
    }
  }
  for (const owner of ['user-recruiter', 'user-student'])
    for (const [id, event] of Object.entries(events)) records.put(owner, CALENDAR_EVENT + id, event)
  accessForms.file('user-recruiter', { effectiveOn: at(-100), expiresOn: at(265) })
}

/**
 * The id and both dates derive from one reading of the clock, so key and createdAt agree. The
 * dates are spread in last.
 */
function plantDated(owner: string, prefix: string, hours: number, prospect: object): string {
  const time = Date.now() - hours * HOUR
  const createdAt = new Date(time).toISOString()
  const id = timeKey(time)
  records.put(owner, prefix + id, { ...prospect, createdAt, updatedAt: createdAt })
  return id
}
