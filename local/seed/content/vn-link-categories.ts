/*
 * Builds the categories of links from two tables that share their keys: CATEGORIES holds the
 * titles and descriptions, PICTURES one image for each category. The export walks CATEGORIES in
 * the order of writing and looks up the picture by name. Categories are numbered by position,
 * while the links take their ids from one counter that runs on through all of them. Moving or
 * adding an entry therefore renumbers what comes after it.
 */
import { photo, picture, scene } from '../media.ts'

/**
 * The export unpacks the pairs by position, and both halves are strings, so the compiler would not
 * notice a title and a description that changed places.
 */
type Links = [title: string, description: string][]

/**
 * The keys do three jobs: they are the names shown, the source of the slugs, and the way to the
 * picture. Renaming one means renaming it in PICTURES too. New categories at the end leave the
 * existing ids alone.
 */
const CATEGORIES: Record<string, Links> = {
  'Before You Apply': [
    ['Am I eligible?', 'Age, education, health and citizenship in five questions.'],
    ['What to ask a recruiter', 'A list to take along.'],
    ['Pay and allowances', 'What arrives in your account each month.'],
  ],
  'Aptitude Test': [
    ['Practice test', 'Forty questions with explanations.'],
    ['What the scores mean', 'Which scores open which careers.'],
  ],
  'Medical Examination': [
    ['What to bring', 'Papers, glasses, and a snack for later.'],
    ['Waivers explained', 'Many conditions are no reason to give up.'],
  ],
  Education: [
    ['Tuition assistance', 'Study while you serve.'],
    ['Credits for training', 'See what your courses are worth at a college.'],
    ['Scholarships for officers', 'Deadlines and forms.'],
  ],
  Families: [
    ['Family support center', 'Somebody answers day and night.'],
    ['Child care on the base', 'Places, hours and prices.'],
    ['Moving with children', 'A checklist for schools and doctors.'],
  ],
  Graduation: [
    ['Plan your visit', 'Hotels, passes and the schedule of the weekend.'],
    ['Watch it live', 'For everybody who cannot come.'],
  ],
  Housing: [
    ['Barracks and apartments', 'Who lives where, and what it costs.'],
    ['Housing allowance', 'Look up the amount for a zip code.'],
  ],
  'Health Care': [
    ['Find a doctor', 'On the base and near it.'],
    ['Dental plan', 'What is covered from the first day.'],
  ],
  'Money Matters': [
    ['Your first budget', 'A table to fill in.'],
    ['Retirement savings', 'Why to start at eighteen.'],
    ['Free financial advice', 'By phone, without selling anything.'],
  ],
  'Law and Rights': [
    ['Legal assistance', 'Wills, rent and contracts.'],
    ['Rights of applicants', 'What nobody may ask you.'],
  ],
  Reserve: [
    ['One weekend a month', 'How the reserve works.'],
    ['Talk to your employer', 'A letter that explains it.'],
  ],
  Guard: [['Find a unit near you', 'By state and by job.']],
  Halvane: [
    ['Careers in space operations', 'From radar to launch.'],
    ['Sky calendar', 'What passes over you tonight.'],
  ],
  Officers: [
    ['Three ways to become one', 'Academy, college program or officer training.'],
    ['Board dates', 'When applications are decided.'],
  ],
  Fitness: [
    ['Fitness test calculator', 'Points for age, run and push-ups.'],
    ['Running plan for beginners', 'Eight weeks, three runs a week.'],
  ],
  Nutrition: [['Eating for training', 'Simple meals that work.']],
  'Mental Health': [
    ['Crisis line', 'Somebody listens, day and night.'],
    ['Counseling without a record', 'Free and confidential.'],
  ],
  'Base Guide': [
    ['Map of Brennick', 'Gates, parking and the visitor center.'],
    ['Bus timetable', 'Every hour on weekdays.'],
  ],
  Travel: [
    ['Space-available flights', 'How to fly along for free.'],
    ['Lodging on bases', 'Book a room.'],
  ],
  'Music and Ceremony': [['The service band', 'Concerts near you.']],
  Museums: [['Museum of flight', 'Free on Sundays.']],
  'For Teachers': [
    ['Classroom visits', 'Invite a crew to your school.'],
    ['Experiments about flight', 'With paper, straws and patience.'],
  ],
  'For Employers': [['Hire people who served', 'Programs and tax credits.']],
  'For Parents': [
    ['Ten questions parents ask', 'Answered by parents.'],
    ['How to write to a trainee', 'Addresses and a few tips.'],
  ],
  Citizenship: [['Serving and naturalization', 'Who can apply, and when.']],
  Faith: [['Chapels and services', 'For every religion.']],
  Languages: [['Language aptitude test', 'Examples with a made-up language.']],
  Internships: [['Summer internships', 'Engineering, health and administration.']],
  'Civilian Jobs': [['Open positions', 'Work for the service without a uniform.']],
  Veterans: [
    ['Records and certificates', 'Request copies online.'],
    ['Benefits after service', 'Home loans, study and health.'],
  ],
  'Press and Photos': [['Picture library', 'Free to use for schools.']],
  'Safety at Home': [['Storm and fire plans', 'Print one for the fridge.']],
  // The flight page links to it, before it is loaded with the others.
  Marrowford: [
    ['Visit Marrowford', 'What to see between the parade and the train.'],
    ['Hotels near the base', 'With a bus to the gate.'],
    ['River walk', 'Food, music and shade.'],
  ],
}

