import { picture } from '../../media.ts'

export default [
  {
    id: 1,
    title: 'Graduation weekend for visitors',
    link: '/site/service/graduation',
    image: picture('gate'),
  },
  {
    id: 2,
    title: 'Mail and packages during training',
    link: '/site/service/mail',
    image: picture('letter'),
  },
  { id: 3, title: 'Pay tables', link: '/site/service/pay', image: picture('classroom') },
  {
    id: 4,
    title: 'Health plan for members',
    link: '/site/service/health',
    image: picture('clinic'),
  },
  { id: 5, title: 'Education benefits', link: '/site/service/education' },
  {
    id: 6,
    title: 'Crisis line, day and night',
    link: 'https://crisis-line.test/',
    image: picture('evening'),
  },
]
