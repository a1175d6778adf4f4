/**
 * Turns a nested table of questions into a flat list of categories. The outer keys are top
 * categories, the inner keys their child categories, and each question is a tuple of its wording
 * and the paragraphs of its answer. The mapping at the end builds the children with their
 * questions first, then the parent that refers to them, and puts the parent in front. Two counters
 * run through the whole table, so ids depend on the order of the entries and on the table being
 * mapped just once.
 */
type Question = [question: string, ...paragraphs: string[]]

/**
 * Returns a link as HTML, meant to be embedded in a paragraph. It is called while the table below
 * is being built, so it has to be defined above it. Neither the page nor the text is escaped here.
 */
const more = (page: string, text: string) => `<a href="/site/faq/${page}">${text}</a>`

/**
 * The order of the keys is the order of the output and of the numbering. That holds for names like
 * these, but a key that looks like a whole number would be moved to the front by JavaScript. Two
 * children of one parent cannot share a name, since the later key would replace the earlier.
 */
const CATEGORIES: Record<string, Record<string, Question[]>> = {
  'Joining Up': {
    'Who can join': [
      [
        'How old do I have to be?',
        'Seventeen with the consent of your parents, eighteen without. The upper limit is 42 for most careers.',
        `Some careers have limits of their own. ${more('age', 'See the list')}.`,
      ],
      [
        'Do I have to be a citizen?',
        'No. Permanent residents can enlist too. Some careers need a security clearance, and that needs citizenship.',
      ],
      [
        'I have tattoos. Is that a problem?',
        'Mostly not. Face, neck and hands are looked at more closely, and nothing may be offensive.',
        'Show pictures to your recruiter before you worry.',
      ],
      [
        'Can I join with asthma?',
        'Often, if you had no attack since your thirteenth birthday. Otherwise you can ask for a waiver.',
        'Bring the records of your doctor. The sooner they are there, the sooner it is decided.',
      ],
      [
        'Can I join when I have children?',
        'Yes. You need a plan for who looks after them while you train.',
      ],
    ],
    'The first steps': [
      [
        'What happens when I talk to a recruiter?',
        'You ask, they answer. You sign nothing, and a first talk takes about half an hour.',
        `${more('first-talk', 'Ten good questions')} to take along.`,
      ],
      [
        'How long does it take from application to training?',
        'Three months if everything fits, up to a year for careers with few places.',
      ],
      [
        'Which papers do I need?',
        'Birth certificate, social security card, driver license and school diploma.',
      ],
      [
        'Can I change my mind?',
        'Until you take the oath before training, yes. Tell your recruiter, that is all.',
      ],
    ],
    'Tests and medical': [
      [
        'What is on the aptitude test?',
        'Words, arithmetic, electronics, mechanics and a bit of logic. It takes about three hours.',
        `${more('practice', 'Try forty questions')} at home.`,
      ],
      [
        'What if I fail the test?',
        'You can take it again after a month, and a third time after six.',
      ],
      [
        'What does the medical examination look at?',
        'Eyes, ears, blood, joints, weight, and how you move. Plan a whole day.',
        'Wear contact lenses? Bring your glasses too.',
      ],
    ],
  },
  'Basic Training': {
    'Daily life': [
      [
        'How long is basic training?',
        'Seven and a half weeks.',
        'Then follows the school for your career.',
      ],
      [
        'When do I have to get up?',
        'At 5:45 in the morning. Lights go out at 21:00, and you will be glad.',
      ],
      [
        'May I have my phone?',
        'It stays locked away. You can call home in the first week, and later as a reward.',
        'Letters arrive every day, so let everybody write.',
      ],
      [
        'What is the food like?',
        'Better than its reputation. There is always a dish without meat.',
      ],
      ['Do I get time off?', 'A few hours on Sundays, and a day in town after graduation.'],
    ],
    'Getting ready': [
      [
        'How fit do I have to be?',
        'You should run a mile and a half without a break and manage twenty push-ups.',
        'More makes everything easier. The app has plans for eight weeks.',
      ],
      [
        'What should I pack?',
        'Little. The packing list in the app has everything, and what stays at home.',
      ],
      [
        'What should I learn before?',
        'The ranks, the reporting statement and how to salute. The flash cards help.',
      ],
      [
        'Can I train with others?',
        'Your recruiter meets with members every month. Families are welcome.',
      ],
    ],
    'For families': [
      [
        'How do I find the flight of my trainee?',
        'By the three digits on the first letter. Search for them in the app.',
      ],
      [
        'When can I visit?',
        'At graduation: Thursday to Sunday. You need a pass for each person.',
        `${more('graduation', 'Plan your visit')}.`,
      ],
      ['Why does nobody call?', 'Because the first weeks are full. No news is good news.'],
      ['Can I send a package?', 'Letters yes, food no. A package is opened in front of everybody.'],
    ],
  },
  Careers: {
    'Choosing a career': [
      [
        'Can I choose my career?',
        'You name your wishes, and your test scores say what is open. You know your career before you sign.',
      ],
      ['What if I don’t like it?', 'After two years you can apply for another one.'],
      [
        'Which careers work like a normal job?',
        'Many: health, offices, kitchens and workshops have regular hours.',
      ],
      ['Do I have to fly?', 'No. Only one in twenty does.'],
    ],
    Officers: [
      [
        'What is the difference between enlisted members and officers?',
        'Enlisted members are the specialists, officers lead them. Officers need a degree.',
      ],
      ['Can I become an officer later?', 'Yes. One in five started out enlisted.'],
      ['How long is officer training?', 'Eight and a half weeks, in classrooms and outdoors.'],
    ],
  },
  'Pay and Benefits': {
    Pay: [
      [
        'How much do I earn at the start?',
        'About 2,000 dollars a month before taxes. Housing and food come on top.',
        `${more('pay', 'The whole table')}.`,
      ],
      ['When is payday?', 'On the first and the fifteenth of each month.'],
      ['Is there a bonus?', 'For careers with few applicants, yes. Ask before you sign.'],
    ],
    'School and housing': [
      [
        'Who pays for college?',
        'The service pays up to 4,500 dollars a year while you serve, and more afterwards.',
      ],
      [
        'Where will I live?',
        'In barracks at first. Later, or with a family, you get money for rent.',
      ],
      ['How much vacation do I get?', 'Thirty days a year from the first year on.'],
      ['What about health insurance?', 'You pay nothing, and your family pays little.'],
    ],
  },
  'Reserve and Guard': {
    'Part-time service': [
      ['How much time does the reserve take?', 'One weekend a month and two weeks a year.'],
      ['Can I keep my job?', 'Yes. The law protects it while you are away.'],
      ['Do I go to basic training too?', 'Yes, to the same one.'],
      ['Can I switch to full time?', 'When there is a place in your career, yes.'],
    ],
  },
  'This App': {
    'Your account': [
      [
        'Do I need an account?',
        'No, you can look around as a guest. With one you can chat, save careers and keep your progress.',
      ],
      ['Who can see my data?', 'You, and the recruiter you are connected with. Nobody else.'],
      [
        'How do I delete my account?',
        'In the settings, under Delete Account. What we know about you goes with it.',
      ],
    ],
    'Connections and chats': [
      [
        'How do I connect with my recruiter?',
        'Scan their code, or type the twelve digits under Connections.',
      ],
      [
        'My recruiter does not answer',
        'They answer on weekdays. After three days, write to another one near you.',
      ],
    ],
  },
}

