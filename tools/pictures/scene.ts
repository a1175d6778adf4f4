/**
 * The app's pictures share one landscape: a sky in the colours of the palettes, a low sun, ridges
 * that grow darker towards the viewer, and the subject as a white line drawing above them.
 */
export const WIDTH = 800
export const HEIGHT = 600

/** Sky from top to horizon, then the sun. The ground always fades into the app's dark base colour. */
const moods = {
  dawn: ['#1B2632', '#0A78B4', '#8FD8FA', '#FFFFFF'],
  dusk: ['#1B2632', '#4A4468', '#EA6348', '#FFD9A0'],
  field: ['#1B2632', '#0C6B4A', '#7CCF9B', '#F4FFE9'],
  gold: ['#1B2632', '#8A750F', '#F0D25A', '#FFF8D8'],
  steel: ['#1B2632', '#46505A', '#B9C2CA', '#FFFFFF'],
  violet: ['#1B2632', '#502B85', '#B39ADB', '#FFFFFF'],
} as const

type Mood = keyof typeof moods

export type Scene = {
  mood: Mood
  /** Line drawings on a grid of 24 by 24. */
  subject?: string
  /** For a low header with a heading at its bottom left, which shows only the middle of the picture. */
  isBanner?: boolean
  /** A solid drawing on a grid of 48 by 48. */
  emblem?: string
  /** Silhouettes on the nearest ridge. */
  foreground?: keyof typeof foregrounds
}

const BASE = '#1B2632'

function mix(a: string, b: string, share: number): string {
  const part = (color: string, at: number) => Number.parseInt(color.slice(at, at + 2), 16)
  const channels = [1, 3, 5].map((at) => part(a, at) + (part(b, at) - part(a, at)) * share)
  return `#${channels.map((value) => Math.round(value).toString(16).padStart(2, '0')).join('')}`
}

/** Things at regular places from left to right. */
function row(count: number, from: number, step: number, draw: (x: number, at: number) => string) {
  return Array.from({ length: count }, (_, at) => draw(from + at * step, at)).join('')
}

const pen = `fill="none" stroke="${BASE}" stroke-linecap="round" stroke-linejoin="round"`

/** People in step, with packs on their backs. */
function march(): string {
  const person = (x: number) =>
    `<g transform="translate(${x} 408) scale(1.5)"><circle cx="14" cy="6" r="6.5" fill="${BASE}"/>` +
    `<rect x="-7" y="15" width="13" height="24" rx="5" fill="${BASE}"/>` +
    `<path ${pen} stroke-width="11" d="M12 20v22"/><path ${pen} stroke-width="7.5" d="M12 44 22 62 20 82h7M11 44 5 64-8 78M13 21l10 12 10-5"/></g>`
  return `${row(9, 40, 88, person)}<rect y="526" width="${WIDTH}" height="80" fill="${BASE}"/>`
}

/** Tents and a flag. */
function camp(): string {
  const tent = (x: number) =>
    `<path d="M${x} 540l70-105 70 105z" fill="${BASE}"/><path d="M${x + 70} 470l-22 70h44z" fill="#FFF" opacity=".5"/>`
  return `${row(5, 30, 152, tent)}<path ${pen} stroke-width="6" d="M400 540V270"/><path d="M403 274h84l-20 26 20 26h-84z" fill="#FFF"/>`
}

/** A tower, hangars and an aircraft. */
function base(): string {
  const hangar = (x: number) =>
    `<path d="M${x} 545v-50a75 62 0 0 1 150 0v50z" fill="${BASE}"/><path d="M${x + 24} 545v-44a51 40 0 0 1 102 0v44z" fill="#FFF" opacity=".22"/>`
  return (
    `${row(3, 330, 158, hangar)}<path d="M205 545V345h-26l-12-56h126l-12 56h-26v200z" fill="${BASE}"/>` +
    `<path d="M184 302h92l-6 28h-80z" fill="#FFF" opacity=".7"/><path ${pen} stroke-width="5" d="M230 289v-44"/>` +
    `<path d="M470 214l120-34 34-40h20l-10 44 62 6 18-16h12l-8 32-130 14-46 44h-18l16-42-60 4z" fill="#FFF"/>`
  )
}

