import { type City, cities } from './cities.ts'
import { shapes } from './shapes.ts'

/** In shares of the world's width, from its upper left corner (Web Mercator). */
type Point = readonly [x: number, y: number]
interface Line {
  points: Point[]
  box: Box
}
type Box = readonly [left: number, top: number, right: number, bottom: number]

const SIZE = 256
/** What is drawn around a tile, so that outlines don't show along its edges. */
const MARGIN = 8 / SIZE
const MAX_ZOOM = 18

const COLORS = {
  water: '#A9D3E8',
  land: '#F3F1EA',
  park: '#DCEBCF',
  border: '#B9B3A6',
  street: '#FFFFFF',
  road: '#F7D794',
  roadEdge: '#E0B65C',
  text: '#3B4752',
}

function project(lng: number, lat: number): Point {
  // Towards the poles the projection grows without end.
  const angle = (Math.max(-85, Math.min(85, lat)) * Math.PI) / 180
  return [lng / 360 + 0.5, 0.5 - Math.log(Math.tan(Math.PI / 4 + angle / 2)) / (2 * Math.PI)]
}

function boxOf(points: readonly Point[]): Box {
  const xs = points.map(([x]) => x)
  const ys = points.map(([, y]) => y)
  return [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)]
}

const lineOf = (points: Point[]): Line => ({ points, box: boxOf(points) })

const isInside = (a: Box, b: Box) => a[0] <= b[2] && a[2] >= b[0] && a[1] <= b[3] && a[3] >= b[1]

function parseLine(text: string): Line {
  const steps = text.match(/-?\d+/g)?.map(Number) ?? []
  const points: Point[] = []
  let [lng, lat] = [0, 0]
  for (let at = 0; at < steps.length; at += 2) {
    lng += (steps[at] ?? 0) / 100
    lat += (steps[at + 1] ?? 0) / 100
    points.push(project(lng, lat))
  }
  return lineOf(points)
}

interface World {
  land: Line[]
  lakes: Line[]
  rivers: Line[]
  borders: Line[]
  roads: Line[]
}

let known: World | undefined

/** Parsed with the first tile, not while the services start. */
function world(): World {
  const parse = (text: string) => text.split('M').map(parseLine)
  known ??= {
    land: parse(shapes.land),
    lakes: parse(shapes.lakes),
    rivers: parse(shapes.rivers),
    borders: parse(shapes.borders),
    roads: roads(),
  }
  return known
}

const MAX_ROAD = 0.04

/** A road joins two cities unless a third lies nearer to both (a relative neighbourhood graph). */
function roads(): Line[] {
  const points = cities.map(({ lng, lat }) => project(lng, lat))
  const distance = (a: Point, b: Point) => Math.hypot(a[0] - b[0], a[1] - b[1])
  return points.flatMap((from, at) =>
    points.slice(at + 1).flatMap((to) => {
      const length = distance(from, to)
      const isDetour = points.some((by) => Math.max(distance(from, by), distance(by, to)) < length)
      return length > MAX_ROAD || isDetour ? [] : lineOf([from, to])
    }),
  )
}

/** Cuts an area off at the sides of a box (Sutherland-Hodgman). */
function clip(points: readonly Point[], box: Box): readonly Point[] {
  const sides = [
    { axis: 0, limit: box[0], sign: 1 },
    { axis: 1, limit: box[1], sign: 1 },
    { axis: 0, limit: box[2], sign: -1 },
    { axis: 1, limit: box[3], sign: -1 },
  ] as const
  return sides.reduce<readonly Point[]>((left, { axis, limit, sign }) => {
    const beyond = (point: Point) => (point[axis] - limit) * sign
    return left.flatMap((point, at) => {
      const before = left.at(at - 1) ?? point
      const [a, b] = [beyond(before), beyond(point)]
      const share = a / (a - b)
      const cut: Point[] =
        a < 0 === b < 0
          ? []
          : [
              [
                before[0] + share * (point[0] - before[0]),
                before[1] + share * (point[1] - before[1]),
              ],
            ]
      return b < 0 ? cut : [...cut, point]
    })
  }, points)
}

/** A number that looks random and is always the same for the same line or block. */
const noise = (a: number, b = 0) => Math.abs((Math.sin(a * 12.9898 + b * 78.233) * 43758.5453) % 1)

