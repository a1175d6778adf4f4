/** The insignia of the ranks, on a square of 144 with its origin in the middle. */

const SILVER = '#C6D0DA'
const GOLD = '#E2B33C'
const EDGE = '#1B2632'

const draw = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="144" height="144" viewBox="-72 -72 144 144">${content}</svg>`

const shape = (path: string, fill: string, width = 3) =>
  `<path d="${path}" fill="${fill}" stroke="${EDGE}" stroke-width="${width}" stroke-linejoin="round"/>`

function star(x: number, y: number, radius: number, fill = SILVER): string {
  const corner = (at: number) => {
    // Ten corners, 36 degrees apart, starting at the top.
    const angle = (at * Math.PI) / 5 - Math.PI / 2
    // Odd corners are the inner ones. A radius of 20 puts them at 8.4, the first of them at (4.9,
    // -6.8) from the centre.
    const length = at % 2 ? radius * 0.42 : radius
    return `${(x + length * Math.cos(angle)).toFixed(1)} ${(y + length * Math.sin(angle)).toFixed(1)}`
  }
  return shape(`M${Array.from({ length: 10 }, (_, at) => corner(at)).join('L')}z`, fill)
}

/**
 * The distance from one stripe to the next.
 */
const STEP = 11

/** Stripes beyond the fifth point upwards, and leave room for a device between the two groups. */
function chevron(stripes: number, device = ''): string {
  const lower = Math.min(stripes, 5)
  // Up to five stripes stay centred at the same height, whatever their number: three have their
  // points at 28.5, 17.5 and 6.5. With more, the lower group moves down to 60 to make room for the
  // upper one.
  const bottom = stripes > 5 ? 60 : 12 + (lower * STEP) / 2
  const paths = Array.from({ length: stripes }, (_, at) => {
    if (at < lower)
      return `M-47 ${bottom - at * STEP - 26}L0 ${bottom - at * STEP}L47 ${bottom - at * STEP - 26}`
    // The upper stripes bend the other way. In the middle, the space from -36 to 16 stays free for
    // the device.
    const top = -14 - (at - lower) * STEP
    return `M-47 ${top}L0 ${top - 22}L47 ${top}`
  }).join('')
  const stroke = (color: string, width: number, ends = '') =>
    `<path d="${paths}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linejoin="round" ${ends}/>`
  // One path is stroked twice, the wide dark line first, which leaves an edge of 3.25 on either
  // side of the silver. The device comes last, on top.
  return draw(`${stroke(EDGE, 13, 'stroke-linecap="square"')}${stroke(SILVER, 6.5)}${device}`)
}

const diamond = shape('M0 -26L13 -9L0 8L-13 -9z', GOLD)
const seal =
  `<circle cy="-9" r="15" fill="${GOLD}" stroke="${EDGE}" stroke-width="3"/>` +
  `<circle cy="-9" r="11" fill="none" stroke="${EDGE}" stroke-width="1.5"/>${star(0, -9, 8)}`

/**
 * `x` is the middle of the bar, which is 26 wide and 68 high.
 */
const bar = (x: number, fill: string) => shape(`M${x - 13} -34h26v68h-26z`, fill)

/**
 * `half` is the right side; the left one is the same path flipped at x 0.
 */
const mirrored = (half: string, fill: string) =>
  `${shape(half, fill)}<g transform="scale(-1 1)">${shape(half, fill)}</g>`

/** Both halves first with their edge, then without it along the middle. */
const symmetric = (half: string, fill: string) =>
  `${mirrored(half, fill)}<path d="${half}" fill="${fill}"/><path d="${half}" fill="${fill}" transform="scale(-1 1)"/>`

/**
 * The halves reach to x -1 and so overlap in the middle. The veins come last, or the fill would
 * hide them.
 */
const oakLeaf = (fill: string) =>
  draw(
    symmetric(
      'M-1 -56C9 -56 13 -46 9 -40C22 -44 29 -31 20 -23C36 -25 41 -8 27 -1C40 3 38 21 22 20C24 33 10 36 4 30L5 56L-1 56z',
      fill,
    ) +
      `<path d="M0 50V-42M0 22L15 10M0 22L-15 10M0 -2L17 -14M0 -2L-17 -14" fill="none" stroke="${EDGE}" stroke-width="2" stroke-linecap="round"/>`,
  )

/**
 * The head looks to one side, so it is added after the symmetric body.
 */
const eagle = draw(
  symmetric(
    'M-1 -20C14 -36 38 -42 64 -40C60 -32 56 -27 50 -23L58 -21C53 -13 47 -9 40 -7L47 -4C41 4 33 7 25 7L29 12C22 17 14 17 9 15L18 40L-1 47z',
    SILVER,
  ) +
    `<circle cy="-26" r="11" fill="${SILVER}" stroke="${EDGE}" stroke-width="3"/>${shape('M8 -30L20 -25L9 -20z', GOLD, 2)}<circle cx="3" cy="-28" r="1.8" fill="${EDGE}"/>`,
)

const stars = (count: number) => {
  // Four stars have to be smaller and closer: their centres lie at -49.5, -16.5, 16.5 and 49.5,
  // while a space of 42 would push the outer ones over the border at 72.
  const radius = count > 3 ? 16 : 20
  const space = count > 3 ? 33 : 42
  return draw(
    Array.from({ length: count }, (_, at) => star((at - (count - 1) / 2) * space, 0, radius)).join(
      '',
    ),
  )
}

/**
 * Five upright stars on a ring, the first at the top. The centres reach from 32 above to 25.9
 * below, and the 3 evens that out.
 */
const circle = Array.from({ length: 5 }, (_, at) => {
  const angle = (at * 2 * Math.PI) / 5 - Math.PI / 2
  return star(32 * Math.cos(angle), 32 * Math.sin(angle) + 3, 19)
}).join('')

/** By the name of the file. */
export const insignia: Readonly<Record<string, string>> = {
  oneStripe: chevron(1),
  twoStripes: chevron(2),
  threeStripes: chevron(3),
  fourStripes: chevron(4),
  fiveStripes: chevron(5),
  sixStripes: chevron(6),
  sixStripesDiamond: chevron(6, diamond),
  sevenStripes: chevron(7),
  sevenStripesDiamond: chevron(7, diamond),
  eightStripes: chevron(8),
  eightStripesDiamond: chevron(8, diamond),
  eightStripesStar: chevron(8, star(0, -8, 16, GOLD)),
  eightStripesSeal: chevron(8, seal + star(-30, -9, 10) + star(30, -9, 10)),

  goldBar: draw(bar(0, GOLD)),
  silverBar: draw(bar(0, SILVER)),
  twoSilverBars: draw(bar(-20, SILVER) + bar(20, SILVER)),
  goldOakLeaf: oakLeaf(GOLD),
  silverOakLeaf: oakLeaf(SILVER),
  eagle,
  oneStar: stars(1),
  twoStars: stars(2),
  threeStars: stars(3),
  fourStars: stars(4),
  fiveStars: draw(circle),
}
