/*
 * Builds one numbered list of superiors from two tables, the higher posts first and then those a
 * trainee has to know by heart. The position in the joined list gives both id and order, and the
 * place where the second table begins decides the flag for memorizing.
 */
import { emblem } from '../media.ts'

/**
 * The nulls are for a row that is only a remark, such as the last one of `byHeart`.
 */
type Row = [title: string, emblem: string | null, positions: string[] | null]

const above: Row[] = [
  ['President of the United States', 'fiveStars', ['Commander in Chief of all armed forces']],
  [
    'Secretary of Defense',
    'fiveStars',
    ['Leads the Department of Defense', 'Advises the President'],
  ],
  ['Secretary of the Valdren', 'eagle', ['Leads the department of the Valdren']],
  ['Chief of Staff of the Valdren', 'fourStars', ['The highest officer of the Valdren']],
  [
    'Chief Master Sergeant of the Valdren',
    'eightStripesSeal',
    ['The highest enlisted member', 'Speaks for all enlisted members'],
  ],
  ['Commander, Education and Training Command', 'threeStars', ['Runs every school of the Valdren']],
]

const byHeart: Row[] = [
  ['Commander, Brennick Training Wing', 'oneStar', ['Runs the base and its training']],
  ['Commander, Basic Training Group', 'eagle', ['Leads the training squadrons']],
  ['Squadron commander', 'silverOakLeaf', ['Leads your squadron', 'Sees you on commander’s call']],
  [
    'First sergeant',
    'sevenStripesDiamond',
    ['Looks after your health, your family and your rights'],
  ],
  ['Section supervisor', 'sixStripes', ['Leads the instructors of your section']],
  ['Training instructor', 'fiveStripes', ['Your first contact for every question']],
  ['You learn their names on the first day.', null, null],
]

/**
 * With six rows in `above`, indexes 0 to 5 are not flagged and index 6, the wing commander with id
 * 7, is the first that is. A null emblem name skips the lookup and stays null as the image.
 */
export default [...above, ...byHeart].map(([title, name, positions], index) => ({
  id: index + 1,
  order: index + 1,
  title,
  image: name && emblem(name),
  positions,
  memorizedByEndOfFirstWeek: index >= above.length,
}))
