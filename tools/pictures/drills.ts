/*
 * Turns short lists of steps into looping animations of a drawn person, one SVG picture after
 * another. A step joins a pose, a camera and guides with its times; small helpers derive poses
 * from `attention` and steps from poses, and the exported table names the results. `drawDrill`
 * goes through the steps in order, mixes two neighbouring scenes number by number for the frames
 * between them, and has `draw` paint them with the functions of `figure.ts`. Neighbouring scenes
 * therefore need the same keys and array lengths.
 */
import {
  type Camera,
  drawFigure,
  type Foot,
  type Hand,
  type Point,
  type Pose,
  paintBodies,
  project,
  SIZE,
  turn,
} from './figure.ts'

/** A line on the ground or beside the body that shows what to look at. */
type Guide = { line: Point[]; opacity: number }

interface Scene {
  pose: Pose
  camera: Camera
  guides: Guide[]
}

/** A scene that stands still for a while, and the time that it takes to come there. */
interface Step extends Scene {
  hold: number
  /**
   * Milliseconds, like `hold`. The first step has nothing to come from, so its `move` has no
   * effect.
   */
  move: number
  /** How many counts of the movement are done by then. */
  count?: number
}

export interface Drill {
  steps: Step[]
  /** How many counts the movement has, shown as dots. */
  counts?: number
  /** Seen from the side, on ground that is long enough to lie on. */
  isFromSide?: boolean
}

const GROUND = '#0B172B'
const FLOOR = '#16344F'
const MARK = '#F0D25A'
const FRAME = 70
/**
 * Counts the pieces of an arc; its points are one more, 25.
 */
const ARC_POINTS = 24

// Poses

const stand = (x: number, yaw: number): Foot => ({ x, z: 0, yaw, lift: 0 })
/**
 * Given as for the left side, so that one object serves both hands: `drawFigure` mirrors the right
 * one.
 */
const HANG: Hand = { wrist: [22.5, 88.6, 1], fingertips: [21.5, 78, 2] }
const AHEAD = { yaw: 0, nod: 0 }

const attention: Pose = {
  yaw: 0,
  left: stand(4.2, 22.5),
  right: stand(-4.2, -22.5),
  leftHand: HANG,
  rightHand: HANG,
  head: AHEAD,
}

/** Standing as one waits for a bus. */
const relaxed: Pose = {
  yaw: 0,
  left: stand(14, 30),
  right: stand(-13, -12),
  leftHand: { wrist: [27, 92, 9], fingertips: [26, 83, 13] },
  rightHand: { wrist: [25, 93, 12], fingertips: [22, 84, 16] },
  head: { yaw: 18, nod: 14 },
}

/**
 * A negative z puts the hands behind the back, the right one at -18 farther out than the left one
 * at -15.
 */
const paradeRest: Pose = {
  ...attention,
  left: stand(34, 22.5),
  leftHand: { wrist: [6, 98, -15], fingertips: [-5, 96, -16.5] },
  rightHand: { wrist: [5, 100, -18], fingertips: [-6, 98, -19] },
}

const salute: Pose = {
  ...attention,
  rightHand: { wrist: [24.5, 160, 9], fingertips: [10.2, 170, 9.5] },
}

/**
 * Takes the offset from the centre, turns it and adds the centre again; height plays no part.
 */
const round = ([x, z]: [number, number], [cx, cz]: [number, number], yaw: number) => {
  const [dx, , dz] = turn([x - cx, 0, z - cz], yaw)
  return { x: cx + dx, z: cz + dz }
}

/** A foot turns on its heel, or on its ball, which stays where it is while the heel rises. */
const onHeel = (foot: Foot, yaw: number): Foot => ({ ...foot, yaw: foot.yaw + yaw })
function onBall(foot: Foot, yaw: number, lift: number): Foot {
  // The ball is taken to be 17 ahead of the heel. In `pivotLeft` the right heel at (-4.2, 0) with
  // yaw -22.5 has its ball at (-10.7, 15.7), and turning by 90 swings the heel to (-26.4, 9.2).
  const [x, , z] = turn([0, 0, 17], foot.yaw)
  return {
    ...round([foot.x, foot.z], [foot.x + x, foot.z + z], yaw),
    yaw: foot.yaw + yaw,
    lift,
  }
}

