/*
 * Describes the sights of the base for visitors and places them on the map. The points are written
 * as short rows with distances from the gate in miles, and the mapping at the end turns these into
 * coordinates and adds the photos that are kept by name in a second table. Numbers, component and
 * videos follow from the position in the list, so the order of the rows matters.
 */
import { galleryPhoto, photo, picture, scene } from '../media.ts'
import { placeOf } from '../places.ts'

/**
 * The position of this town serves as that of the main gate, whose own distances are zero. Moving
 * the town moves all the placed points with it.
 */
const { lat, lng } = placeOf('Marrowford')

/** Name, headline, text, picture, street, and how far north and east of the gate, in miles. */
const points: [string, string, string, { url: string }, string, number, number][] = [
  [
    'Main Gate',
    'Every flight came through here',
    'Visitors show an identity card and get a pass for the day. On graduation mornings the line is long and cheerful.',
    picture('gate'),
    '1 Gateway Road',
    0,
    0,
  ],
  [
    'Visitor Center',
    'Start your visit with a coffee',
    'Maps, passes, and people who know which flight stands where. The shop sells what families forget at home.',
    scene('map'),
    '12 Gateway Road',
    0.2,
    0.1,
  ],
  [
    'Parade Ground',
    'Where eight weeks end',
    'Four hundred people march past in step, and look for one face in the stands.',
    photo('drill2'),
    '300 Parade Avenue',
    0.9,
    0.5,
  ],
  [
    'Reception Hall',
    'The first night',
    'Buses arrive until midnight. It takes eleven minutes to learn how to stand in a line.',
    photo('arrival5'),
    '88 Arrival Street',
    0.5,
    -0.4,
  ],
  [
    'Training Dormitories',
    'Fifty beds, fifty corners',
    'Each flight has a floor of its own, and a dayroom that smells of floor polish.',
    photo('dormitory'),
    '410 Squadron Row',
    1.2,
    -0.2,
  ],
  [
    'Fitness Track',
    'One and a half miles, again',
    'Four laps at six in the morning, all year round. The record hangs beside the water fountain.',
    picture('track'),
    '52 Runner Lane',
    1.4,
    0.3,
  ],
  [
    'Obstacle Course',
    'Mud is part of the uniform',
    'Walls, ropes, a ditch, and a bell at the end.',
    photo('obstacles2'),
    '9 Timber Trail',
    1.9,
    -0.6,
  ],
  [
    'Dining Hall North',
    'Eleven minutes for dinner',
    'Four thousand meals a day, and nobody talks. Families may eat here on graduation weekends.',
    scene('kitchen'),
    '77 Squadron Row',
    1.1,
    0.1,
  ],
  [
    'Memorial Aircraft',
    'It flew for thirty-one years',
    'The oldest trainer of the service stands on a pole, nose up, and is washed by recruits each spring.',
    scene('jets'),
    '5 Heritage Circle',
    0.7,
    0.9,
  ],
  [
    'Heritage Museum',
    'Where we come from',
    'Uniforms from five decades, a cockpit to sit in and letters that were never meant for a museum.',
    scene('hangar'),
    '7 Heritage Circle',
    0.75,
    1,
  ],
  [
    'Chapel on the Hill',
    'Quiet, for an hour',
    'Services for eleven faiths, and a room for those who have none.',
    scene('chapel'),
    '20 Hill Street',
    1.5,
    0.8,
  ],
  [
    'Base Clinic',
    'Blisters, mostly',
    'Vaccinations in week one, ankles in week three.',
    picture('clinic'),
    '64 Arrival Street',
    0.4,
    -0.8,
  ],
  [
    'Field Training Site',
    'Four nights outdoors',
    'Tents, a perimeter and the first time that a flight works without being told to.',
    photo('campfire3'),
    '1 Ridge Road',
    2.6,
    0.2,
  ],
  [
    'Band Hall',
    'Rehearsals are open',
    'The band practises on weekdays at nine. Bring a chair.',
    scene('music'),
    '31 Parade Avenue',
    0.85,
    0.2,
  ],
]

/** What visitors have photographed there. */
const photos: Record<string, string[]> = {
  'Main Gate': ['gate', 'training/arrival2'],
  'Visitor Center': ['gate', 'classroom'],
  'Parade Ground': [
    'training/drill3',
    'training/graduation2',
    'training/drill6',
    'training/graduation1',
  ],
  'Reception Hall': ['training/arrival3', 'training/arrival10', 'training/arrival8'],
  'Fitness Track': ['training/fitness2', 'training/fitness4', 'training/fitness9'],
  'Obstacle Course': ['training/obstacles1', 'training/obstacles4', 'training/obstacles7'],
  'Memorial Aircraft': ['runway', 'tower'],
  'Field Training Site': [
    'training/march1',
    'training/campfire4',
    'training/campfire7',
    'training/march3',
  ],
}

/**
 * About 69 miles make one degree of latitude, so a mile is roughly 0.0145 degrees.
 */
const DEGREES_PER_MILE = 1 / 69

/**
 * The name is more than a label: it finds the photos in the table above and singles out the field
 * site. Renaming a point in one place only would leave it without photos, or put the field site on
 * the map.
 */
export default points.map(([name, title, description, image, address1, north, east], index) => {
  // The field site is too wide for one spot: it has no place on the map.
  const isPlaced = name !== 'Field Training Site'
  // Positive distances lead north and east, negative ones south and west. The visitor center, 0.2
  // miles north and 0.1 east, lies about 0.0029 degrees of latitude and 0.0014 of longitude from
  // the gate.
  const spot = { lat: lat + north * DEGREES_PER_MILE, lng: lng + east * DEGREES_PER_MILE }
  // `loc` lists longitude before latitude, the reverse of the usual spoken order. The field site
  // has no `loc` and zeros for `lat` and `lng`, so a reader can tell it by the absent `loc`. The
  // component repeats every four points, and the video goes to the indexes 2, 6 and 10: the parade
  // ground, the obstacle course and the chapel. Points without photos get an empty list, not null.
  return {
    id: index + 1,
    order: index + 1,
    name,
    title,
    description,
    image,
    ...(isPlaced ? { ...spot, loc: { coordinates: [spot.lng, spot.lat] } } : { lat: 0, lng: 0 }),
    component: ['vd', 'vd', 'vdr', 'grw'][index % 4],
    address1,
    address2: null,
    zipCode: '79105',
    pictures: photos[name]?.map(galleryPhoto) ?? [],
    videos:
      index % 4 === 2
        ? [{ url: '/media/flyover.mp4', thumbnailUrl: '/media/runway-small.jpg' }]
        : [],
  }
})
