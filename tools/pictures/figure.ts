/**
 * A person in uniform, drawn from any side: joints in space, around them bodies of spheres, each
 * flattened to the outline of its spheres. Lengths are in centimetres, angles in degrees. The person
 * faces z and has the left hand at x; y points up.
 */

export type Point = [x: number, y: number, z: number]

/**
 * Both feet are given in ground coordinates, not mirrored like the hands.
 */
export interface Foot {
  /** Where the heel stands. */
  x: number
  z: number
  /**
   * 0 points along z, and positive values turn to the left.
   */
  yaw: number
  /** How far the heel is above the toes. */
  lift: number
  /** How far the whole foot is off the ground. */
  up?: number
}

/** Places relative to the trunk, for the left side; the right side is its mirror image. */
export interface Hand {
  /**
   * Measured as on an upright person whose hips are 94 high, so y reads as a height above the
   * ground.
   */
  wrist: Point
  fingertips: Point
  /** The places are relative to the ground instead. */
  isPlanted?: boolean
}

export interface Pose {
  yaw: number
  left: Foot
  right: Foot
  leftHand: Hand
  /**
   * Also written as for the left side, with a positive x pointing outward.
   */
  rightHand: Hand
  /**
   * Relative to the trunk; a positive nod lowers the face.
   */
  head: { yaw: number; nod: number }
  /** Where the hips are, when not above the middle between the feet. */
  hips?: Point
  /** How far the trunk leans forward; below 0 backward. */
  lean?: number
  /** Where the left elbow points, relative to the trunk. */
  elbows?: Point
}

export interface Camera {
  /**
   * 0 looks at the front of the person, 180 at the back; at -90 the person faces the right edge of
   * the picture.
   */
  yaw: number
  /**
   * Positive values look down from above.
   */
  pitch: number
  /** Pixels per centimetre. */
  zoom: number
  /**
   * The point that lands in the centre of the picture.
   */
  target: Point
}

interface Body {
  /**
   * They are joined by their common outline, so two spheres make a limb that tapers from one
   * radius to the other.
   */
  spheres: [Point, radius: number][]
  color: string
  /** Puts a body before its neighbours. */
  nearer?: number
}

const colors = {
  skin: '#C68B66',
  shade: '#A86F4E',
  hair: '#2B1E1A',
  shirt: '#8DB9DC',
  sleeve: '#7EACD1',
  trousers: '#3F6288',
  seam: '#F0D25A',
  belt: '#16283B',
  boot: '#10161D',
  sole: '#384450',
  cap: '#2F5478',
}

const THIGH = 42
const SHIN = 42
const UPPER_ARM = 29
const FOREARM = 26
const FOOT_LENGTH = 18

export const SIZE = 480

const radians = (degrees: number) => (degrees * Math.PI) / 180
/**
 * With `share` it goes part of the way along `b`, or against it when negative.
 */
const add = (a: Point, b: Point, share = 1): Point => [
  a[0] + b[0] * share,
  a[1] + b[1] * share,
  a[2] + b[2] * share,
]
const between = (a: Point, b: Point): Point => [b[0] - a[0], b[1] - a[1], b[2] - a[2]]
const lengthOf = ([x, y, z]: Point) => Math.hypot(x, y, z)
const dot = (a: Point, b: Point) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2]

/** Turns to the left, seen by the person. */
export function turn([x, y, z]: Point, yaw: number): Point {
  const [sin, cos] = [Math.sin(radians(yaw)), Math.cos(radians(yaw))]
  // At 90 degrees, forward [0, 0, 1] becomes [1, 0, 0], the left side.
  return [x * cos + z * sin, y, z * cos - x * sin]
}

/** Leans forward. */
function tilt([x, y, z]: Point, lean: number): Point {
  const [sin, cos] = [Math.sin(radians(lean)), Math.cos(radians(lean))]
  // At 90 degrees, a point straight above comes to lie straight ahead.
  return [x, y * cos - z * sin, z * cos + y * sin]
}

