import categories from './career-categories.ts'

interface Job {
  title: string
  type: 'Enlisted' | 'Officer'
  code: string
  category: string
  fields: string[]
  heading: string
  description: string
  tasks: string[]
  education: string
  training: [name: string, duration: string, place: string]
  picture: string
}

const JOBS: Job[] = [
  {
    title: 'Air Traffic Control',
    type: 'Enlisted',
    code: '14C',
    category: 'aviation',
    fields: ['Aviation'],
    heading: 'Nobody lands before you say so',
    description:
      'You keep aircraft apart on the ground and in the air, by voice, radar and a very good memory.',
    tasks: ['Clear take-offs and landings', 'Guide pilots through bad weather', 'Watch the radar'],
    education: 'High school diploma or equivalent',
    training: ['Control Tower Course', '72 days', 'Keldan'],
    picture: 'tower',
  },
  {
    title: 'Loadmaster',
    type: 'Enlisted',
    code: '12L',
    category: 'aviation',
    fields: ['Aviation', 'Logistics'],
    heading: 'If it has to fly, you make it fit',
    description: 'You work out where everything goes, tie it down and fly along to see it arrive.',
    tasks: ['Plan the balance of the aircraft', 'Load vehicles and aid', 'Drop cargo by parachute'],
    education: 'High school diploma or equivalent',
    training: ['Aircrew Fundamentals', '54 days', 'Keldan'],
    picture: 'runway',
  },
  {
    title: 'Pilot',
    type: 'Officer',
    code: '11P',
    category: 'aviation',
    fields: ['Aviation'],
    heading: 'A view that few offices have',
    description: 'You fly tankers, transports or fighters, and you train more than you fly.',
    tasks: ['Plan and fly missions', 'Lead a crew', 'Train the next pilots'],
    education: "Bachelor's degree in any field",
    training: ['Undergraduate Flying School', '52 weeks', 'Corrin Field'],
    picture: 'runway',
  },
  {
    title: 'Network Defense',
    type: 'Enlisted',
    code: '21D',
    category: 'cyber',
    fields: ['Computers'],
    heading: 'Find it before it finds us',
    description: 'You watch the networks of the service, close their gaps and hunt for intruders.',
    tasks: ['Read traffic that should not be there', 'Answer attacks', 'Test our own systems'],
    education: 'High school diploma, with mathematics',
    training: ['Network Operations Course', '98 days', 'Sallow Point'],
    picture: 'classroom',
  },
  {
    title: 'Radio and Satellite Systems',
    type: 'Enlisted',
    code: '22R',
    category: 'cyber',
    fields: ['Computers', 'Electronics'],
    heading: 'A voice from anywhere',
    description:
      'You set up the link when there is no network, and keep it when the weather turns.',
    tasks: ['Build antennas in the field', 'Repair radios', 'Point dishes at satellites'],
    education: 'High school diploma or equivalent',
    training: ['Signals Course', '81 days', 'Sallow Point'],
    picture: 'stars',
  },
  {
    title: 'Jet Engine Mechanic',
    type: 'Enlisted',
    code: '31J',
    category: 'maintenance',
    fields: ['Aviation', 'Mechanics'],
    heading: 'You hear what others do not',
    description: 'You take engines apart, find the worn part and sign your name under the repair.',
    tasks: ['Inspect engines', 'Replace blades and bearings', 'Run engines on the test stand'],
    education: 'High school diploma or equivalent',
    training: ['Propulsion Course', '67 days', 'Corrin Field'],
    picture: 'runway',
  },
  {
    title: 'Electrical Power Production',
    type: 'Enlisted',
    code: '33E',
    category: 'maintenance',
    fields: ['Electronics', 'Mechanics'],
    heading: 'Light, wherever we stop',
    description: 'You run the generators of a base that did not exist last week.',
    tasks: ['Install generators', 'Repair switchgear', 'Keep the runway lit'],
    education: 'High school diploma or equivalent',
    training: ['Power Course', '59 days', 'Corrin Field'],
    picture: 'evening',
  },
  {
    title: 'Medic',
    type: 'Enlisted',
    code: '41M',
    category: 'health',
    fields: ['Medicine'],
    heading: 'Calm is a skill',
    description: 'You treat people in clinics, in aircraft and where there is neither.',
    tasks: ['Give first care', 'Help in surgery', 'Fly with patients'],
    education: 'High school diploma, with biology',
    training: ['Medical Technician Course', '110 days', 'Saint Orla'],
    picture: 'clinic',
  },
  {
    title: 'Clinical Nurse',
    type: 'Officer',
    code: '46N',
    category: 'health',
    fields: ['Medicine'],
    heading: 'Your degree, more places',
    description: 'You care for members and their families, and lead a team from the first month.',
    tasks: ['Plan care', 'Lead a ward', 'Teach medics'],
    education: 'Nursing degree and license',
    training: ['Officer Orientation', '35 days', 'Saint Orla'],
    picture: 'clinic',
  },
  {
    title: 'Security Forces',
    type: 'Enlisted',
    code: '51S',
    category: 'protection',
    fields: ['Law'],
    heading: 'First at the gate',
    description: 'You protect people, aircraft and the peace of a small town with a runway in it.',
    tasks: ['Guard the base', 'Answer emergency calls', 'Work with dogs'],
    education: 'High school diploma or equivalent',
    training: ['Security Academy', '65 days', 'Brennick'],
    picture: 'gate',
  },
  {
    title: 'Pararescue',
    type: 'Enlisted',
    code: '55R',
    category: 'protection',
    fields: ['Medicine', 'Special Warfare'],
    heading: 'So that others may go home',
    description: 'You reach people whom nobody else can reach, treat them and bring them back.',
    tasks: ['Jump, dive and climb to a patient', 'Give emergency care', 'Lead the way out'],
    education: 'High school diploma or equivalent',
    training: ['Rescue Selection and Course', '83 weeks', 'Sallow Point'],
    picture: 'track',
  },
  {
    title: 'Personnel Specialist',
    type: 'Enlisted',
    code: '61P',
    category: 'support',
    fields: ['Administration'],
    heading: 'Everybody needs you once',
    description:
      'You help people with moves, promotions and the form that nobody else understands.',
    tasks: ['Advise members and families', 'Prepare moves', 'Keep records right'],
    education: 'High school diploma or equivalent',
    training: ['Personnel Course', '36 days', 'Brennick'],
    picture: 'classroom',
  },
]

