/**
 * Lists eight career categories as plain records. The ids are written out by hand, so moving a row
 * does not change its id.
 */
export default [
  { id: 1, slug: 'aviation', title: 'Aviation and Flight' },
  { id: 2, slug: 'cyber', title: 'Computers and Signals' },
  { id: 3, slug: 'maintenance', title: 'Maintenance and Repair' },
  { id: 4, slug: 'health', title: 'Health Care' },
  { id: 5, slug: 'protection', title: 'Protection and Rescue' },
  { id: 6, slug: 'support', title: 'People and Supply' },
  { id: 7, slug: 'science', title: 'Science and Intelligence' },
  { id: 8, slug: 'engineering', title: 'Building and Engineering' },
]