const slugOf = (text: string) => text.toLowerCase().replaceAll(/[^a-z0-9]+/g, '-')

/**
 * Counts parents and children together, so an id is unique across both levels. The table yields
 * ids 1 to 19.
 */
let categoryId = 0
/**
 * Separate from the category counter and never reset, so question ids are unique across
 * categories. The first category takes 1 to 5, the next one 6 to 9.
 */
let questionId = 0

/**
 * Serves both levels. `rest` is spread last, so it replaces the defaults: a parent passes
 * `primary` and `childCategories`, a child passes only `faqs`. What is not passed stays an empty
 * list or false, which gives both kinds the same set of fields.
 */
function category(name: string, rest: object) {
  // Each call uses up a number, so the order of the calls decides the ids.
  categoryId += 1
  return {
    id: categoryId,
    name,
    slug: slugOf(name),
    primary: false,
    childCategories: [],
    faqs: [],
    ...rest,
  }
}

/**
 * Numbers the questions and joins their answers. It moves the shared counter on, so calling it
 * twice for the same questions would give them new ids.
 */
const askedIn = (questions: Question[]) =>
  questions.map(([question, ...paragraphs]) => {
    questionId += 1
    // Two paragraphs become '<p>…</p><p>…</p>' without a gap. The text goes in as it is, which
    // lets the links from `more` work, so a literal < or & in the table has to be written as HTML.
    // A question without paragraphs would get an empty answer.
    const answer = paragraphs.map((text) => `<p>${text}</p>`).join('')
    return { id: questionId, slug: slugOf(question), question, answer }
  })

/** Each top category is followed by its own. */
export default Object.entries(CATEGORIES).flatMap(([name, inside]) => {
  // Has to run before the parent is made, because the parent lists the ids of its children. The
  // children therefore get the lower numbers: under 'Joining Up' they are 1, 2 and 3, and the
  // parent is 4.
  const children = Object.entries(inside).map(([title, questions]) =>
    category(title, { faqs: askedIn(questions) }),
  )
  // Copies only what is needed to refer to a child. The questions stay with the child's own record
  // and are not repeated in the parent.
  const childCategories = children.map(({ id, name, slug }) => ({ id, name, slug }))
  // `flatMap` removes one level of nesting, so parents and children end up side by side. The ids
  // in the result are not ascending: the list begins 4, 1, 2, 3, then 8, 5, 6, 7. Only `primary`
  // and `childCategories` tell the levels apart.
  return [category(name, { primary: true, childCategories }), ...children]
})
