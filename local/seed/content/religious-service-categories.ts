/**
 * Builds the services of each faith, nested three deep: a category holds kinds of service, and a
 * kind holds entries made by this helper. The helper gathers whatever follows the details into an
 * array, so that an entry without a time, such as 'Announced by your instructor', gets an empty
 * multipleDates rather than none.
 */
const service = (details: string, ...multipleDates: string[]) => ({ details, multipleDates })

/**
 * A category may be empty: the last one keeps an empty array, so a loop over religiousServices
 * needs no special case.
 */
export default [
  {
    id: 1,
    order: 1,
    name: 'Christian',
    religiousServices: [
      {
        name: 'Catholic',
        services: [
          service('Mass, Base Chapel', 'Sunday, 0800', 'Sunday, 1100'),
          service('Confession, Base Chapel', 'Sunday, 0730'),
        ],
      },
      {
        name: 'Protestant',
        services: [
          service('Traditional service, Hope Chapel', 'Sunday, 0900'),
          service('Contemporary service, Hope Chapel', 'Sunday, 1030'),
        ],
      },
      { name: 'Orthodox', services: [service('Divine Liturgy, Base Chapel', 'Sunday, 0930')] },
    ],
  },
  {
    id: 2,
    order: 2,
    name: 'Jewish',
    religiousServices: [
      { name: 'Shabbat', services: [service('Evening service, Room 12', 'Friday, 1800')] },
      { name: 'High holy days', services: [service('Announced by your instructor')] },
    ],
  },
  {
    id: 3,
    order: 3,
    name: 'Muslim',
    religiousServices: [
      { name: 'Jumu’ah', services: [service('Friday prayer, Room 8', 'Friday, 1230')] },
    ],
  },
  {
    id: 4,
    order: 4,
    name: 'Buddhist and Hindu',
    religiousServices: [
      { name: 'Buddhist', services: [service('Meditation, Quiet Room', 'Sunday, 0900')] },
      { name: 'Hindu', services: [service('Puja, Room 8', 'Sunday, 1100')] },
    ],
  },
  { id: 5, order: 5, name: 'In preparation', religiousServices: [] },
]
