/*
 * Lists three notices whose dates are set relative to the current day, so that they do not expire
 * as time passes.
 */
import { at } from '../dates.ts'

export const pageSize = 25

/**
 * The first two are running; the third starts only in eight days and has no link.
 */
export default [
  {
    id: 1,
    type: 'alert',
    title: 'Brennick visitor center',
    message:
      'The visitor center opens an hour later this week. Graduation guests are not affected.',
    link: '/site/notices/visitor-center',
    startDate: at(-2),
    endDate: at(6),
  },
  {
    id: 2,
    type: 'action',
    title: 'New dates for the fitness test',
    message: 'Eight new dates for the fitness test',
    link: '/site/notices/fitness-test',
    startDate: at(-5),
    endDate: at(12),
  },
  {
    id: 3,
    type: 'critical',
    title: 'Storm season',
    message: 'The east gate is closed until tomorrow.',
    link: null,
    startDate: at(8),
    endDate: at(9),
  },
]
