/*
 * Lists links for people waiting for training, most of them to pages of the local site, with
 * pictures resolved through the media helpers.
 */
import { photo, picture } from '../../media.ts'

/**
 * `image` may be absent, as the last entry shows, so readers must allow for that.
 */
export default [
  {
    id: 1,
    title: 'Graduation weekend for visitors',
    link: '/site/service/graduation',
    image: photo('graduation2'),
  },
  {
    id: 2,
    title: 'Mail and packages during training',
    link: '/site/service/mail',
    image: picture('letter'),
  },
  { id: 3, title: 'Pay tables', link: '/site/service/pay', image: photo('week8_Coins_1') },
  {
    id: 4,
    title: 'Health plan for members',
    link: '/site/service/health',
    image: picture('clinic'),
  },
  {
    id: 5,
    title: 'Education benefits',
    link: '/site/service/education',
    image: picture('classroom'),
  },
  {
    id: 6,
    title: 'Crisis line, day and night',
    link: 'https://crisis-line.test/',
  },
]
