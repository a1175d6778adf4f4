/*
 * Turns a hand-written table of headlines into news articles with author, date, picture and link.
 * A row names its desk, and the desk supplies the author and a set of usual pictures; a row may
 * name a scene of its own instead. Id, date and choice of picture follow from the position in the
 * table, so a row inserted at the top renumbers the articles below it, makes them two days older
 * and can give them other pictures.
 */
import { date } from '../dates.ts'
import { photo, scene } from '../media.ts'

/**
 * An entry pairs the author with the desk's usual pictures, and that order matters because the
 * mapping below takes the pair apart by position. `as const` keeps the entries typed as pairs;
 * without it, author and pictures would both have the type "string or list". A picture list must
 * not be empty, since the index is taken modulo its length. `map` also passes the index and the
 * whole list to `photo` and `scene`, so an optional second parameter added to either would receive
 * the index here.
 */
const DESKS = {
  training: [
    'Dana Whitlock',
    ['drill1', 'march2', 'obstacles1', 'campfire1', 'graduation2'].map(photo),
  ],
  flying: ['Marcus Oyelaran', ['hangar', 'jets', 'turbine', 'airdrop', 'drone'].map(scene)],
  people: ['Priya Raman', ['gears', 'map', 'convoy', 'watchtower'].map(scene)],
  health: ['Jonas Lindqvist', ['monitor', 'ambulance', 'lab', 'pharmacy'].map(scene)],
  school: ['Elena Duarte', ['classroom1', 'classroom2', 'classroom3'].map(photo)],
  space: ['Tom Aldous', ['satellite', 'dishes', 'radar', 'rocket'].map(scene)],
  sport: ['Keisha Morgan', ['fitness1', 'fitness2', 'fitness3'].map(photo)],
  base: ['Base News Desk', ['construction', 'warehouse', 'power', 'weather'].map(scene)],
} as const

