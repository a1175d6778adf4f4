/*
 * Describes the weeks of basic training, beginning with an introduction that is no week itself.
 * The compact list is mapped to the served form: numbers come from the position, picture names
 * become media, and a film's id becomes an address. Because of the introduction, an entry's
 * position and its week differ by one.
 */
import { photo } from '../media.ts'

/**
 * Photos and events may be left out and then become empty lists. Picture names are given without
 * path, as `photo` resolves them.
 */
interface Week {
  title: string
  description: string
  /**
   * Used as the placeholder of the video, and needed even for weeks that have no film.
   */
  cover: string
  photos?: string[]
  events?: string[]
  /** The film's id at the video service. */
  film?: string
}

/**
 * The order is the order of the weeks and also fixes all ids, so an entry inserted between others
 * changes the ids and week numbers after it.
 */
const weeks: Week[] = [
  {
    title: 'Introduction',
    description:
      'Seven and a half weeks at Brennick turn people who have never met into a flight. These pages show what happens when, and what the photos of your flight are about.',
    cover: 'graduation2',
    film: 'bmt-introduction',
  },
  {
    title: 'Week 0',
    description:
      'The bus arrives at night. Haircuts, uniforms and the first bed that has to be made twice: from now on the flight does everything together.',
    cover: 'arrival1',
    film: 'bmt-week-0',
    photos: ['arrival1', 'arrival2', 'arrival3'],
    events: ['Arrival and first call home', 'Haircuts and uniforms', 'Medical checks'],
  },
  {
    title: 'Week 1',
    description:
      'Drill begins, and so does the day at a quarter to five. The first fitness test shows everybody where they stand.',
    cover: 'fitness1',
    film: 'bmt-week-1',
    photos: ['drill1', 'fitness1', 'fitness2', 'drill2', 'classroom1', 'fitness3', 'drill3'],
    events: ['First fitness test', 'Dormitory arrangement', 'Reporting statements'],
  },
  {
    title: 'Week 2',
    description: 'Ranks, customs and courtesies, and the first inspection that somebody passes.',
    cover: 'classroom2',
    photos: ['classroom1', 'classroom2', 'classroom3'],
    events: ['Dormitory inspection', 'Career guidance'],
  },
  {
    title: 'Week 3',
    description:
      'First aid under pressure, and long hours in class. Mail from home matters most in this week.',
    cover: 'classroom3',
    events: ['First aid', 'Mental readiness'],
  },
  {
    title: 'Week 4',
    description: 'Over, under and through: the obstacle course asks for the whole flight.',
    cover: 'obstacles2',
    film: 'bmt-week-4',
    photos: ['obstacles1', 'obstacles2', 'obstacles3', 'march2'],
    events: ['Obstacle course', 'Teamwork exercise'],
  },
  {
    title: 'Week 5',
    description: 'Out of the dormitory and into tents, with everything on your back.',
    cover: 'campfire3',
    photos: ['march1', 'march3', 'campfire1', 'campfire2', 'campfire3'],
    events: ['March to the field camp', 'Night watch', 'Return to base'],
  },
  {
    title: 'Week 6',
    description: 'The final fitness test and the written one. Both can be repeated once.',
    cover: 'fitness3',
    events: ['Final fitness test', 'Final written test'],
  },
  {
    title: 'Week 7',
    description:
      'The coin ceremony makes trainees members of the service, and families see them again at the parade.',
    cover: 'graduation3',
    film: 'bmt-week-7',
    photos: ['graduation1', 'week8_Coins_1', 'graduation2', 'graduation3'],
    events: ['Coin ceremony', 'Graduation parade', 'Town pass'],
  },
]

/**
 * Each entry has a hundred numbers for its photos and as many for its events. "Week 1" stands at
 * position 2, so it gets the id 3, its photos get 200 to 206, and their `week` is 2 - 1 = 1. Up to
 * 100 items per list keep the ids apart. Photos and events count separately and share numbers, so
 * an id is unique only within its own kind. A week without a film has null as its `videoUrl`.
 */
export default weeks.map(({ title, description, cover, film, photos = [], events = [] }, at) => ({
  id: at + 1,
  order: at + 1,
  title,
  description,
  videoPlaceholder: photo(cover),
  videoUrl: film ? `https://videos.example/watch/${film}` : null,
  // Training begins in week 0.
  photos: photos.map((name, index) => ({ id: at * 100 + index, week: at - 1, image: photo(name) })),
  bmtEvents: events.map((event, index) => ({ id: at * 100 + index, title: event })),
}))
