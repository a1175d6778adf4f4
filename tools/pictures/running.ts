/*
 * Composes two SVG drawings of equal size: a runner seen from the side, and a shoe from the side
 * next to one with the foot drawn inside. Both are plain strings built while the module loads.
 * They share one function for the background and one for the yellow marks, which are added last so
 * that nothing covers them.
 */
import { type Camera, drawFigure, type Pose, paintBodies, SIZE } from './figure.ts'

/** Two drawings beside the advice on running shoes. */

const WIDTH = 780
const HEIGHT = 480
const GROUND = '#0B172B'
const FLOOR = '#16344F'
const MARK = '#F0D25A'

const canvas = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}"><rect width="${WIDTH}" height="${HEIGHT}" fill="${GROUND}"/>${content}</svg>`

/**
 * An empty dash list gives a solid line. With '2 14' the round caps turn each short dash into a
 * dot.
 */
const mark = (path: string, dashes = '') =>
  `<path d="${path}" fill="none" stroke="${MARK}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round" stroke-dasharray="${dashes}"/>`

/** The foot lands below the hips, one leg swings through behind, the arms keep a right angle. */
const stride: Pose = {
  yaw: 0,
  hips: [0, 92, 0],
  left: { x: 7, z: -2, yaw: 0, lift: 0 },
  right: { x: -7, z: -44, yaw: 0, lift: 15, up: 40 },
  leftHand: { wrist: [20, 108, -12], fingertips: [20, 108, -5] },
  rightHand: { wrist: [15, 122, 27], fingertips: [13, 126, 33] },
  head: { yaw: 0, nod: 0 },
}
const side: Camera = { yaw: -90, pitch: 4, zoom: 2.4, target: [0, 86, 0] }

/**
 * The figure is turned 5 degrees clockwise, towards the arrow, about a point close to the floor's
 * upper edge at 438, so it leans from the feet. The dotted line shows the lean: it moves 41
 * sideways over a height of 398, about 6 degrees.
 */
const runningForm = canvas(
  `<rect y="438" width="${WIDTH}" height="42" fill="${FLOOR}"/>` +
    `<g transform="translate(150 2) rotate(5 ${SIZE / 2} 440)">${paintBodies(drawFigure(stride), side)}</g>` +
    mark('M430 40L389 438', '2 14') +
    mark('M560 250H668M642 226L668 250L642 274'),
)

const shoe = '#8DB9DC'
const sole = '#E8EEF4'
/**
 * Later shapes cover earlier ones, so the order is floor, shoe, foot, toes, marks. The two upright
 * arrows span the sole at heel and forefoot; the level one spans the foot at its broad end.
 */
const runningShoeFit = canvas(
  `<rect y="392" width="${WIDTH}" height="88" fill="${FLOOR}"/>` +
    `<path d="M62 322C56 262 62 216 84 190C104 208 146 210 168 190C196 238 250 262 320 272C380 281 412 296 414 330z" fill="${shoe}"/>` +
    `<path d="M62 322C57 270 62 230 76 200C96 232 104 270 100 322z" fill="#3F6288"/>` +
    `<path d="M160 246L192 228M180 264L214 246M206 278L242 262" stroke="${sole}" stroke-width="8" stroke-linecap="round"/>` +
    `<path d="M52 320H418C428 352 412 380 384 384H84C58 384 46 352 52 320z" fill="${sole}"/>` +
    mark('M96 330V374M84 342L96 330L108 342M84 362L96 374L108 362') +
    mark('M372 330V374M360 342L372 330L384 342M360 362L372 374L384 362') +
    `<path d="M606 46C664 34 716 70 720 140C724 206 694 246 690 306C686 372 668 412 628 412C588 412 572 372 570 306C568 246 524 214 528 146C532 88 560 56 606 46z" fill="${shoe}" stroke="${sole}" stroke-width="10"/>` +
    `<path d="M570 176C566 140 690 140 688 176C692 226 664 254 662 308C660 356 652 384 629 384C606 384 598 356 596 308C594 256 574 226 570 176z" fill="#C68B66"/>` +
    [
      [586, 126, 21],
      [618, 112, 16],
      [644, 118, 14],
      [665, 130, 13],
      [682, 148, 11],
    ]
      .map(([x, y, radius]) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="#C68B66"/>`)
      .join('') +
    mark('M546 172H706M558 160L546 172L558 184M694 160L706 172L694 184'),
)

export const runningPictures = { runningShoeFit, runningForm }