/** The joint between two bones, which bends towards `pole`. */
function joint(from: Point, to: Point, upper: number, lower: number, pole: Point): Point {
  const way = between(from, to)
  // Stops just short of the full reach, so a target too far away gives an almost straight limb.
  // The two ends must not coincide, because the direction is divided by their distance.
  const distance = Math.min(lengthOf(way), upper + lower - 0.01)
  // The law of cosines gives how far along the line the joint lies. For two bones of 42 and a
  // distance of 83.3 that is 41.65, and the joint stands 5.4 off the line.
  const along = (upper ** 2 - lower ** 2 + distance ** 2) / (2 * distance)
  const direction = way.map((each) => each / lengthOf(way)) as Point
  // Takes from `pole` what runs along the limb, leaving the part at a right angle to it.
  const side = add(pole, direction, -dot(pole, direction))
  const height = Math.sqrt(Math.max(0, upper ** 2 - along ** 2))
  // A pole in line with the limb leaves a side of length 0; dividing by 1 then keeps the joint on
  // the line.
  return add(add(from, direction, along), side, height / (lengthOf(side) || 1))
}

/** `isLow`: the knee points up rather than ahead. */
function leg(foot: Foot, hip: Point, isLow: boolean): Body[] {
  const forward = turn([0, 0, 1], foot.yaw)
  const { x, z, lift, up = 0 } = foot
  // The height of 4 is the radius of the heel, which thus touches the ground when nothing is
  // raised.
  const heel: Point = [x, 4 + up + lift, z]
  const ankle = add([x, 11 + up + lift, z], forward, 3)
  // A tilted foot covers less ground: with a lift of 9, 15.6 instead of 18.
  const length = Math.sqrt(Math.max(0, FOOT_LENGTH ** 2 - lift ** 2))
  // Takes up a tenth of the lift, so the toes stay near the ground while the heel rises.
  const ball = add([x, 3.6 + up + lift * 0.1, z], forward, length)
  const knee = joint(hip, ankle, THIGH, SHIN, isLow ? [0, 1, 0] : forward)
  // A copy set lower and painted behind the boot, of which an edge remains visible.
  const sole = (point: Point): Point => [point[0], point[1] - 2, point[2]]
  return [
    {
      color: colors.sole,
      spheres: [
        [sole(heel), 4.2],
        [sole(ball), 4.6],
      ],
      nearer: -2,
    },
    {
      color: colors.boot,
      spheres: [
        [heel, 4],
        [ball, 4.4],
        [ankle, 4.6],
      ],
    },
    {
      color: colors.boot,
      spheres: [
        [ankle, 4.6],
        [add(ankle, between(ankle, knee), 0.28), 5.2],
      ],
    },
    {
      color: colors.trousers,
      spheres: [
        [add(ankle, between(ankle, knee), 0.2), 5.6],
        [knee, 6.4],
      ],
    },
    {
      color: colors.trousers,
      spheres: [
        [knee, 6.4],
        [hip, 8.6],
      ],
      nearer: 0.5,
    },
  ]
}

