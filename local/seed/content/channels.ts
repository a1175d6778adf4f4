/*
 * Turns a compact table of channels into records with their videos nested inside. Each row gives a
 * name, a type, video titles and a pool of pictures, and the mapping at the end adds ids,
 * thumbnails and publishing dates. Channel ids restart from the position, while video ids come
 * from one counter shared by all channels. The rows must therefore be mapped once and in order for
 * the numbers to stay the same.
 */
import { at } from '../dates.ts'
import { photo, scene } from '../media.ts'

/**
 * Pictures need not match the videos in number, since they are reused in turn. The names go
 * through `photo` or `scene` by way of `map`, which also passes the index as a second argument, so
 * an optional second parameter on either helper would receive that index.
 */
const CHANNELS: [name: string, type: string, videos: string[], pictures: { url: string }[]][] = [
  [
    'Basic Training, Week by Week',
    'Training',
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
    [
      'arrival1',
      'drill1',
      'classroom2',
      'obstacles1',
      'obstacles3',
      'campfire2',
      'fitness2',
      'graduation1',
      'march1',
    ].map(photo),
  ],
  [
    'Jobs You Never Heard Of',
    'Careers',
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
    [
      'weather',
      'airdrop',
      'watchtower',
      'radar',
      'turbine',
      'kitchen',
      'map',
      'drone',
      'gears',
    ].map(scene),
  ],
  [
    'Fit for Day One',
    'Fitness',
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
    ['fitness1', 'fitness2', 'fitness3', 'march1', 'march2', 'march3', 'obstacles2'].map(photo),
  ],
  [
    'Ask a Recruiter',
    'Questions',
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
    ['scales', 'map', 'servers', 'camera', 'warehouse', 'chapel', 'monitor', 'summit'].map(scene),
  ],
  [
    'Behind the Hangar Door',
    'Aviation',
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
    ['jets', 'hangar', 'construction', 'helicopter', 'turbine', 'airdrop', 'gears', 'weather'].map(
      scene,
    ),
  ],
  [
    'Above the Clouds',
    'Halvane',
    [
      'Who watches the satellites?',
      'Avoiding a collision at 17,000 miles an hour',
      'A rocket launch from the control room',
      'How satellite navigation is kept right',
      'From astronomy club to the Halvane',
      'Space junk, explained on a basketball court',
      'The antenna farm',
    ],
    ['satellite', 'radar', 'rocket', 'network', 'dishes'].map(scene),
  ],
  [
    'School Pays Off',
    'Education',
    [
      'A degree while you serve',
      'What your training is worth in credits',
      'Officer training: the twelve weeks',
      'How to study for the aptitude test',
      'Learning a trade from zero',
      'Scholarships, step by step',
      'Going back to college afterwards',
    ],
    ['classroom1', 'classroom2', 'classroom3', 'drill2'].map(photo),
  ],
  [
    'Medics at Work',
    'Health',
    [
      'An operating room that fits in a truck',
      'Teeth, eyes and backs: a day in the clinic',
      'Flying with patients',
      'What a combat medic carries',
      'The lab that never closes',
      'Nurses who lead',
    ],
    ['ambulance', 'monitor', 'helicopter', 'pharmacy', 'lab'].map(scene),
  ],
]

/**
 * Kept outside the mapping so that it runs on across channels. The first channel has nine videos
 * and takes 1 to 9, so the second starts at 10.
 */
let id = 0

/**
 * The channel takes the first picture of its pool as its own thumbnail, the same one its first
 * video gets. With an empty pool the result is undefined rather than an error.
 */
export default CHANNELS.map(([name, type, videos, pictures], channel) => ({
  id: channel + 1,
  name,
  type,
  thumbnailUrl: pictures[0]?.url,
  videos: videos.map((title, index) => {
    // Raised before use, so the first video gets id 1 and 'v001'. A title added to an early
    // channel renumbers every video after it, including the `videoId`.
    id += 1
    // The remainder wraps around the pool: 'Fit for Day One' has seven pictures, so its eighth
    // video shows the first again. Dates lie 11 days apart within a channel and 4 between
    // channels, which puts the third video of the second channel at 22 + 4 + 1 = 27 days ago. The
    // extra 1 keeps the newest in the past.
    return {
      id,
      name: title,
      type,
      thumbnailUrl: pictures[index % pictures.length]?.url,
      videoId: `v${String(id).padStart(3, '0')}`,
      publishedAt: at(-(index * 11 + channel * 4 + 1), 14),
    }
  }),
}))