/** The newest first; one comes about every second day. */
const NEWS: [desk: keyof typeof DESKS, title: string, snippet: string, scene?: string][] = [
  [
    'training',
    'First flight of the year graduates at Brennick',
    'Six hundred and twelve trainees marched past their families on Friday morning, in snow.',
  ],
  [
    'flying',
    'New tankers arrive a month early',
    'The first three aircraft landed at Corrin Field. Their crews have trained for a year.',
    'hangar',
  ],
  [
    'people',
    'Two sisters, one oath',
    'They signed up a year apart without telling each other. Now they share a barracks.',
  ],
  [
    'school',
    'Aptitude test goes digital everywhere',
    'The last paper test was taken last week. Results now come within the hour.',
  ],
  [
    'health',
    'Shorter waits for medical examinations',
    'Four new centers open in spring. Most applicants will be seen within ten days.',
  ],
  [
    'space',
    'Halvane takes over two ground stations',
    'Both will watch for debris around the clock, starting next month.',
  ],
  [
    'sport',
    'Half marathon: registration is open',
    'The route leads along the runway for the first time. Families can join for the last mile.',
  ],
  [
    'base',
    'Visitor center stays open later',
    'Until the end of the season the doors close at eight in the evening.',
  ],
  [
    'training',
    'Packing list loses four items',
    'Trainees get towels, soap and two padlocks on arrival. What you no longer need to bring.',
  ],
  [
    'flying',
    'Crew lands safely after bird strike',
    'One engine stopped twenty minutes after take-off. The pilots had practiced just that.',
  ],
  [
    'people',
    'The cook who feeds nine hundred',
    'She starts at three in the morning and knows who is allergic to what.',
    'kitchen',
  ],
  [
    'school',
    'More places for language students',
    'Eleven languages are taught at Sallow Point, four of them for the first time.',
  ],
  [
    'health',
    'Sleep matters more than the extra mile',
    'A study with two hundred trainees shows what one more hour in bed is worth.',
  ],
  [
    'space',
    'A satellite turns twenty',
    'It was built to last for seven years. Its operators were in kindergarten at the launch.',
  ],
  [
    'base',
    'Road works at the east gate',
    'Plan ten more minutes on graduation weekends. Buses use the north gate.',
  ],
  [
    'training',
    'What instructors wish you knew',
    'Three of them answer the same question: what makes the first week easier?',
  ],
  [
    'sport',
    'Basketball team wins for the third time',
    'The final against the reserve went into overtime, twice.',
  ],
  [
    'flying',
    'Helicopter crew finds hikers in fog',
    'They had been missing for two days. All four are well.',
    'helicopter',
  ],
  [
    'people',
    'Reservist by weekend, teacher by week',
    'His students found out when an aircraft flew over the school and he knew its number.',
  ],
  [
    'school',
    'Degree in four years, without leaving work',
    'The evening program grows from three subjects to nine.',
  ],
  [
    'base',
    'Barracks get new roofs',
    'The oldest buildings come first. Nobody has to move for long.',
  ],
  [
    'health',
    'Dentists on wheels',
    'Two trucks visit the smaller bases every six weeks.',
    'ambulance',
  ],
  [
    'space',
    'How to see the station tonight',
    'It crosses the sky shortly after sunset. You need no telescope.',
  ],
  [
    'training',
    'Letters from week three',
    'Trainees write home by hand. Some families let us read along.',
  ],
  [
    'flying',
    'Parachute jump number ten thousand',
    'He still checks everything twice, and has a sandwich first.',
    'airdrop',
  ],
  [
    'people',
    'A wedding between two deployments',
    'The band played by video. The cake came by transport aircraft.',
  ],
  [
    'sport',
    'Rowing without a river',
    'The new machines stand in the old hangar, and there is a waiting list.',
    'diver',
  ],
  [
    'school',
    'Robots built in nine weeks',
    'High school teams showed theirs at the base. One of them makes coffee.',
    'gears',
  ],
  [
    'base',
    'Solar roof powers the dining hall',
    'On bright days it has some left for the laundry.',
    'power',
  ],
  [
    'health',
    'How to drink enough in summer',
    'Thirst comes late. Our medics explain the simple rule that works.',
  ],
  ['training', 'More time for first aid', 'A whole week of basic training now belongs to it.'],
  [
    'flying',
    'Weather flight into a hurricane',
    'Eleven hours, four crossings of the eye, and data that warned a coast.',
    'weather',
  ],
  [
    'people',
    'From refugee to crew chief',
    'She arrived with one bag. Today twelve people work for her.',
    'turbine',
  ],
  [
    'space',
    'Night shift at the radar',
    'They sort what flies up there: satellites, rocket stages, and one lost glove.',
    'radar',
  ],
  [
    'school',
    'Scholarships: what changes this year',
    'The deadline moves to March, and recommendations may come from coaches too.',
  ],
  [
    'sport',
    'Climbing wall opens to families',
    'On Sundays there are courses for everybody over six.',
    'summit',
  ],
  [
    'base',
    'The oldest tree on the base',
    'It survived two storms and a truck. Now it has a fence.',
  ],
  [
    'health',
    'Glasses are no obstacle',
    'Which jobs need perfect eyes, and why most of them do not.',
  ],
  [
    'training',
    'New boots, fewer blisters',
    'The model was tested by three flights. The cobbler has less to do.',
  ],
  ['flying', 'A simulator for loadmasters', 'Mistakes now cost a reset, not a pallet.'],
  ['people', 'Grandfather, mother, son', 'Three generations repaired the same type of aircraft.'],
  [
    'school',
    'Cyber camp for beginners',
    'Ninety students learned in a week how to lock a door that has no key.',
    'servers',
  ],
  [
    'space',
    'Why clocks in orbit run fast',
    'Without a correction your map would be wrong by miles within a day.',
  ],
  [
    'sport',
    'Trainees run for the children’s hospital',
    'Every lap was worth a dollar. They ran through the night.',
  ],
  [
    'base',
    'Fire department gets two new engines',
    'Both reach any point of the runway in under ninety seconds.',
    'fire',
  ],
  [
    'health',
    'Therapy dogs visit the clinic',
    'Biscuit and Major come every Thursday. Appointments are not needed.',
  ],
  [
    'training',
    'The song that everybody learns',
    'Who wrote it, and why the second verse is so high.',
  ],
  [
    'flying',
    'Relief flight with forty tons of water',
    'The crew had nine hours from the call to the take-off.',
    'airdrop',
  ],
  [
    'people',
    'She draws the maps that pilots trust',
    'One line in the wrong place can end a flight. Hers are checked four times.',
    'map',
  ],
  [
    'school',
    'Credits for what you already know',
    'Mechanics, medics and cooks can skip whole semesters.',
  ],
  [
    'space',
    'Students send a satellite to orbit',
    'It weighs less than a loaf of bread and listens to thunderstorms.',
    'satellite',
  ],
  [
    'base',
    'New bus line to the station',
    'It leaves every hour on weekdays, and with every graduation.',
  ],
  [
    'sport',
    'What a fitness test feels like',
    'Our reporter tried it. She could not climb stairs for two days.',
  ],
  [
    'health',
    'A blood donor for thirty years',
    'He has given more than eighty times and still looks away.',
    'lab',
  ],
  ['training', 'Why beds are made like that', 'It is not about the bed.'],
  [
    'flying',
    'The airplane that only carries fuel',
    'A day with the crew of a flying gas station.',
    'jets',
  ],
  ['people', 'Choir without a stage', 'They rehearse in the hangar, for the echo.', 'music'],
  [
    'school',
    'Math help on Tuesday evenings',
    'Free, online, and taught by people who failed it once.',
  ],
  ['space', 'The map of everything up there', 'Thirty thousand objects, and each has a number.'],
  [
    'base',
    'Open day draws eleven thousand',
    'The longest line was for the fire engine, as always.',
  ],
  [
    'sport',
    'Swimming for people who sink',
    'A course with patient teachers begins every month.',
    'diver',
  ],
  [
    'health',
    'Healthy food that soldiers finish',
    'The new menu was tested by those who complain most.',
    'kitchen',
  ],
  [
    'training',
    'Mail call goes on',
    'Phones came and went. Letters still decide the mood of a day.',
  ],
]