export function drawFigure(pose: Pose): Body[] {
  const { left, right, yaw, lean = 0, elbows = [1, 0, -0.35] } = pose
  const middle: Point = [(left.x + right.x) / 2, 0, (left.z + right.z) / 2]
  const spread = Math.hypot(left.x - right.x, left.z - right.z)
  // The legs are fixed 9 to either side, so feet up to 18 apart leave the hips at 94.3. Wider
  // stances lower them: 38.2 apart gives 93.7. The 0.7 keeps the knees from being stretched fully.
  const hipHeight = 11 + Math.sqrt((THIGH + SHIN) ** 2 - Math.max(0, spread / 2 - 9) ** 2) - 0.7
  // Everything above the legs hangs on the hips.
  const hips = pose.hips ?? add(middle, [0, hipHeight, 0])
  // Leans first and turns afterwards, so that the lean goes where the person faces. The 3 brings
  // the trunk over the ankles, which are as far ahead of the heels.
  const place = ([x, y, z]: Point) => add(hips, turn(tilt([x, y - 94, z + 3], lean), yaw))
  // With hips below the length of a thigh, as in a sit-up, the knees have to point up.
  const isLow = hips[1] < THIGH

  const arm = ({ wrist, fingertips, isPlanted }: Hand, side: 1 | -1): Body[] => {
    const mirrored = ([x, y, z]: Point): Point => [x * side, y, z]
    // Planted hands skip `place` and stay put while the trunk moves; the shoulder still follows
    // it.
    const placeHand = (point: Point) => (isPlanted ? mirrored(point) : place(mirrored(point)))
    const shoulder = place(mirrored([19, 142.5, 0]))
    const hand = placeHand(wrist)
    // A direction, not a place: it is leaned and turned but not moved to the hips.
    const pole = turn(tilt(mirrored(elbows), lean), yaw)
    const elbow = joint(shoulder, hand, UPPER_ARM, FOREARM, pole)
    return [
      {
        color: colors.skin,
        spheres: [
          [hand, 3.2],
          [placeHand(fingertips), 2.2],
        ],
        nearer: 1,
      },
      {
        color: colors.sleeve,
        spheres: [
          [elbow, 4.6],
          [hand, 3.6],
        ],
        nearer: 1,
      },
      {
        color: colors.sleeve,
        spheres: [
          [shoulder, 6.2],
          [elbow, 4.8],
        ],
        nearer: 0.6,
      },
    ]
  }

  const pair = (x: number, y: number, z: number, radius: number): Body['spheres'] => [
    [place([x, y, z]), radius],
    [place([-x, y, z]), radius],
  ]
  const neck: Point = [0, 151, 0]
  // Takes places measured from the neck. The nod comes before the yaw, so the head bows in the
  // direction it looks, and `place` then adds the trunk's own lean and turn.
  const onHead = (x: number, y: number, z: number) => {
    const nod = radians(pose.head.nod)
    const nodded: Point = [
      x,
      y * Math.cos(nod) - z * Math.sin(nod),
      z * Math.cos(nod) + y * Math.sin(nod),
    ]
    return place(add(neck, turn(nodded, pose.head.yaw)))
  }

  // The order of this list settles ties at most, as `paintBodies` sorts by depth. `nearer`
  // corrects neighbours: seen level from the front, the hair gets -3 - 2 = -5 against 1.5 for the
  // face and is covered; from behind it is 1 against -1.5.
  return [
    ...leg(left, place([9, 94, 0]), isLow),
    ...leg(right, place([-9, 94, 0]), isLow),
    { color: colors.trousers, spheres: [...pair(8, 95, 0, 8.6), ...pair(7.5, 103, 0, 8)] },
    {
      color: colors.shirt,
      spheres: [...pair(7.8, 107.5, 0, 8.6), ...pair(11, 128, 1, 9), ...pair(13.5, 142, 0, 6.8)],
      nearer: 0.2,
    },
    // The shirt covers all of the belt but its lower edge.
    {
      color: colors.belt,
      spheres: [...pair(8, 101.5, 0, 8.7), ...pair(8, 104, 0, 8.7)],
      nearer: 0.1,
    },
    {
      color: colors.belt,
      spheres: [
        [place([5, 134, 9.5]), 0.7],
        [place([11, 134, 9]), 0.7],
      ],
    },
    {
      color: colors.belt,
      spheres: [
        [place([-5, 134, 9.5]), 0.7],
        [place([-11, 134, 9]), 0.7],
      ],
    },
    ...arm(pose.leftHand, 1),
    ...arm(pose.rightHand, -1),
    {
      color: colors.shade,
      spheres: [
        [place([0, 146, 0]), 5],
        [onHead(0, 6, 0), 5],
      ],
      nearer: -1,
    },
    {
      color: colors.skin,
      spheres: [
        [onHead(0, 16, 0.5), 9.6],
        [onHead(0, 9, 2.5), 6.8],
      ],
    },
    {
      color: colors.hair,
      spheres: [
        [onHead(0, 17, -2), 9.6],
        [onHead(0, 11, -4), 6.6],
      ],
      nearer: -2,
    },
    { color: colors.shade, spheres: [[onHead(9.4, 13, 0), 2.2]] },
    { color: colors.shade, spheres: [[onHead(-9.4, 13, 0), 2.2]] },
    {
      color: colors.shade,
      spheres: [
        [onHead(0, 11, 9.4), 1.2],
        [onHead(0, 9.2, 10), 1.6],
      ],
    },
    {
      color: colors.shade,
      spheres: [
        [onHead(1.8, 4.8, 8.6), 0.6],
        [onHead(-1.8, 4.8, 8.6), 0.6],
      ],
    },
    { color: colors.hair, spheres: [[onHead(3.7, 13.2, 8.6), 1.2]] },
    { color: colors.hair, spheres: [[onHead(-3.7, 13.2, 8.6), 1.2]] },
    {
      color: colors.cap,
      spheres: [
        [onHead(0, 21.5, -0.5), 10],
        [onHead(0, 25, -0.5), 8.4],
      ],
      nearer: 3,
    },
    {
      color: colors.belt,
      spheres: [
        [onHead(6, 20.4, 9), 1.3],
        [onHead(-6, 20.4, 9), 1.3],
        [onHead(0, 20, 15), 1.2],
      ],
      nearer: 3,
    },
  ]
}

