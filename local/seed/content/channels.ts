import { at } from '../dates.ts'
import { picture } from '../media.ts'

const CHANNELS: [name: string, type: string, cover: string, videos: string[]][] = [
  [
    'Basic Training, Week by Week',
    'Training',
    'gate',
    [
      'Week 1: The bus, the bags, the first night',
      'Week 2: Learning to march without looking down',
      'Week 3: What the inspection looks for',
      'Week 4: The obstacle course',
      'Week 5: First aid under pressure',
      'Week 6: Four nights in the field',
      'Week 7: The last run together',
      'Graduation: What families should know',
      'A day from wake-up call to lights out',
    ],
  ],
  [
    'Jobs You Never Heard Of',
    'Careers',
    'tower',
    [
      'The people who forecast weather on the runway',
      'Packing parachutes for a living',
      'How to train a working dog',
      'Inside the control tower at night',
      'Keeping a forty-year-old aircraft flying',
      'Cooking for nine hundred people',
      'The language school that takes a year',
      'Mapping what nobody has mapped',
      'The workshop that makes every missing part',
    ],
  ],
  [
    'Fit for Day One',
    'Fitness',
    'track',
    [
      'Your first mile and a half',
      'Push-ups that count',
      'Sit-ups without a sore back',
      'Running shoes: what to look for',
      'Ten minutes before breakfast',
      'How to train in the heat',
      'Stretching for people who hate it',
      'Rest days are training days',
      'Eight weeks, three runs a week',
    ],
  ],
  [
    'Ask a Recruiter',
    'Questions',
    'evening',
    [
      'Do I need perfect eyesight?',
      'Can I choose where I live?',
      'What happens to my student loans?',
      'Tattoos, piercings and hair',
      'How long is the contract?',
      'Can I bring my family?',
      'What does the medical examination test?',
      'I am thirty. Is it too late?',
    ],
  ],
  [
    'Behind the Hangar Door',
    'Aircraft',
    'runway',
    [
      'Refueling at four hundred knots',
      'A pre-flight check in real time',
      'Why the paint matters',
      'Loading a helicopter into an airplane',
      'The loudest room on the base',
      'Landing in a crosswind',
      'An engine comes apart, and back together',
      'De-icing at three in the morning',
    ],
  ],
  [
    'Above the Clouds',
    'Halvane',
    'stars',
    [
      'Who watches the satellites?',
      'Avoiding a collision at 17,000 miles an hour',
      'A rocket launch from the control room',
      'How satellite navigation is kept right',
      'From astronomy club to the Halvane',
      'Space junk, explained on a basketball court',
      'The antenna farm',
    ],
  ],
  [
    'School Pays Off',
    'Education',
    'classroom',
    [
      'A degree while you serve',
      'What your training is worth in credits',
      'Officer training: the twelve weeks',
      'How to study for the aptitude test',
      'Learning a trade from zero',
      'Scholarships, step by step',
      'Going back to college afterwards',
    ],
  ],
  [
    'Medics at Work',
    'Health',
    'clinic',
    [
      'An operating room that fits in a truck',
      'Teeth, eyes and backs: a day in the clinic',
      'Flying with patients',
      'What a combat medic carries',
      'The lab that never closes',
      'Nurses who lead',
    ],
  ],
]

/** Every third video has a picture of its own, the others show their channel. */
const STILLS = ['runway', 'classroom', 'gate', 'tower', 'track', 'clinic', 'evening', 'stars']

let id = 0

export default CHANNELS.map(([name, type, cover, videos], channel) => ({
  id: channel + 1,
  name,
  type,
  thumbnailUrl: picture(cover).url,
  videos: videos.map((title, index) => {
    id += 1
    const still = index % 3 === 1 ? STILLS[(channel + index) % STILLS.length] : cover
    return {
      id,
      name: title,
      type,
      thumbnailUrl: picture(still ?? cover).formats.small.url,
      videoId: `v${String(id).padStart(3, '0')}`,
      publishedAt: at(-(index * 11 + channel * 4 + 1), 14),
    }
  }),
}))
