/*
 * Answers requests for the photos of a flight without storing a list of them: activities, counts
 * and drawings are computed from the flight's id on each request. Every route first turns the
 * flight's name into a folder. The listing routes make addresses from its photos, and the last
 * route finds the photo behind such an address again and reads its drawing from disk. Addresses
 * therefore keep their meaning only while the calculation and the flight's data stay the same.
 */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { listOf } from '../content/collections.ts'
import { anyone, get } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { json, Reply } from '../server/service.ts'

const FILES = join(import.meta.dirname, '../media/training')
const PAGE_SIZE = 60

/** What is in an activity's photos, and how many photos a large flight has. */
const ACTIVITIES: [name: string, subjects: string[], photos: number][] = [
  ['Arrival', ['arrival'], 45],
  ['Classroom', ['classroom'], 28],
  ['Drill', ['drill'], 130],
  ['Fitness Test', ['fitness'], 75],
  ['Obstacle Course', ['obstacles'], 210],
  ['Field Week', ['march', 'campfire'], 1080],
  ['Graduation', ['graduation'], 320],
]

/** Of each subject there are ten drawings, which take turns. */
const drawingAt = (subjects: string[], at: number, flight: number) => {
  // A round is one turn of every subject. With two subjects and flight 3, photo 5 is the second
  // subject in round 2, and (2 * 7 + 3) % 10 + 1 gives drawing 8. As 7 and 10 share no factor, ten
  // rounds pass before a subject repeats a drawing.
  const round = Math.floor(at / subjects.length)
  return `${subjects[at % subjects.length]}${((round * 7 + flight) % 10) + 1}`
}

interface Photo {
  /**
   * Counted from 1, while `index` starts again at 0 on each page: position 60 is page 2, index 0.
   */
  page: number
  index: number
  drawing: string
}

interface Folder {
  activities: string[]
  photosOf: (activity: string) => Photo[]
}

/**
 * The photos of a flight. New flights have fewer activities and photos; the photographers have not
 * yet been to those without `year`, which the service reports as unavailable.
 */
function folderOf(name: string): Folder | null {
  const flight = listOf('flights-v2').find(({ folderName }) => folderName === name)
  if (!flight) throw new HttpError(404, 'There is no such folder')
  if (flight.year === null) return null
  const id = Number(flight.id)
  // Flight 3 has everything. For others the remainder runs from 0 to 7, so flight 10 has the first
  // two activities and flight 8 none.
  const done = ACTIVITIES.slice(0, id === 3 ? ACTIVITIES.length : id % (ACTIVITIES.length + 1))
  return {
    activities: done.map(([activity]) => activity),
    photosOf(asked) {
      const found = done.find(([activity]) => activity === asked)
      if (!found) throw new HttpError(404, 'There is no such activity')
      const [, subjects, most] = found
      // The divisor lies between 2 and 6: flight 10 divides by 2 and shows 23 of 45 arrivals.
      // Rounding up leaves at least one photo.
      const count = id === 3 ? most : Math.ceil(most / (2 + (id % 5)))
      return Array.from({ length: count }, (_, at) => ({
        page: Math.floor(at / PAGE_SIZE) + 1,
        index: at % PAGE_SIZE,
        drawing: drawingAt(subjects, at, id),
      }))
    },
  }
}

const UNAVAILABLE = json(200, { data: [], photosUnavailable: true })

const addressOf = (origin: string, flight: string, activity: string, photo: Photo, size: string) =>
  `${origin}/backend/photos/${[flight, activity, photo.page, photo.index, `${size}.jpg`]
    .map(encodeURIComponent)
    .join('/')}`

function photoAt(flight: string, activity: string, page: string, index: string): Photo | null {
  const folder = folderOf(flight)
  if (!folder) return null
  // Reverses the split into page and index. Text that is no number gives NaN, which finds nothing
  // and ends in the 404 below.
  const photo = folder.photosOf(activity)[(Number(page) - 1) * PAGE_SIZE + Number(index)]
  if (!photo) throw new HttpError(404, 'There is no such photo')
  return photo
}

/** The outside photo service, behind the backend. Anybody may see the photos. */
export const photoEndpoints = [
  get('/photos/:flight/activities', anyone, ({ path }) => {
    const folder = folderOf(path.flight)
    if (!folder) return UNAVAILABLE
    // The vendor's own folders lie beside those of the activities.
    return ['Activities', ...folder.activities, 'PSFiles'].map((name) => ({ name }))
  }),

  get('/photos/:flight/:activity', anyone, ({ path, query, origin }) => {
    const folder = folderOf(path.flight)
    if (!folder) return UNAVAILABLE
    const photos = folder.photosOf(path.activity)
    // A missing, unreadable or zero page means the first one. A page past the end gives no images,
    // but still the full total.
    const page = Number(query.get('pageIndex')) || 1
    const images = photos
      .filter((photo) => photo.page === page)
      .map((photo) => ({ image: addressOf(origin, path.flight, path.activity, photo, 'small') }))
    return { images, totalimages: photos.length }
  }),

  get('/photos/:flight/:activity/:page/:index', anyone, ({ path, origin }) => {
    const photo = photoAt(path.flight, path.activity, path.page, path.index)
    if (!photo) return UNAVAILABLE
    return { image: addressOf(origin, path.flight, path.activity, photo, 'large') }
  }),

  get('/photos/:flight/:activity/:page/:index/:file', anyone, ({ path }) => {
    const photo = photoAt(path.flight, path.activity, path.page, path.index)
    // The reply here is an image, so a flight without photos is an error instead of the JSON
    // notice.
    if (!photo) throw new HttpError(404, 'There is no such photo')
    const size = path.file === 'small.jpg' ? '-small' : ''
    const bytes = readFileSync(join(FILES, `${photo.drawing}${size}.jpg`))
    // Browsers may keep the picture for a year without asking again, so a changed drawing needs a
    // new address to be seen.
    return new Reply(200, 'image/jpeg', bytes, 'public, max-age=31536000, immutable')
  }),
]
