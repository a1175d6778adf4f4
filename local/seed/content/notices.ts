import { at } from '../dates.ts'

export const pageSize = 25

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
]
