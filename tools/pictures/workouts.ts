import { exercises } from './exercises.ts'
import { type Camera, drawFigure, type Pose, paintBodies, project, SIZE } from './figure.ts'

/** Pictures of the demo's workouts: the people of the exercises, above the titles that cards write. */
const WIDTH = 960
const HEIGHT = 540

/** Somebody who stands, lies or hangs at this place, drawn so many times as large as in centimetres. */
function person(x: number, ground: number, zoom: number, pose: Pose, yaw = -90) {
  const camera: Camera = { yaw, pitch: yaw && 6, zoom, target: [0, 90, 0] }
  const [, feet] = project([0, 0, 0], camera)
  return `<g transform="translate(${x - SIZE / 2} ${ground - feet})">${paintBodies(drawFigure(pose), camera)}</g>`
}

/** One of the poses that an exercise goes through. */
const during = (exercise: string, step: number) => exercises[exercise]?.steps[step]?.pose as Pose

const BAR = 235

/** `reach` is how far the bar is above the shoulders. */
function hanging(reach: number): Pose {
  const feet = { z: -10, yaw: 0, lift: 14, up: BAR - reach - 146 }
  const hand = { wrist: [20, 142 + reach, 6], fingertips: [20, 146 + reach, 10] } as const
  const hands = { wrist: [...hand.wrist], fingertips: [...hand.fingertips] } as Pose['leftHand']
  return {
    yaw: 0,
    left: { x: 7, ...feet },
    right: { x: -7, ...feet },
    hips: [0, BAR - reach - 48, 0],
    elbows: [1, -0.4, 0.2],
    leftHand: hands,
    rightHand: hands,
    head: { yaw: 0, nod: -10 },
  }
}

const bar = (ground: number, zoom: number) =>
  `<path d="M200 ${ground}V${ground - BAR * zoom}H760V${ground}" fill="none" stroke="#14203A" stroke-width="12" stroke-linejoin="round"/>`

const scene = (sky: string, light: string, floor: string, ground: number, people: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">
    <defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${sky}"/><stop offset=".6" stop-color="${light}"/></linearGradient></defs>
    <rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>
    <rect y="${ground - 30}" width="${WIDTH}" height="${HEIGHT}" fill="${floor}"/>${people}</svg>`

/** By the name of their file. */
export const workoutPictures: Readonly<Record<string, string>> = {
  strength: scene(
    '#8FC7E8',
    '#E9F6FC',
    '#B5533B',
    330,
    person(270, 330, 2.1, during('pushUp', 0)) + person(720, 330, 2.1, during('pushUp', 1)),
  ),
  core: scene(
    '#FFD9A0',
    '#FFF1DC',
    '#78976B',
    330,
    person(290, 330, 2.5, during('sitUp', 0)) + person(690, 330, 2.5, during('sitUp', 1)),
  ),
  endurance: scene(
    '#4A4468',
    '#EA9A78',
    '#B5533B',
    430,
    person(210, 410, 1.9, during('running_square', 0)) +
      person(470, 420, 2, during('running_square', 1)) +
      person(740, 430, 2.1, during('running_square', 2)),
  ),
  mobility: scene(
    '#B39ADB',
    '#F3E7F5',
    '#6B5F7A',
    430,
    person(340, 430, 1.9, during('stretch', 0)) + person(610, 430, 1.9, during('stretch', 1)),
  ),
  pullUps: scene(
    '#8FC7E8',
    '#E9F6FC',
    '#78976B',
    440,
    bar(440, 1.5) + person(360, 440, 1.5, hanging(50), 0) + person(600, 440, 1.5, hanging(16), 0),
  ),
}
