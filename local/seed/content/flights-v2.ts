import { date } from '../dates.ts'
import { picture } from '../media.ts'

const squadron = (name: string) => ({ id: name.length, name, emblem: null })

export default [
  {
    id: 3,
    name: '412',
    year: date(0).slice(0, 4),
    description: 'Sister flight of 411',
    squadron: squadron('Second Training Squadron'),
    fromRqdApi: false,
    lastUpdated: date(-1),
    folderName: 'flight-412',
    bmtphotos: [
      { id: 31, week: 0, image: picture('gate') },
      { id: 32, week: 1, image: picture('track') },
      { id: 33, week: 1, image: picture('classroom') },
    ],
  },
  {
    id: 2,
    name: '405',
    year: date(0).slice(0, 4),
    description: '',
    squadron: squadron('Fourth Training Squadron'),
    fromRqdApi: false,
    lastUpdated: date(-9),
    folderName: 'flight-405',
    bmtphotos: [],
  },
  {
    id: 1,
    name: '387',
    year: date(-90).slice(0, 4),
    description: 'Graduated with honors',
    squadron: squadron('Second Training Squadron'),
    fromRqdApi: false,
    lastUpdated: date(-75),
    folderName: 'flight-387',
    bmtphotos: [],
  },
]
