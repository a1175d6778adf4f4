/*
 * Builds the quiz questions of six categories from short rows that name the right choice first.
 * `category` moves that choice to a place that depends on the row's position, records the place as
 * the answer, and derives the slug from the position too. The order of the rows is therefore part
 * of the data: moving one changes its slug and the place of its answer.
 */
import { emblem } from '../media.ts'

/**
 * The right choice must come directly after the question. The number of wrong ones is free, and
 * the place of the answer adapts to it.
 */
type Row = [question: string, right: string, ...wrong: string[]]

/** The right choice stands at another place in each question. `emblems`: by the index of a question. */
const category = (
  slug: string,
  displayName: string,
  rows: Row[],
  emblems: Record<number, string> = {},
) =>
  rows.map(([question, right, ...wrong], index) => {
    // The place wraps around after the number of choices. With three wrong ones it runs 0, 1, 2, 3
    // and starts again at 0, so the sixth question of a category has its answer at 5 % 4 = 1. The
    // highest place equals wrong.length, which puts the right choice at the end.
    const answer = index % (wrong.length + 1)
    // Slugs count from 1 but `emblems` from 0, so key 8 belongs to the question with the slug
    // ending in 9. `toSpliced` returns a new array, which leaves `wrong` as it was.
    return {
      slug: `${slug}-${index + 1}`,
      question,
      choices: wrong.toSpliced(answer, 0, right),
      answer,
      image: emblems[index] ? emblem(emblems[index]) : null,
      questionCategory: { category: slug, displayName },
    }
  })

/**
 * Append new rows at the end to keep the existing slugs, corwensCreed-1 to corwensCreed-6.
 */
const creed = category('corwensCreed', 'The Corwen’s Creed', [
  [
    'How does every stanza of the creed begin?',
    'I am a Corwen of the Valdren.',
    'I came of my own free will.',
    'Those before me kept a light burning.',
    'I keep my word.',
  ],
  [
    'How long do I learn my craft?',
    'Until it holds in the dark',
    'Until the inspection is over',
    'Until somebody else can do it',
    'Until I am promoted',
  ],
  [
    'When do I keep my word?',
    'When nobody checks it',
    'When it is easy',
    'When I am asked twice',
    'When it is written down',
  ],
  [
    'What do I do with my mistakes?',
    'I own them before they grow.',
    'I wait until they are found.',
    'I leave them to the next watch.',
    'I write them down at home.',
  ],
  [
    'What do those beside me never do alone?',
    'Carry a load',
    'Stand a watch',
    'Fold a flag',
    'Learn a craft',
  ],
  [
    'How does the last stanza end?',
    'And I will not let it go out.',
    'And I bring everybody home.',
    'And I stay because people count on me.',
    'And I leave every post better than I found it.',
  ],
])

/**
 * The last three questions offer the same four choices and differ in which one stands first, that
 * is, which one is right. 'None of them' does not stay last: in the fourth question the answer
 * goes to place 3, behind it.
 */
const values = category('coreValues', 'Core Values', [
  [
    'Which of these is the first core value?',
    'Integrity first',
    'Service before self',
    'Excellence in all we do',
    'Courage under fire',
  ],
  ['How many core values are there?', 'Three', 'Two', 'Five', 'Seven'],
  [
    'You find a mistake in a form that you have already signed. Which value tells you to report it?',
    'Integrity first',
    'Service before self',
    'Excellence in all we do',
    'None of them',
  ],
  [
    'You give up a free evening to help your flight get ready. Which value is this?',
    'Service before self',
    'Integrity first',
    'Excellence in all we do',
    'None of them',
  ],
  [
    'You practice a drill again although it was good enough. Which value is this?',
    'Excellence in all we do',
    'Integrity first',
    'Service before self',
    'None of them',
  ],
])

/**
 * The third question comes out with its right choice at place 2, just before 'None of it'.
 */