/** The whole person, turned around one heel. */
function around({ left, right, ...pose }: Pose, heel: Foot, yaw: number): Pose {
  const turned = (foot: Foot) => ({
    ...foot,
    ...round([foot.x, foot.z], [heel.x, heel.z], yaw),
    yaw: foot.yaw + yaw,
  })
  // Hands and head need no turning of their own, since they are placed relative to the trunk.
  return { ...pose, yaw: pose.yaw + yaw, left: turned(left), right: turned(right) }
}

const pivotLeft: Pose = {
  ...attention,
  yaw: 90,
  left: onHeel(attention.left, 90),
  right: onBall(attention.right, 90, 9),
}
/**
 * The left heel stays, and the right one comes to x 4.2, z 8.4. Both feet have the same yaw as in
 * `pivotLeft`, 112.5 and 67.5, so they do not twist again on the second count.
 */
const facedLeft = around(attention, attention.left, 90)

const pivotRight: Pose = {
  ...attention,
  yaw: -90,
  right: onHeel(attention.right, -90),
  left: onBall(attention.left, -90, 9),
}
const facedRight = around(attention, attention.right, -90)

/**
 * With a lift of 9 the toes come down at about x 4.8, z -17.6, behind the left heel.
 */
const toeBehind: Pose = { ...attention, right: { x: 7, z: -33, yaw: -8, lift: 9 } }
/**
 * The sign matters although 180 would end in the same stance: `mix` goes straight from one number
 * to the other, so -180 makes the person turn to the right.
 */
const facedAbout = around(attention, attention.left, -180)

// Cameras

const whole: Camera = { yaw: 0, pitch: 13, zoom: 2.35, target: [0, 88, 0] }
const aside = { ...whole, yaw: -24 }
/**
 * The zoom decides how much is seen: 480 / 6.4 = 75 centimetres here, about 204 with `whole`.
 */
const feet: Camera = { yaw: 0, pitch: 52, zoom: 6.4, target: [0, 14, 4] }
const legs: Camera = { yaw: -38, pitch: 10, zoom: 3.7, target: [0, 52, 0] }
const trunk: Camera = { yaw: -20, pitch: 8, zoom: 3.6, target: [0, 122, 0] }
const face: Camera = { yaw: -32, pitch: 5, zoom: 6.4, target: [0, 158, 0] }

// Guides

const hidden = (guides: Guide[]) => guides.map((guide) => ({ ...guide, opacity: 0 }))

const ray = (from: Foot, yaw: number, length = 40): Point[] => {
  const [x, , z] = turn([0, 0, length], yaw)
  return [
    [from.x, 0.2, from.z],
    [from.x + x, 0.2, from.z + z],
  ]
}

const arc = (from: Foot, start: number, end: number, radius: number): Point[] =>
  Array.from({ length: ARC_POINTS + 1 }, (_, at) => {
    // Even shares of the way from `start` to `end`; an `end` below `start` bends the arc to the
    // right.
    const [x, , z] = turn([0, 0, radius], start + ((end - start) * at) / ARC_POINTS)
    return [from.x + x, 0.2, from.z + z]
  })

const lines = (...all: Point[][]): Guide[] => all.map((line) => ({ line, opacity: 1 }))

const middle: Foot = { x: 0, z: -3, yaw: 0, lift: 0 }
const between45 = lines(ray(middle, 22.5), ray(middle, -22.5), arc(middle, -22.5, 22.5, 32))
/**
 * Spans the gap between the heels of `paradeRest`, whose spheres have a radius of 4: from -4.2 + 4
 * = -0.2 to 34 - 4 = 30, about 12 inches. Change it together with that stance.
 */
const ruler = lines(
  [
    [-0.2, 0.2, -9],
    [30, 0.2, -9],
  ],
  [
    [-0.2, 0.2, -12],
    [-0.2, 0.2, -6],
  ],
  [
    [30, 0.2, -12],
    [30, 0.2, -6],
  ],
)
const turned = (yaw: number, heel: Foot) =>
  lines(ray(heel, 0), ray(heel, yaw), arc(heel, 0, yaw, 30))
/**
 * The two ends differ in height, by which `draw` knows that the line belongs in front of the body.
 */
const plumb = (x: number, from: number, to: number) =>
  lines([
    [x, from, 10],
    [x, to, 10],
  ])

// Movements

const step = (
  pose: Pose,
  camera: Camera,
  hold: number,
  move = 420,
  guides: Guide[] = [],
  count?: number,
): Step => ({ pose, camera, guides, hold, move, count })