/** A skyline with lit windows. */
function city(): string {
  const heights = [120, 190, 150, 240, 175, 290, 205, 250, 140, 210, 160, 125]
  const house = (x: number, at: number) => {
    const height = heights[at] ?? 0
    const windows = row(
      Math.floor(height / 34),
      0,
      34,
      (y, floor) =>
        `<path d="M${x + 14} ${566 - height + y}h10v14h-10zm22 0h10v14h-10z" fill="#FFF" opacity="${(at + floor) % 3 ? 0.16 : 0.6}"/>`,
    )
    return `<path d="M${x} ${550 - height}h60v${height}h-60z" fill="${BASE}"/>${windows}`
  }
  return row(12, 10, 66, house)
}

/** The curve of the earth with its grid, dark enough for texts on it. */
function earth(): string {
  const ring = (rx: number, ry: number) => `<ellipse cx="400" cy="760" rx="${rx}" ry="${ry}"/>`
  return (
    `<circle cx="400" cy="760" r="440" fill="${BASE}"/>` +
    `<g fill="none" stroke="#FFF" stroke-width="4" opacity=".22">${ring(150, 440)}${ring(310, 440)}` +
    `<path d="M400 320v280M20 540q380-110 760 0M70 430q330-90 660 0"/></g>` +
    `<circle cx="400" cy="760" r="440" fill="none" stroke="#FFF" stroke-width="6" opacity=".8"/>`
  )
}

const foregrounds = { march, camp, base, city, earth }

/** The height of a ridge: the same for the same seed, so that pictures never change by themselves. */
function ridge(seed: number, base: number, swing: number): string {
  const points: string[] = []
  for (let x = 0; x <= WIDTH; x += 20) {
    const wave =
      Math.sin(x / 97 + seed) +
      0.6 * Math.sin(x / 41 + seed * 2.3) +
      0.25 * Math.sin(x / 17 + seed * 5)
    points.push(`${x} ${Math.round(base - wave * swing)}`)
  }
  return `M0 ${HEIGHT}L${points.join('L')}L${WIDTH} ${HEIGHT}z`
}

export function drawScene(
  name: string,
  { mood, subject, isBanner, emblem, foreground }: Scene,
): string {
  const sun = isBanner ? 0.95 : subject || emblem ? 0.86 : 0.62
  const place = isBanner ? 'translate(590 185) scale(4.6)' : 'translate(290 150) scale(9.2)'
  const [top, middle, horizon, light] = moods[mood]
  const seed = [...name].reduce((sum, letter) => sum * 1.7 + letter.charCodeAt(0) / 31, 0) % 40
  const ridges = [
    [390, 26, mix(horizon, middle, 0.55)],
    [440, 22, mix(middle, BASE, 0.25)],
    [500, 16, mix(middle, BASE, 0.7)],
    [560, 8, BASE],
  ] as const
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">
  <defs>
    <linearGradient id="sky" x2="0" y2="1">
      <stop stop-color="${top}"/><stop offset=".38" stop-color="${middle}"/><stop offset=".72" stop-color="${horizon}"/>
    </linearGradient>
    <radialGradient id="glow"><stop stop-color="${light}" stop-opacity=".75"/><stop offset="1" stop-color="${light}" stop-opacity="0"/></radialGradient>
  </defs>
  <rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>
  <circle cx="${sun * WIDTH}" cy="350" r="230" fill="url(#glow)"/>
  <circle cx="${sun * WIDTH}" cy="350" r="46" fill="${light}"/>
  ${ridges.map(([base, swing, color], at) => `<path d="${ridge(seed + at * 1.9, base, swing)}" fill="${color}"/>`).join('\n  ')}
  ${foreground ? foregrounds[foreground]() : ''}
  ${emblem ? `<path transform="translate(290 130) scale(4.6)" fill="#FFF" fill-rule="evenodd" d="${emblem}"/>` : ''}
  ${subject ? `<g transform="${place}" fill="none" stroke="#FFF" stroke-width="1.2" stroke-linecap="round" stroke-linejoin="round"><path d="${subject}"/></g>` : ''}
</svg>`
}