/** One tile of the map of the world as an SVG picture, or nothing where there is no such tile. */
export function drawTile(zoom: number, column: number, row: number): string | undefined {
  const count = 2 ** zoom
  const isTile = [zoom, column, row].every((each) => Number.isInteger(each) && each >= 0)
  if (!isTile || zoom > MAX_ZOOM || row >= count) return
  // The world repeats to the east and west.
  const left = (column % count) / count
  const top = row / count
  const side = 1 / count
  const box: Box = [
    left - side * MARGIN,
    top - side * MARGIN,
    left + side * (1 + MARGIN),
    top + side * (1 + MARGIN),
  ]
  // Half a pixel is as fine as anybody sees.
  const px = (value: number, start: number) => Math.round((value - start) * count * SIZE * 2) / 2
  const path = (points: readonly Point[]) => {
    const steps = points.map(([x, y]) => `${px(x, left)} ${px(y, top)}`)
    return `M${steps.filter((step, at) => step !== steps[at - 1]).join('L')}`
  }
  const pixel = side / SIZE
  const isSeen = ({ box: [west, north, east, south] }: Line) =>
    east - west > pixel || south - north > pixel
  const near = (lines: Line[]) => lines.filter((line) => isSeen(line) && isInside(line.box, box))
  const area = (lines: Line[]) => {
    const cut = near(lines).map(({ points }) => clip(points, box))
    return cut.flatMap((points) => (points.length > 2 ? `${path(points)}z` : [])).join('')
  }
  const lines = (all: Line[]) =>
    near(all)
      .map(({ points }) => path(points))
      .join('')
  const stroke = (d: string, color: string, width: number, more = '') =>
    d && `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" ${more}/>`

  const { land, lakes, rivers, borders, roads } = world()
  const coast = area(land)
  const wide = Math.max(1, zoom - 6)
  const road = zoom < 5 ? '' : lines(roads)
  const onLand = [
    zoom >= STREETS_FROM ? streets(zoom, column % count, row) : '',
    stroke(lines(borders), COLORS.border, 1, 'stroke-dasharray="6 3"'),
    stroke(lines(rivers), COLORS.water, Math.max(0.7, wide / 2)),
    stroke(road, COLORS.roadEdge, wide + 1.5),
    stroke(road, COLORS.road, wide),
  ]
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}">`,
    rect(COLORS.water),
    coast && `<clipPath id="land"><path d="${coast}"/></clipPath><g clip-path="url(#land)">`,
    coast && `${rect(COLORS.land)}${onLand.join('')}</g>`,
    `<path d="${area(lakes)}" fill="${COLORS.water}"/>`,
    ...cities.map((city) => label(city, zoom, (point) => [px(point[0], left), px(point[1], top)])),
    '</svg>',
  ].join('')
}

/** Reaches beyond the tile, as a browser that scales it would show a seam along a soft edge. */
const rect = (color: string) =>
  `<rect x="-2" y="-2" width="${SIZE + 4}" height="${SIZE + 4}" fill="${color}"/>`

/** The zoom from which cities of a size have a name. */
const NAMED_FROM = { 1: 3, 2: 5, 3: 7 }

function label({ name, lat, lng, size }: City, zoom: number, place: (point: Point) => Point) {
  const [x, y] = place(project(lng, lat))
  // A name may reach into the tiles beside its own.
  if (zoom < NAMED_FROM[size] || x < -100 || x > SIZE + 100 || y < -30 || y > SIZE + 30) return ''
  const font = Math.min(20, 15 - 2 * size + Math.max(0, zoom - 5))
  return (
    `<circle cx="${x}" cy="${y}" r="2.5" fill="${COLORS.text}"/>` +
    `<text x="${x}" y="${y + font + 4}" font-family="sans-serif" font-size="${font}" text-anchor="middle" ` +
    `fill="${COLORS.text}" stroke="white" stroke-width="3" paint-order="stroke">${name}</text>`
  )
}

const STREETS_FROM = 11
/** Each zoom shows streets that are this many steps finer than its tiles. */
const STREETS_DEPTH = 3
/** The zoom whose tiles are as large as a park. */
const PARK_ZOOM = 14
const PARK_SHARE = 0.06

/** A made-up grid of streets and parks, the same at each zoom, with finer streets the nearer one is. */
function streets(zoom: number, column: number, row: number): string {
  const parts = 2 ** STREETS_DEPTH
  const step = SIZE / parts
  const grid = Array.from({ length: parts + 1 }, (_, at) => {
    const isMain = at % 4 === 0
    const d = `M${at * step} 0v${SIZE}M0 ${at * step}h${SIZE}`
    return `<path d="${d}" stroke="${COLORS.street}" stroke-width="${isMain ? 4 : 1.5}"/>`
  })

  const scale = 2 ** (zoom - PARK_ZOOM)
  const span = Math.max(1, 1 / scale)
  const [left, top] = [Math.floor(column / scale), Math.floor(row / scale)]
  const parks: string[] = []
  for (let x = left; x < left + span; x++) {
    for (let y = top; y < top + span; y++) {
      if (noise(x, y) > PARK_SHARE) continue
      const [atX, atY] = [(x * scale - column) * SIZE, (y * scale - row) * SIZE]
      const side = SIZE * scale
      parks.push(`<path d="M${atX} ${atY}h${side}v${side}h${-side}z" fill="${COLORS.park}"/>`)
    }
  }
  return parks.join('') + grid.join('')
}