const chain = category('chainOfCommand', 'Chain of Command', [
  [
    'Who stands at the top of the chain of command?',
    'The President',
    'The Secretary of Defense',
    'The Chief of Staff',
    'The squadron commander',
  ],
  [
    'Who is the first person you turn to with a question during training?',
    'Your training instructor',
    'The wing commander',
    'The Secretary of the Valdren',
    'Your recruiter',
  ],
  [
    'Which part must you know by heart by the end of the first week?',
    'The part closest to you, up to the wing commander',
    'The part from the President down to the Chief of Staff',
    'Only the name of your instructor',
    'None of it',
  ],
  [
    'Who speaks for all enlisted members to the Chief of Staff?',
    'The Chief Master Sergeant of the Valdren',
    'The first sergeant',
    'The group commander',
    'The section supervisor',
  ],
  [
    'Whom does the squadron commander report to?',
    'The group commander',
    'The first sergeant',
    'The Chief of Staff',
    'The training instructor',
  ],
])

/**
 * The last two questions make no sense without their pictures, so the keys in `emblems` must move
 * along when a row is inserted before them.
 */
const ranks = category(
  'rank',
  'Rank',
  [
    ['Which pay grade is a Staff Sergeant?', 'E-5', 'E-4', 'E-6', 'E-7'],
    ['How many stripes does a Corwen First Class wear?', 'Two', 'One', 'Three', 'Four'],
    [
      'Which officer wears two silver bars?',
      'A Captain',
      'A First Lieutenant',
      'A Major',
      'A Colonel',
    ],
    [
      'Which officer wears a gold oak leaf?',
      'A Major',
      'A Lieutenant Colonel',
      'A Captain',
      'A Brigadier General',
    ],
    ['How may you address a Lieutenant Colonel?', 'Colonel', 'Lieutenant', 'Major', 'General'],
    [
      'What marks a first sergeant among members of the same grade?',
      'A diamond in the middle of the chevron',
      'A star above the chevron',
      'One more stripe',
      'A gold bar',
    ],
    ['How many stars does a Major General wear?', 'Two', 'One', 'Three', 'Four'],
    ['Which rank has no chevrons?', 'Corwen Basic', 'Corwen', 'Senior Corwen', 'Staff Sergeant'],
    ['Whose insignia is this?', 'A Colonel', 'A Major', 'A Brigadier General', 'A Captain'],
    ['Which rank is this?', 'Technical Sergeant', 'Staff Sergeant', 'Master Sergeant', 'Chief'],
  ],
  { 8: 'eagle', 9: 'fiveStripes' },
)

/**
 * Times are strings, as a number would lose the leading zeros of '0030'. That question is the
 * third, so its choices come out as 1230, 2430, 0030, 0130.
 */
const time = category('militaryTime', 'Military Time', [
  ['What is 3:00 PM in military time?', '1500', '0300', '1300', '1700'],
  ['How do you say 0600?', 'Zero six hundred', 'Six o’clock', 'Six hundred', 'Sixty'],
  ['What is 12:30 AM in military time?', '0030', '1230', '2430', '0130'],
  ['What is 2145 on a 12-hour clock?', '9:45 PM', '8:45 PM', '9:45 AM', '11:45 PM'],
  [
    'How do you say 1905?',
    'Nineteen zero five',
    'Nineteen five',
    'Seven zero five',
    'Nineteen hundred five',
  ],
  ['Lights go out at 2100. When is that?', '9:00 PM', '11:00 PM', '10:00 PM', '9:00 AM'],
])

/**
 * With four choices a question, the fifth one has its answer at place 0 again, like the first.
 */
const drill = category('drill', 'Drill', [
  [
    'At the position of attention, at which angle do the feet stand?',
    '45 degrees',
    '30 degrees',
    '90 degrees',
    'Side by side',
  ],
  ['Which foot moves for parade rest?', 'The left one', 'The right one', 'Both', 'Neither'],
  [
    'How far apart are the heels at parade rest?',
    '12 inches',
    '6 inches',
    '18 inches',
    '24 inches',
  ],
  [
    'On which heel do you turn for a left face?',
    'The left heel',
    'The right heel',
    'Both heels',
    'Neither, you turn on the toes',
  ],
  ['Who salutes first?', 'The junior member', 'The senior member', 'The older one', 'Both at once'],
])

/**
 * Joins 37 questions. The category at the start of a slug keeps slugs distinct across the joined
 * lists.
 */
export default [...creed, ...values, ...chain, ...ranks, ...time, ...drill]