/**
 * The index counts through the whole table and not within a desk. The first row gets id 1 and
 * today's date, the fourth gets id 4 and date(-6), the tenth id 10 and date(-18). As the date is
 * computed from the position, the list stays sorted from new to old whatever the rows say, and the
 * dates move along with the day on which this code runs.
 */
export default NEWS.map(([desk, title, contentSnippet, drawing], index) => {
  // The type of `desk` allows only keys of DESKS, so a misspelled desk fails the type check;
  // without that check, taking apart an undefined entry would throw while the module loads. A new
  // desk has to be added to DESKS before a row can use it.
  const [author, usual] = DESKS[desk]
  // A scene named in the row wins. Otherwise the position picks from the desk's pictures: the row
  // at index 9 belongs to flying, which has five, so 9 % 5 = 4 gives 'drone'. Because the index
  // runs over all desks, a desk does not go through its pictures in turn: the training rows at 0,
  // 8, 15 and 23 arrive at 0, 3, 0 and 3. Adding a picture to a desk changes the divisor and
  // thereby reshuffles the pictures of its articles.
  const image = drawing ? scene(drawing) : usual[index % usual.length]
  // The null for every ninth row comes before any picture, even one named in the row: index 17
  // names 'helicopter' and still gets null. The link is made from the title, so a new title means
  // a new link, and two equal titles would share one. Lowercasing has to come first, as the
  // pattern would turn capitals into hyphens. A run of other characters becomes a single hyphen:
  // 'Half marathon: registration is open' ends up as half-marathon-registration-is-open.
  return {
    id: index + 1,
    title,
    author,
    publicationDate: date(-(index * 2)),
    contentSnippet,
    // Short reports come without a picture.
    imageUrl: index % 9 === 8 ? null : image?.url,
    link: `/site/news/${title.toLowerCase().replaceAll(/[^a-z0-9]+/g, '-')}`,
  }
})