const slugOf = (title: string) => title.toLowerCase().replaceAll(' ', '-')
const bullets = (texts: string[]) => `<ul>${texts.map((text) => `<li>${text}</li>`).join('')}</ul>`

export const pageSize = 25

export default JOBS.map((job, index) => ({
  id: index + 1,
  slug: slugOf(job.title),
  title: job.title,
  mustache: job.type,
  vdscCode: job.code,
  careerCategory: categories.find(({ slug }) => slug === job.category),
  subCategories: job.fields,
  careerInfo: {
    heading: { text: job.heading },
    description: `<p>${job.description}</p>`,
    summarySections: [
      { title: 'MINIMUM EDUCATION', content: bullets([job.education]) },
      {
        title: 'QUALIFICATIONS',
        content: bullets(['Between 17 and 42 years old', 'Completion of basic training']),
      },
    ],
  },
  careerInfoTextCarousel: { slides: job.tasks.map((text) => ({ text })) },
  image: { small: `images/${job.picture}.jpg` },
  trainingInfo: {
    trainingStatus: `<p>After basic training you go to ${job.training[2]}.</p>`,
    trainings: [{ trainingName: job.training[0], trainingDuration: job.training[1] }],
    trainingLocation: job.training[2],
  },
  links: { slug: slugOf(job.title) },
}))
