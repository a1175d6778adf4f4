/*
 * Checks how recruiters are ordered and lettered, that overseas categories have names, and how
 * stored numbers are dialled. The sorting test joins the ids into one string, so a failure shows
 * the whole order at once.
 */
import { dialable } from '#/recruiters/finder/dialable'
import { lettersOf, orderRecruiters } from '#/recruiters/finder/ordering'
import { overseasRecruiters } from '#/recruiters/finder/overseas'
import { overseasCategoryOf, type Recruiter } from '#/recruiters/finder/records'

const here = { lat: 40, lng: -83 }
const order = (...recruiters: Recruiter[]) =>
  orderRecruiters(recruiters)
    .map(({ id }) => id)
    .join(' ')

// The pair 0, 0 counts as no place, so `nowhere` ends up last although Garrowan sorts before
// Halvane. `halfPlaced` has one coordinate, which is enough to keep its component's position.
test('recruiters are sorted by component, then by name, then by whether they have a place', () => {
  expect(
    order(
      { id: 'reserve', component: 'VDR', lastName: 'Ash', firstName: 'Al', ...here },
      { id: 'nowhere', component: 'GRW', lastName: 'Ash', firstName: 'Al', lat: 0, lng: 0 },
      { id: 'unnamed', component: 'vd', firstName: 'Al', ...here },
      { id: 'lastOnly', component: 'VD', lastName: 'Aa', ...here },
      { id: 'second', component: 'VD', lastName: 'OAK', firstName: 'ben', ...here },
      { id: 'first', component: 'vd', lastName: 'oak', firstName: 'Ada', ...here },
      { id: 'halfPlaced', component: 'HV', lastName: 'Oak', firstName: 'Cy', lat: 40 },
      { id: 'unknown', component: 'XX', ...here },
    ),
  ).toBe('unknown halfPlaced first second lastOnly unnamed reserve nowhere')
})

test('letters count only recruiters with a pin', () => {
  const recruiters: Recruiter[] = [
    { lat: 40 },
    ...Array.from({ length: 27 }, () => ({ ...here })),
    {},
  ]
  // The pin at index 26, the 27th, is labelled 10. The recruiters without a pin at both ends use
  // up no letter.
  expect([...lettersOf(recruiters).values()].join('')).toBe('ABCDEFGHIJKLMNOPQRSTUVWXYZ10')
  expect(lettersOf(recruiters).get(recruiters[0] ?? {})).toBeUndefined()
})

test('every overseas recruiter has a category that the app can name', () => {
  expect(overseasRecruiters.filter((each) => !overseasCategoryOf(each))).toEqual([])
})

// The plus counts even behind a bracket, and a comma leads the extension.
test.each([
  ['(614) 555-0150 EXT 7', '6145550150,7'],
  ['+81 42 555 0101', '+81425550101'],
  ['(+49) 6371 555', '+496371555'],
])('%s is dialled as %s', (stored, dialled) => {
  expect(dialable(stored)).toBe(dialled)
})
