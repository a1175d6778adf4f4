import { picture } from '../media.ts'

export default [
  {
    id: 1,
    order: 1,
    title: 'Introduction',
    description:
      'Seven and a half weeks at Brennick turn people who have never met into a flight. These pages show what happens when.',
    videoPlaceholder: picture('gate'),
    videoUrl: null,
    photos: [],
    bmtEvents: [],
  },
  {
    id: 2,
    order: 2,
    title: 'Week 1',
    description:
      'Arrival, haircuts, uniforms and the first night in the dormitory. Sleep comes quickly.',
    videoPlaceholder: picture('track'),
    videoUrl: null,
    photos: [{ id: 21, week: 1, image: picture('track') }],
    bmtEvents: [
      { id: 1, title: 'First call home' },
      { id: 2, title: 'Fitness baseline' },
    ],
  },
  {
    id: 3,
    order: 3,
    title: 'Week 2',
    description: 'Drill, ranks and the first inspection that somebody passes.',
    videoPlaceholder: picture('classroom'),
    videoUrl: null,
    photos: [],
    bmtEvents: [{ id: 3, title: 'Dormitory inspection' }],
  },
]
