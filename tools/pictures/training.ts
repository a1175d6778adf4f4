/*
 * Draws the demo's training photos as SVG and writes each as a JPEG in two widths. Every subject
 * is combined with every shot: photograph lays down sky, sun, hills and ground, lets the subject
 * draw on top, and frames the result through a viewBox that serves as the camera. Two further
 * pictures are drawn whole. All the SVG is built while the module loads; drawTraining only sizes
 * it and passes it to the paint function it is given.
 */
import { mkdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

/** The photos that the photo service of the demo hands out, drawn: eight subjects, ten of each. */
const WIDTH = 1200
const HEIGHT = 900
const OUT = join(import.meta.dirname, '../../local/media/training')

/** Sky, far hills, near ground and its lines, by the time of day. */
const [DAWN, NOON, DUSK, NIGHT, RAIN] = [
  { sky: ['#FFD9A0', '#FFF1DC'], hill: '#B7C29A', ground: '#8CA673', line: '#F3E7D3', sun: 260 },
  { sky: ['#8FC7E8', '#E9F6FC'], hill: '#9DB7A0', ground: '#78976B', line: '#EAF2E4', sun: 900 },
  { sky: ['#4A4468', '#EA9A78'], hill: '#6B5F7A', ground: '#4F5B57', line: '#E9CFC0', sun: 600 },
  { sky: ['#0F1B33', '#42577F'], hill: '#2B3D5C', ground: '#33483F', line: '#A9B8C6', sun: 980 },
  { sky: ['#77858F', '#C5CFD4'], hill: '#8A9A92', ground: '#66795F', line: '#D6DED6' },
] as const
/**
 * An hour without a sun is a rainy one: photograph then draws rain instead.
 */
type Hour = {
  sky: readonly [string, string]
  hill: string
  ground: string
  line: string
  sun?: number
}

/**
 * A view has no height because it follows from the 4 to 3 format: a width of 660 shows 495. Keep
 * views inside 1200 by 900, since the sky ends there and a wider view would show a bare edge.
 */
interface Shot {
  hour: Hour
  /** One of three arrangements. */
  take: 0 | 1 | 2
  /** Left, top and width of what is in the picture. */
  view?: [x: number, y: number, width: number]
  isMirrored?: boolean
}

/** As ten photographs of one afternoon differ: by the light, the place of the camera and the people. */
const shots: Shot[] = [
  { hour: DAWN, take: 0 },
  { hour: NOON, take: 1 },
  { hour: DUSK, take: 2 },
  { hour: NOON, take: 2, view: [90, 300, 660], isMirrored: true },
  { hour: NIGHT, take: 0 },
  { hour: DAWN, take: 1, view: [480, 300, 660] },
  { hour: RAIN, take: 2, isMirrored: true },
  { hour: DUSK, take: 0, view: [330, 365, 520] },
  { hour: RAIN, take: 1, view: [60, 200, 880] },
  { hour: NIGHT, take: 1, view: [420, 280, 700], isMirrored: true },
]

const uniforms = ['#233446', '#3F5A4A', '#7A2C2A', '#2D5B5A', '#6B4E2E', '#4A4468']
const skins = ['#8A5A3C', '#E0B08A', '#5C3B28', '#C98F65', '#F0C9A6']
/**
 * Wraps round at the end of the list, so place 7 of six uniforms is number 1. The list must not be
 * empty.
 */
const pick = <T>(from: readonly T[], at: number) => from[at % from.length] as T
const row = (count: number, draw: (at: number) => string) =>
  Array.from({ length: count }, (_, at) => draw(at)).join('')

type Pose = 'stand' | 'walk' | 'run' | 'salute' | 'cheer' | 'climb'

/** Limbs as polylines from shoulder (0, 0) and hip (0, 60). */
const limbs: Record<Pose, string> = {
  stand: 'M-16 6v52M16 6v52M-9 62v72M9 62v72',
  walk: 'M-14 6l-16 26 8 24M14 6l16 24 18 10M-6 62l-18 38-18 32M6 62l22 34 2 38',
  run: 'M-14 6l-28 18 2 26M14 6l20 28 24-14M-6 62l-26 26-40 6M6 62l32 22-14 44',
  salute: 'M-16 6v52M14 6l26 12-22-34M-9 62v72M9 62v72',
  cheer: 'M-14 6l-22-28-8-34M14 6l24-26 6-36M-9 62l-8 72M9 62l8 72',
  climb: 'M-14 6l-16-26 6-36M14 6l24-8 10-34M-6 62l-28 16 6 34M6 62l16 38-10 34',
}

/**
 * Lets photograph hand the subjects a wrapper in place of drawPerson, with the same parameters.
 */
type DrawPerson = typeof drawPerson

/**
 * The point (x, y) is the middle of the shoulders, not the feet. Standing feet are 134 units
 * lower, so at scale 1.25 and y 610 they reach about 778. The pack comes first to lie behind the
 * body, and the cap last to cover the top of the head.
 */
function drawPerson(x: number, y: number, scale: number, at: number, pose: Pose, pack = false) {
  // The factors 5 and 3 share no divisor with the six uniforms and five skins, so the pairs repeat
  // only after 30 people. With five uniforms, the factor 5 would give everyone the same coat.
  const coat = pick(uniforms, at * 5 + 1)
  const skin = pick(skins, at * 3 + 2)
  return `<g transform="translate(${x} ${y}) scale(${scale})">
    ${pack ? '<rect x="-42" y="-6" width="30" height="58" rx="12" fill="#5A4A34"/>' : ''}
    <path d="${limbs[pose]}" fill="none" stroke="${coat}" stroke-width="15" stroke-linecap="round" stroke-linejoin="round"/>
    <rect x="-20" y="-8" width="40" height="78" rx="16" fill="${coat}"/>
    <circle cx="0" cy="-36" r="23" fill="${skin}"/>
    <path d="M-24-40a24 22 0 0 1 48 0l10 4h-58z" fill="${coat}"/></g>`
}

/**
 * y is the foot of the pole. The cloth starts 6 below its top and is 185 wide and 96 high.
 */
const flag = (x: number, y: number, height: number, color: string) =>
  `<path d="M${x} ${y}v-${height}" stroke="#E8E4DA" stroke-width="9" stroke-linecap="round"/>
   <path d="M${x + 5} ${y - height + 6}q55-22 95 0t90 0v96q-45 22-90 0t-95 0z" fill="${color}"/>`

/**
 * Returns shapes on the full plane of 1200 by 900, whatever part of it the view shows.
 */
type Draw = (hour: Hour, take: number, person: DrawPerson) => string

/**
 * The keys become file names, so renaming one renames its ten photos.
 */
const subjects: Record<string, Draw> = {
  arrival: (_, take, person) => `
    <rect x="${90 + take * 60}" y="330" width="640" height="300" rx="34" fill="#2F5D8C"/>
    ${row(5, (at) => `<rect x="${130 + take * 60 + at * 112}" y="372" width="90" height="96" rx="10" fill="#D8EBF5"/>`)}
    <path d="M${90 + take * 60} 540h640" stroke="#F2C14E" stroke-width="16"/>
    ${row(2, (at) => `<circle cx="${230 + take * 60 + at * 360}" cy="636" r="54" fill="#1B2632"/><circle cx="${230 + take * 60 + at * 360}" cy="636" r="22" fill="#B9C2CA"/>`)}
    ${row(5, (at) => person(560 + at * 130 - take * 30, 610 + (at % 2) * 36, 1.25, at + take, at % 2 ? 'walk' : 'stand', true))}`,
  // Inside the nested rows, "line" is the number of the rank and hides the colour of the same
  // name. Ranks go from far to near, with scales 0.95, 1.15 and 1.35. All get the same number for
  // their looks, so the whole formation wears one uniform.
  drill: ({ line }, take, person) => `
    ${row(4, (at) => `<path d="M0 ${640 + at * 70}h${WIDTH}" stroke="${line}" stroke-width="5" opacity=".6"/>`)}
    ${flag(170 + take * 380, 640, 400, pick(['#0A78B4', '#B5412B', '#8A750F'], take))}
    ${row(3, (line) => row(8, (at) => person(150 + at * 130 + line * 24, 480 + line * 110, 0.95 + line * 0.2, take, line === 2 && at === 3 ? 'salute' : 'stand')))}`,
  // The climbers come after the bars to hang in front of them. They start at 430 and 700 and have
  // passed each other by take 2, at 610 and 580.
  obstacles: (_, take, person) => `
    <path d="M300 760V330M860 760V330" stroke="#6B4E2E" stroke-width="30" stroke-linecap="round"/>
    ${row(5, (at) => `<path d="M290 ${372 + at * 74}h580" stroke="#8A6A42" stroke-width="${at % 2 ? 16 : 24}" stroke-linecap="round"/>`)}
    ${person(430 + take * 90, 420, 1.5, take, 'climb')}${person(700 - take * 60, 560, 1.5, take + 1, 'climb')}
    ${person(130, 640, 1.4, take + 2, 'cheer')}${person(1030, 640, 1.4, take + 3, 'run')}`,
  // The first rectangle hides the landscape, as this is indoors. The pupils use the standing pose,
  // but each desk is drawn after its pupil and covers the legs: in the first row the hips are at
  // 692 and the desk top at 690.
  classroom: (_, take, person) => `
    <rect width="${WIDTH}" height="${HEIGHT}" fill="${pick(['#DCE5E8', '#EFE4D2', '#E2E0EC'], take)}"/>
    <rect x="190" y="110" width="820" height="350" rx="14" fill="#2D5B5A" stroke="#8A6A42" stroke-width="20"/>
    <path d="${pick(['M270 380l140-180 120 120 90-80 150 150', 'M300 210h300M300 280h420M300 350h240', 'M440 290a90 90 0 1 0 180 0 90 90 0 1 0-180 0M530 200v180M440 290h180'], take)}" fill="none" stroke="#F4FFE9" stroke-width="12" stroke-linecap="round"/>
    ${person(880, 440, 1.7, take + 4, 'salute')}
    ${row(2, (line) => row(5, (at) => `${person(150 + at * 225 + line * 60, 620 + line * 130, 1.2, at + take + line, 'stand')}<rect x="${70 + at * 225 + line * 60}" y="${690 + line * 130}" width="165" height="26" rx="8" fill="#8A6A42"/><rect x="${84 + at * 225 + line * 60}" y="${716 + line * 130}" width="137" height="200" fill="#A78458"/>`))}`,
  // Each pair is lower, larger and further apart than the one before, with gaps of 90, 140, 190
  // and 240, which gives the road its depth.
  march: (_, take, person) => `
    <path d="M${480 + take * 60} 500q120 160-260 400h760q-300-260-340-400z" fill="#C9B48A"/>
    ${row(4, (line) => row(2, (at) => person(520 + take * 40 - line * 66 + at * (90 + line * 50), 500 + line * 72, 0.6 + line * 0.32, at + line + take, 'walk', true)))}`,
  // The lanes are 62 apart on the left and 68 on the right, so they fan out slightly.
  fitness: ({ line }, take, person) => `
    <path d="M0 620L${WIDTH} 560v340H0z" fill="#B5533B"/>
    ${row(4, (at) => `<path d="M0 ${660 + at * 62}L${WIDTH} ${600 + at * 68}" stroke="${line}" stroke-width="6"/>`)}
    ${row(5, (at) => person(170 + at * 210 + take * 26, 600 - at * 14 + (at % 2) * 44, 1.35, at * 2 + take, take === 1 && at === 4 ? 'cheer' : 'run'))}`,
  // The fixed places leave a gap around the fire at 600. The person whose place equals the take is
  // the one who cheers.
  campfire: (_, take, person) => `
    ${row(3, (at) => `<path d="M${60 + at * 400} 640l170-250 170 250z" fill="${pick(['#5E6B46', '#8A750F', '#46505A'], at + take)}"/><path d="M${230 + at * 400} 470l-46 170h92z" fill="#1B2632" opacity=".55"/>`)}
    <path d="M600 800q-80-70 0-190 80 120 0 190z" fill="#F2A33C"/><path d="M600 800q-38-40 0-100 38 60 0 100z" fill="#FFF1B8"/>
    <path d="M520 810l160 20M680 810l-160 20" stroke="#5A3B22" stroke-width="24" stroke-linecap="round"/>
    ${row(4, (at) => person([250, 400, 800, 950][at] ?? 0, 650 + (at % 2) * 40, 1.3, at + take, at === take ? 'cheer' : 'stand'))}`,
  // Caps fly only in take 1, the one in which everybody cheers. The remainder of 67 times the
  // place scatters their heights without chance: 250, 317, 384, 301 and so on. Each turns about
  // the middle of its own lower edge.
  graduation: (_, take, person) => `
    <path d="M0 560h${WIDTH}v70H0z" fill="#46505A"/>
    ${row(5, (at) => flag(90 + at * 240, 570, 260, pick(['#0A78B4', '#B5412B', '#F2C14E', '#2D5B5A'], at + take)))}
    ${row(7, (at) => person(120 + at * 162, 640 + (at % 2) * 34, 1.5, take, pick(['salute', 'cheer', 'stand'] as const, take)))}
    ${take === 1 ? row(9, (at) => `<path d="M${80 + at * 130} ${250 + ((at * 67) % 150)}a30 26 0 0 1 60 0l12 5h-72z" fill="#233446" transform="rotate(${at * 31 - 120} ${110 + at * 130} ${250 + ((at * 67) % 150)})"/>`) : ''}`,
}

const coin = `<rect width="${WIDTH}" height="${HEIGHT}" fill="#233446"/>
  <path d="M160 900q40-330 300-350h300q240 30 280 350z" fill="#C98F65"/>
  <circle cx="600" cy="430" r="250" fill="#D9A93A"/><circle cx="600" cy="430" r="212" fill="#F0CB62" stroke="#A97D1E" stroke-width="10"/>
  <path d="M600 270l46 104 114 12-86 76 26 112-100-58-100 58 26-112-86-76 114-12z" fill="#A97D1E"/>`

/**
 * The origin is the foot of the left post, and the bed rises from there into negative y. The frame
 * comes last so that the posts cover the ends of the mattresses.
 */
const bunk = (x: number, y: number, scale: number, blanket: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">
    ${row(2, (at) => `<rect x="14" y="${-210 + at * 130}" width="272" height="30" rx="8" fill="#F4F1E8"/><path d="M96 ${-212 + at * 130}h190v44H96z" fill="${blanket}"/><rect x="22" y="${-232 + at * 130}" width="66" height="24" rx="10" fill="#FFFFFF"/>`)}
    <path d="M8 0V-270M292 0V-270M8-172h284M8-42h284" stroke="#5B6672" stroke-width="14" stroke-linecap="round"/></g>`

/**
 * Drawn from back to front: far bunks, a person, the near bunks at 1.5 times the size, then
 * another person before them.
 */
const dormitory = `<rect width="${WIDTH}" height="${HEIGHT}" fill="#E6E0D2"/>
  ${row(4, (at) => `<rect x="${70 + at * 290}" y="110" width="190" height="170" rx="8" fill="#A9D3E8" stroke="#FFFFFF" stroke-width="16"/><path d="M${165 + at * 290} 110v170" stroke="#FFFFFF" stroke-width="10"/>`)}
  <path d="M0 520h${WIDTH}v380H0z" fill="#B99B74"/><path d="M0 700h${WIDTH}M0 810h${WIDTH}M0 610h${WIDTH}" stroke="#A78458" stroke-width="5"/>
  ${row(3, (at) => bunk(60 + at * 390, 610, 1, '#3F5A4A'))}
  ${drawPerson(440, 570, 1.5, 4, 'walk')}
  ${row(2, (at) => bunk(40 + at * 640, 850, 1.5, '#2F5D8C'))}
  ${drawPerson(590, 690, 1.6, 1, 'stand')}`

/**
 * Multiples wrapped at the edges look scattered but are the same on each run. Drop 5, for example,
 * starts at 1355 - 1200 = 155 across and 485 down.
 */
const rain = row(
  90,
  (at) =>
    `<path d="M${(at * 271) % WIDTH} ${(at * 97) % HEIGHT}l-12 44" stroke="#EEF3F5" stroke-width="4" stroke-linecap="round" opacity=".5"/>`,
)

/**
 * The take repeats among the ten shots, so the people are shifted by a third of the shot's place,
 * rounded down: 0 for the first three photos, 3 for the tenth. Otherwise shots with equal takes
 * would show the same faces.
 */
function photograph(draw: Draw, { hour, take, view, isMirrored }: Shot, at: number): string {
  const { sky, sun, hill, ground } = hour
  const [x, y, width] = view ?? [0, 0, WIDTH]
  // Other people for each three photos.
  const person: DrawPerson = (left, top, scale, who, ...how) =>
    drawPerson(left, top, scale, who + Math.floor(at / 3), ...how)
  const light = sun
    ? `<circle cx="${sun}" cy="230" r="130" fill="#FFF6D8" opacity=".35"/><circle cx="${sun}" cy="230" r="74" fill="#FFF6D8"/>`
    : ''
  // The inner svg crops to the view and enlarges it to full size; the group around it then mirrors
  // the result. In the tenth shot the sun at 980 lands at (980 - 420) * 1200 / 700 = 960, and at
  // 240 once mirrored. Rain is drawn before the subject and so falls behind the people.
  return `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${sky[0]}"/><stop offset=".62" stop-color="${sky[1]}"/></linearGradient></defs>
    <g ${isMirrored ? `transform="translate(${WIDTH}) scale(-1 1)"` : ''}><svg width="${WIDTH}" height="${HEIGHT}" viewBox="${x} ${y} ${width} ${(width * HEIGHT) / WIDTH}">
    <rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>${light}
    <path d="M0 560q200-90 420-40t420-30 360 30v400H0z" fill="${hill}"/>
    <path d="M0 640q300-60 640-20t560-20v320H0z" fill="${ground}"/>
    ${sun ? '' : rain}${draw(hour, take, person)}</svg></g>`
}

/**
 * These two keep their names as they are, while the subjects are numbered from 1, as in arrival1
 * to arrival10.
 */
const photos: Record<string, string> = { week8_Coins_1: coin, dormitory }
for (const [name, draw] of Object.entries(subjects))
  for (const [at, shot] of shots.entries()) photos[`${name}${at + 1}`] = photograph(draw, shot, at)

/** Each in two sizes: for the grid, and for the whole screen. */
export async function drawTraining(
  paint: (svg: string, type: 'jpeg', quality: number) => Promise<Buffer>,
) {
  mkdirSync(OUT, { recursive: true })
  for (const [name, content] of Object.entries(photos))
    for (const [suffix, width] of [
      ['', WIDTH],
      ['-small', 320],
    ] as const) {
      // Only the outer size changes, to 320 by 240 for the small one. The viewBox stays the same,
      // so the whole drawing is scaled and not cut.
      const size = `width="${width}" height="${(width * HEIGHT) / WIDTH}"`
      const svg = `<svg xmlns="http://www.w3.org/2000/svg" ${size} viewBox="0 0 ${WIDTH} ${HEIGHT}">${content}</svg>`
      // The quality is given here because paint in make.ts would otherwise use 1 for a JPEG.
      writeFileSync(join(OUT, `${name}${suffix}.jpg`), await paint(svg, 'jpeg', 0.72))
    }
}
