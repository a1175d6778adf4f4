import { at, date } from '../dates.ts'

const SQUADRONS = ['Second', 'Fourth', 'Seventh', 'Ninth'].map((name, id) => ({
  id: id + 1,
  name: `${name} Training Squadron`,
  emblem: null,
}))

interface Known {
  id: number
  name: string
  /** When its photos were last updated, in days from today. */
  updated: number
  more?: object
}

/** The flights that demo people follow. */
const known: Known[] = [
  { id: 3, name: '412', updated: -1, more: { description: 'Sister flight of 411' } },
  { id: 2, name: '405', updated: -9 },
  { id: 1, name: '387', updated: -75, more: { description: 'Graduated with honors' } },
  // Its photographers have not been there yet.
  { id: 4, name: '431', updated: -2, more: { year: null } },
  // Its photos are with the content service, which keeps none.
  { id: 5, name: '390', updated: -30, more: { fromRqdApi: false } },
]

/** Four new flights a week; the numbers begin anew each year, so that some come twice. */
const others: Known[] = Array.from({ length: 160 }, (_, at) => ({
  id: 10 + at,
  name: String(430 - ((at * 3) % 390)).padStart(3, '0'),
  updated: -3 - Math.floor((at * 7) / 4),
})).filter(({ name }) => known.every((flight) => flight.name !== name))

export default [...known, ...others].map(({ id, name, updated, more }) => ({
  id,
  name,
  year: date(updated).slice(0, 4),
  description: '',
  squadron: SQUADRONS[id % SQUADRONS.length],
  fromRqdApi: true,
  lastUpdated: at(updated),
  // The photo service tells flights with the same number apart.
  folderName: `Flight ${name}${id >= 140 ? ' B' : ''}`,
  ...more,
}))
