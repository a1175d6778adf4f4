/** Title and picture of the sister service's fields of work. */
const fields = [
  ['Astronautics', 'rocket'],
  ['Civil Engineering', 'construction'],
  ['Communications', 'dishes'],
  ['Cyberspace', 'servers'],
  ['Data and Software', 'network'],
  ['Electronics', 'power'],
  ['Ground Stations', 'radar'],
  ['Intelligence', 'map'],
  ['Launch Operations', 'rocket'],
  ['Orbital Warfare', 'satellite'],
  ['Research', 'lab'],
  ['Space Weather', 'weather'],
  ['Training', 'summit'],
]

/**
 * Ids follow the position from 1, so 'Astronautics' gets id 1 and 'careers/rocket.webp'. A row
 * inserted in the middle shifts the ids after it. Two fields may share a picture.
 */
export default fields.map(([title, image], index) => ({
  id: index + 1,
  title,
  imageName: `careers/${image}.webp`,
  component: 'HV',
  type: 'category',
}))