/** From one pose to the next and back, with the guides there while the second one stands. */
const show = (from: Pose, to: Pose, camera: Camera, guides: Guide[] = []): Drill => ({
  steps: [step(from, camera, 900, 0, hidden(guides)), step(to, camera, 2200, 420, guides)],
})

const facing = (first: Pose, second: Pose): Drill => ({
  counts: 2,
  steps: [
    step(attention, aside, 1100, 0, [], 0),
    step(first, aside, 900, 480, [], 1),
    step(second, aside, 1500, 360, [], 2),
  ],
})

const low = { ...feet, pitch: 40, zoom: 4.6 }
const bent: Pose = {
  ...attention,
  leftHand: relaxed.leftHand,
  rightHand: relaxed.rightHand,
}
const apart = { ...attention, left: stand(14, 34), right: stand(-12, -8) }
const behindHeels = { ...feet, yaw: 180, pitch: 34, zoom: 5.6, target: [14, 12, 0] as Point }
const fromBehind = { ...whole, yaw: 158 }

/** By the name of the file. */
export const drills: Readonly<Record<string, Drill>> = {
  attention: show(relaxed, attention, aside),
  attentionHeelsTogether: show(apart, attention, feet, between45),
  attentionLegsStraight: show(relaxed, attention, legs, plumb(0, 2, 92)),
  attentionArmsStraight: show(bent, attention, trunk),
  attentionHeadErect: show({ ...attention, head: { yaw: 24, nod: 18 } }, attention, face),

  paradeRest: show(attention, paradeRest, aside),
  paradeRest12InchesApart: show(attention, paradeRest, behindHeels, ruler),
  paradeRestLegsStraight: {
    steps: [
      step(paradeRest, { ...whole, target: [14, 88, 0] }, 900, 0),
      step(paradeRest, { ...fromBehind, target: [14, 88, 0] }, 2200, 1100),
    ],
  },

  salute: {
    counts: 2,
    steps: [
      step(attention, aside, 900, 0, [], 0),
      step(salute, aside, 1700, 420, [], 1),
      step(attention, aside, 600, 420, [], 2),
    ],
  },
  saluteCloseUp: {
    steps: [
      step(attention, face, 700, 0),
      step(salute, face, 2200, 420),
      step(attention, face, 300),
    ],
  },

  leftFace: facing(pivotLeft, facedLeft),
  leftFaceStep1: show(attention, pivotLeft, low, turned(90, attention.left)),
  leftFaceStep2: show(pivotLeft, facedLeft, low),

  aboutFace: facing(toeBehind, facedAbout),
  aboutFaceStep1: show(attention, toeBehind, { ...low, yaw: 140 }),
  aboutFaceStep2: show(toeBehind, facedAbout, low, turned(-180, attention.left)),

  rightFace: facing(pivotRight, facedRight),
  rightFaceStep1: show(attention, pivotRight, low, turned(-90, attention.right)),
  rightFaceStep2: show(pivotRight, facedRight, low),
}

// Drawing

function draw({ pose, camera, guides }: Scene, isFromSide = false): string {
  // The side view has an ellipse as its ground, at the height where the origin appears, and leaves
  // out guides and shadow.
  if (isFromSide) {
    const [, y] = project([0, 0, 0], camera)
    const ground = `<ellipse cx="${SIZE / 2}" cy="${y}" rx="${SIZE * 0.49}" ry="20" fill="${FLOOR}"/>`
    return ground + paintBodies(drawFigure(pose), camera)
  }
  const path = (points: Point[]) =>
    `M${points
      .map((point) =>
        project(point, camera)
          .slice(0, 2)
          .map((each) => each.toFixed(1))
          .join(' '),
      )
      .join('L')}`
  // Doubles the 24 corners of the arc to 48 by a point between neighbours. The last point has no
  // neighbour and is paired with itself, which adds no new corner.
  const disc = (x: number, z: number, radius: number, fill: string) =>
    `<path d="${path(arc({ x, z, yaw: 0, lift: 0 }, 0, 360, radius).flatMap((point, at, all) => [point, middleOf(point, all[at + 1] ?? point, [x, 0.2, z], radius)]))}z" fill="${fill}"/>`
  const { left, right } = pose
  // Lines on the ground go under the body and upright ones over it, hence the two calls below.
  // Guides that are as good as invisible are not written at all.
  const marks = (isUpright: boolean) =>
    guides
      .filter(
        ({ line, opacity }) => opacity > 0.02 && isUpright === (line[0]?.[1] !== line[1]?.[1]),
      )
      .map(
        ({ line, opacity }) =>
          `<path d="${path(line)}" fill="none" stroke="${MARK}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round" opacity="${opacity}"/>`,
      )
      .join('')
  // Follows the feet, so that it moves along when they do.
  const shadow = disc((left.x + right.x) / 2, (left.z + right.z) / 2 + 3, 24, '#0E2438')
  return `${disc(0, 0, 70, FLOOR)}${shadow}${marks(false)}${paintBodies(drawFigure(pose), camera)}${marks(true)}`
}