/**
 * Needs the same keys as CATEGORIES. The type accepts any string, so a misspelt key passes the
 * compiler, and the links of that category would get undefined where others have an image or null.
 */
const PICTURES: Record<string, { url: string }> = {
  'Before You Apply': picture('gate'),
  'Aptitude Test': photo('classroom2'),
  'Medical Examination': picture('clinic'),
  Education: picture('classroom'),
  Families: picture('evening'),
  Graduation: photo('graduation2'),
  Housing: photo('dormitory'),
  'Health Care': scene('ambulance'),
  'Money Matters': photo('week8_Coins_1'),
  'Law and Rights': scene('scales'),
  Reserve: photo('march2'),
  Guard: scene('convoy'),
  Halvane: scene('satellite'),
  Officers: photo('drill2'),
  Fitness: picture('track'),
  Nutrition: scene('kitchen'),
  'Mental Health': photo('campfire3'),
  'Base Guide': scene('map'),
  Travel: picture('runway'),
  'Music and Ceremony': scene('music'),
  Museums: scene('hangar'),
  'For Teachers': photo('classroom3'),
  'For Employers': scene('gears'),
  'For Parents': picture('letter'),
  Citizenship: photo('graduation1'),
  Faith: scene('chapel'),
  Languages: scene('network'),
  Internships: scene('lab'),
  'Civilian Jobs': scene('construction'),
  Veterans: photo('graduation4'),
  'Press and Photos': scene('camera'),
  'Safety at Home': scene('weather'),
  Marrowford: picture('tower'),
}

const slugOf = (text: string) => text.toLowerCase().replaceAll(/[^a-z0-9]+/g, '-')

/**
 * There are 33 categories, so at 25 to a page the list takes two pages, and Marrowford, the last,
 * is on the second.
 */
export const pageSize = 25

/**
 * Lives outside the export so that it keeps counting from one category to the next. An index
 * within the category would give the first link of each the same id.
 */
let id = 0

/**
 * The third category, 'Medical Examination', shows both numberings: its own id is 3, but three and
 * two links come before it, so its links have the ids 6 and 7.
 */
export default Object.entries(CATEGORIES).map(([name, links], category) => ({
  id: category + 1,
  name,
  slug: slugOf(name),
  vnLinks: links.map(([title, description], index) => {
    // Raised before it is used, so the first link gets 1 and not 0.
    id += 1
    // The address comes from the title alone, so two links with the same title would share it,
    // even in different categories. The second link of a category has null for its image, which
    // gives the seed links without a picture: 'Waivers explained' has none, while 'What to bring'
    // has the clinic. In a category of three, the first and the third share one picture object.
    return {
      id,
      title,
      description,
      url: `/site/links/${slugOf(title)}`,
      image: index === 1 ? null : PICTURES[name],
    }
  }),
}))
