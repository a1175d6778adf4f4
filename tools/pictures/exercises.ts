import type { Drill } from './drills.ts'
import type { Camera, Foot, Hand, Point, Pose } from './figure.ts'

/** Demonstrations of the exercises that workouts are made of. */

const side = (zoom: number, target: Point): Camera => ({ yaw: -90, pitch: 6, zoom, target })

/** Goes from pose to pose and back to the first; each stands for `hold` and takes `move` to come. */
const cycle = (camera: Camera, hold: number, move: number, ...poses: [Pose, ...Pose[]]): Drill => ({
  isFromSide: true,
  steps: [...poses, poses[0]].map((pose, at, all) => ({
    pose,
    camera,
    guides: [],
    hold: at === all.length - 1 ? 20 : hold,
    move,
  })),
})

const AHEAD = { yaw: 0, nod: 0 }

// Push-ups: toes and hands stay where they are, the body is one straight line.

const toes = (x: number): Foot => ({ x, z: -85, yaw: 0, lift: 15 })
const planted: Hand = { wrist: [25, 6, 46], fingertips: [25, 3, 56], isPlanted: true }
const pushUp = (hips: Point, lean: number): Pose => ({
  yaw: 0,
  left: toes(7),
  right: toes(-7),
  hips,
  lean,
  elbows: [0.6, -1, 0],
  leftHand: planted,
  rightHand: planted,
  head: { yaw: 0, nod: -25 },
})

// Sit-ups: the feet stay flat, the hands on the shoulders.

const flat = (x: number): Foot => ({ x, z: 42, yaw: 0, lift: 0 })
const onShoulder: Hand = { wrist: [-6, 132, 13], fingertips: [-14, 138, 11] }
const sitUp = (lean: number): Pose => ({
  yaw: 0,
  left: flat(9),
  right: flat(-9),
  hips: [0, 13, 0],
  lean,
  elbows: [0.4, -1, 0.6],
  leftHand: onShoulder,
  rightHand: onShoulder,
  head: AHEAD,
})

// Running on the spot: the ground is what would move.

const armAhead: Hand = { wrist: [15, 122, 27], fingertips: [13, 126, 33] }
const armBehind: Hand = { wrist: [20, 108, -12], fingertips: [20, 108, -5] }
const armPassing: Hand = { wrist: [19, 112, 10], fingertips: [18, 115, 17] }
const run = (left: Omit<Foot, 'yaw' | 'x'>, right: Omit<Foot, 'yaw' | 'x'>, bounce: number) => ({
  yaw: 0,
  left: { x: 7, yaw: 0, up: 0, ...left },
  right: { x: -7, yaw: 0, up: 0, ...right },
  hips: [0, 91 + bounce, 0] as Point,
  lean: 6,
  head: AHEAD,
})
const landing = { z: 14, lift: 0, up: 2 }
const behind = { z: -50, lift: 16, up: 38 }
const standing = { z: -4, lift: 0, up: 0 }
const swinging = { z: -14, lift: 12, up: 42 }

// Stretching: up on the toes, then down to them.

const feet = { left: { x: 8, z: 0, yaw: 8, lift: 0 }, right: { x: -8, z: 0, yaw: -8, lift: 0 } }
const reachUp: Pose = {
  ...feet,
  yaw: 0,
  hips: [0, 94.8, 3],
  lean: -4,
  elbows: [1, 0, 0.2],
  leftHand: { wrist: [14, 194, 2], fingertips: [12, 204, 3] },
  rightHand: { wrist: [14, 194, 2], fingertips: [12, 204, 3] },
  head: { yaw: 0, nod: -12 },
}
const reachDown: Pose = {
  ...reachUp,
  hips: [0, 94.2, -5],
  lean: 136,
  leftHand: { wrist: [14, 192, 10], fingertips: [13, 202, 12] },
  rightHand: { wrist: [14, 192, 10], fingertips: [13, 202, 12] },
  head: { yaw: 0, nod: 10 },
}

/** By the name of the file. */
export const exercises: Readonly<Record<string, Drill>> = {
  pushUp: cycle(side(2.3, [0, 28, -14]), 260, 770, pushUp([0, 46, 0], 77), pushUp([0, 28, 2], 91)),
  sitUp: cycle(side(2.5, [0, 44, -10]), 300, 910, sitUp(-84), sitUp(28)),
  running_square: cycle(
    side(2.4, [0, 88, 0]),
    70,
    140,
    { ...run(landing, behind, -2), leftHand: armBehind, rightHand: armAhead },
    { ...run(standing, swinging, 0), leftHand: armPassing, rightHand: armPassing },
    { ...run(behind, landing, -2), leftHand: armAhead, rightHand: armBehind },
    { ...run(swinging, standing, 0), leftHand: armPassing, rightHand: armPassing },
  ),
  stretch: cycle(side(2.05, [0, 102, 0]), 900, 1260, reachUp, reachDown),
}
