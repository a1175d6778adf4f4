/**
 * Defines the packing lists, from papers to things that stay at home. The helper makes an item's
 * id from its name, so 'Driver license or state ID' becomes driver-license-or-state-id. Renaming
 * an item therefore changes its id, and equal names would get equal ids. Digits are replaced by
 * hyphens as well, so names that differ only in a number would collide.
 */
const items = (...names: string[]) =>
  names.map((name) => ({ id: name.toLowerCase().replaceAll(/[^a-z]+/g, '-'), name }))

/**
 * The lists with readOnly set name things that nobody has to pack: what is issued on arrival and
 * what should stay at home. Footer text and button are optional, and only the clothes have them.
 * The title of the third list contains an HTML entity, which is kept here as written.
 */
export default [
  {
    id: 1,
    order: 1,
    title: 'Papers',
    description: 'Originals, in one envelope that stays with you on the way.',
    readOnly: false,
    items: items(
      'Driver license or state ID',
      'Social security card',
      'Direct deposit form of your bank',
      'Your recruiter packet',
      'Marriage and birth certificates of your family',
      'Phone numbers and addresses on paper',
    ),
  },
  {
    id: 2,
    order: 2,
    title: 'Clothes for the first days',
    description: 'For three days. You get everything else there.',
    readOnly: false,
    items: items(
      'Running shoes that you have worn in',
      'White athletic socks',
      'Underwear',
      'Sports bras',
      'A light jacket',
      'Comfortable pants with a belt',
    ),
    footerText: 'Shoes decide how your first runs feel. Take your time to find a good pair.',
    footerButton: { title: 'Choosing running shoes', page: 'runningShoesPage' },
  },
  {
    id: 3,
    order: 3,
    title: 'Care &amp; health',
    description: 'Small sizes, in a clear bag.',
    readOnly: false,
    items: items(
      'Toothbrush and toothpaste',
      'Soap in a box',
      'Razor and shaving cream without alcohol',
      'Glasses and their prescription',
      'Prescribed medicine in its original box',
    ),
  },
  {
    id: 4,
    order: 4,
    title: 'Issued on arrival',
    description: 'Already taken care of: leave the room in your bag.',
    readOnly: true,
    items: items('Uniforms and boots', 'Physical training gear', 'Towels', 'Laundry bag'),
  },
  {
    id: 5,
    order: 5,
    title: 'Leave at home',
    description: 'What you bring all the same is locked away until you graduate.',
    readOnly: true,
    items: items(
      'Knives of any kind',
      'Food and drinks',
      'Game consoles',
      'Jewelry, except a wedding band',
    ),
  },
]
