import { date } from '../dates.ts'

/** `forRecruiters`: updates that only recruiters are told of. */
export default [
  {
    id: 2,
    name: 'Version 1.0',
    date: date(-12),
    description:
      'Everything between your first question and your first day of training, in one place.',
    updates: [
      {
        name: 'One place for your training',
        description: 'Packing list, finances, flash cards and your start date stand on one page.',
        link: '/site/whats-new/training',
      },
      {
        name: 'Events near you',
        description:
          'Enter a zip code and see who meets where. Say that you are going, and rate it afterwards.',
      },
      {
        name: 'Dark and light',
        description: 'Menus and pickers that slide over a page follow the look of your phone.',
      },
      {
        name: 'QR codes for every occasion',
        description: 'Make one for each event and see how many people it brought you.',
        link: '/site/whats-new/qr-codes',
        forRecruiters: true,
      },
    ],
  },
  {
    id: 1,
    name: 'Preview',
    date: date(-80),
    description: 'A first look for recruiting offices.',
    updates: [],
  },
]