/** Rounds off the corner between two points of a circle. */
function middleOf(a: Point, b: Point, [x, y, z]: Point, radius: number): Point {
  // The middle of the chord lies inside the circle and is pushed out to the radius: with corners
  // 15 degrees apart and a radius of 70 it is 69.4 from the centre. The two points must not be
  // opposite each other, as that distance would be 0.
  const [dx, dz] = [(a[0] + b[0]) / 2 - x, (a[2] + b[2]) / 2 - z]
  const share = radius / Math.hypot(dx, dz)
  return [x + dx * share, y, z + dz * share]
}

const dots = (counts: number, done: number) =>
  Array.from(
    { length: counts },
    (_, at) => `<circle cx="${40 + at * 36}" cy="40" r="11" fill="${at < done ? MARK : FLOOR}"/>`,
  ).join('')

const frame = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}"><rect width="${SIZE}" height="${SIZE}" fill="${GROUND}"/>${content}</svg>`

/** The same structure with all its numbers on the way from `a` to `b`. */
function mix<T>(a: T, b: T, share: number): T {
  // Angles are plain numbers too and do not wrap at 360: halfway from 22.5 to 112.5 is 67.5.
  if (typeof a === 'number') return (a + ((b as number) - a) * share) as T
  // The length of `a` counts. From an empty list nothing can grow, which is why `show` starts with
  // hidden guides instead of none.
  if (Array.isArray(a)) return a.map((each, at) => mix(each, (b as unknown[])[at], share)) as T
  // Keys that `a` lacks are dropped, and a number that `b` lacks becomes NaN.
  return Object.fromEntries(
    Object.entries(a as object).map(([key, value]) => [
      key,
      mix(value, (b as Record<string, unknown>)[key], share),
    ]),
  ) as T
}

/**
 * Slow at both ends: a quarter of the time gives 0.16 of the way, half gives 0.5.
 */
const ease = (share: number) => share * share * (3 - 2 * share)

/** The pictures of a movement, each with the milliseconds that it stands. It ends where it begins. */
export function drawDrill({
  steps,
  counts = 0,
  isFromSide,
}: Drill): [svg: string, duration: number][] {
  // Keeps times and `count` away from `mix`, which would throw on a `count` that is undefined.
  const sceneOf = ({ pose, camera, guides }: Scene): Scene => ({ pose, camera, guides })
  const frames: [string, number][] = []
  for (const [at, next] of steps.entries()) {
    const before = steps[at - 1]
    // 420 milliseconds make 6 parts: five frames in between, then the step itself as the sixth.
    const count = Math.round(next.move / FRAME)
    for (let each = 1; before && each < count; each++) {
      const scene = mix(sceneOf(before), sceneOf(next), ease(each / count))
      // The dots still show the count of the step before; the next one lights up on arrival.
      frames.push([frame(draw(scene, isFromSide) + dots(counts, before.count ?? 0)), FRAME])
    }
    frames.push([frame(draw(next, isFromSide) + dots(counts, next.count ?? 0)), next.hold])
  }
  const [first, last] = [steps[0], steps.at(-1)]
  // Compares the pose objects themselves. A last step that reuses the first pose, as in `salute`,
  // needs no transition; otherwise two frames fade the first scene in over the last one.
  if (first && last && first.pose !== last.pose)
    for (const share of [0.35, 0.7])
      frames.push([
        frame(
          `${draw(last, isFromSide)}<g opacity="${share}"><rect width="${SIZE}" height="${SIZE}" fill="${GROUND}"/>${draw(first, isFromSide)}</g>`,
        ),
        FRAME,
      ])
  return frames
}