/**
 * A greater depth is nearer to the viewer.
 */
type Projected = [x: number, y: number, depth: number]

export function project(point: Point, { yaw, pitch, zoom, target }: Camera): Projected {
  const [x, y, z] = turn(between(target, point), -yaw)
  const [sin, cos] = [Math.sin(radians(pitch)), Math.cos(radians(pitch))]
  // There is no perspective, so distance does not change size. The height is subtracted because y
  // points down in SVG: 10 above the target, seen level at a zoom of 2.35, is drawn at 240 - 23.5
  // = 216.5.
  return [SIZE / 2 + x * zoom, SIZE / 2 - (y * cos - z * sin) * zoom, z * cos + y * sin]
}

const CORNERS = 36

/** The outline around circles, as the path of a convex polygon. */
function outline(circles: [x: number, y: number, radius: number][]): string {
  const points = circles
    .flatMap(([x, y, radius]) =>
      Array.from({ length: CORNERS }, (_, at) => {
        const angle = (at * 2 * Math.PI) / CORNERS
        return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)] as const
      }),
    )
    .sort((a, b) => a[0] - b[0] || a[1] - b[1])
  // Builds one half of the convex hull and relies on the points being sorted by x, then y.
  const half = (sorted: typeof points) => {
    const chain: typeof points = []
    for (const [x, y] of sorted) {
      while (chain.length > 1) {
        const [[ax, ay], [bx, by]] = chain.slice(-2) as [[number, number], [number, number]]
        // Keeps the last corner if the path makes a strict turn there; corners on a straight line
        // and duplicates are removed.
        if ((bx - ax) * (y - ay) - (by - ay) * (x - ax) > 0) break
        chain.pop()
      }
      chain.push([x, y])
    }
    // The last point is also the first of the other half.
    return chain.slice(0, -1)
  }
  const corners = [...half(points), ...half(points.toReversed())]
  return `M${corners.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}z`
}

/** Far bodies first. */
export function paintBodies(bodies: Body[], camera: Camera): string {
  return bodies
    .map(({ spheres, color, nearer = 0 }) => {
      const seen = spheres.map(([point, radius]) => [project(point, camera), radius] as const)
      // The mean depth of the centres ranks the whole body, so bodies cannot pass through each
      // other in the picture.
      const depth = seen.reduce((sum, [[, , each]]) => sum + each, 0) / seen.length + nearer
      // Centres are already in pixels, radii still in centimetres.
      const path = outline(seen.map(([[x, y], radius]) => [x, y, radius * camera.zoom]))
      return { depth, svg: `<path d="${path}" fill="${color}"/>` }
    })
    .sort((a, b) => a.depth - b.depth)
    .map(({ svg }) => svg)
    .join('')
}
