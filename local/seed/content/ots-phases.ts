/*
 * Describes the five phases of the school in order, with a cover photo, an optional film and the
 * events of each. The mapping numbers phases and events by position and turns film names into
 * video addresses.
 */
import { photo } from '../media.ts'

const phases = [
  {
    title: 'Indoctrination',
    description:
      'Three days to arrive, to learn how the school works and to meet the flight that you will lead and follow.',
    cover: 'arrival2',
    film: 'ots-indoctrination',
    events: ['In-processing', 'Uniform issue', 'Fitness assessment'],
  },
  {
    title: 'Development',
    description:
      'Leadership in small groups: every candidate gives orders, takes them, and hears afterwards how it was.',
    cover: 'classroom1',
    film: 'ots-development',
    events: ['Leadership reaction course', 'Briefing skills', 'Drill and ceremonies'],
  },
  {
    title: 'Application',
    description: 'A week in the field, in which candidates plan and lead missions by themselves.',
    cover: 'campfire1',
    events: ['Field exercise', 'Mission planning'],
  },
  {
    title: 'Transition',
    description: 'Senior candidates lead the school, and prepare for their first unit.',
    cover: 'drill3',
    events: ['Leading the wing', 'First assignment'],
  },
  {
    title: 'Graduation',
    description: 'Oath, parade and the first salute.',
    cover: 'graduation1',
    film: 'ots-graduation',
    events: ['Commissioning ceremony', 'Parade'],
  },
]

/**
 * Event ids stay distinct up to ten events a phase: the second phase has 11, 12 and 13. They are
 * numbered before the list is reversed, so the array starts with the highest order, and whoever
 * shows the events must sort by `order`. A phase without a film gets null as its videoUrl.
 */
export default phases.map(({ title, description, cover, film, events }, at) => ({
  id: at + 1,
  order: at + 1,
  title,
  description,
  videoPlaceholder: photo(cover),
  videoUrl: film ? `https://videos.example/watch/${film}` : null,
  // Entered late first, as editors do.
  otsEvents: events
    .map((event, index) => ({ id: at * 10 + index + 1, title: event, order: index + 1 }))
    .reverse(),
}))
