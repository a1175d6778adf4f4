const items = (...names: string[]) =>
  names.map((name) => ({ id: name.toLowerCase().replaceAll(/[^a-z]+/g, '-'), name }))

export default [
  {
    id: 1,
    order: 1,
    title: 'Papers',
    description: 'Originals, in one envelope that stays with you.',
    readOnly: false,
    items: items(
      'Driver license',
      'Social security card',
      'Bank account details',
      'Your recruiter packet',
    ),
  },
  {
    id: 2,
    order: 2,
    title: 'Clothes',
    description: 'For three days. You get everything else there.',
    readOnly: false,
    items: items(
      'Running shoes that you have worn in',
      'White socks',
      'Underwear',
      'A light jacket',
    ),
  },
  {
    id: 3,
    order: 3,
    title: 'Leave at home',
    description: 'It is locked away until you graduate.',
    readOnly: true,
    items: items(
      'Knives of any kind',
      'Food and drinks',
      'Game consoles',
      'Jewelry, except a wedding band',
    ),
  },
]
