import { drawScene } from './scene.ts'

export const CLIP = { size: 720, seconds: 12, perSecond: 25 }

const { size } = CLIP
const GROUND = '#1B2632'

/** Where the leader of the formation is: it comes in at the lower left and leaves at the upper right. */
function leader(time: number): { x: number; y: number } {
  return { x: -260 + time * 1500, y: 430 - time * 420 }
}

/** The places of the others behind the leader. */
const formation = [
  [0, 0],
  [-62, -22],
  [-48, 46],
  [-124, -44],
  [-96, 92],
] as const

function aircraft(time: number): string {
  const { x, y } = leader(time)
  return formation
    .map(([dx, dy]) => {
      const trail = `<path d="M-14 0H-330" stroke="url(#trail)" stroke-width="5" stroke-linecap="round"/>`
      const body =
        '<path d="M26 0 4-5-8-22h-8l6 17-12 1-6-7h-5l4 11-4 11h5l6-7 12 1-6 17h8L4 5z" fill="#FFF"/>'
      return `<g transform="translate(${x + dx} ${y + dy}) rotate(-15.6)">${trail}${body}</g>`
    })
    .join('')
}

/** Clouds sway, so that the end of the clip meets its beginning. */
function clouds(time: number): string {
  const sway = Math.sin(time * 2 * Math.PI)
  return [
    [120, 150, 190, 26, 0.16],
    [60, 178, 150, 20, 0.12],
    [470, 96, 170, 22, 0.14],
    [520, 120, 210, 18, 0.1],
    [300, 262, 240, 22, 0.14],
  ]
    .map(([x = 0, y = 0, width = 0, height = 0, opacity], at) => {
      const shifted = x + sway * (14 + at * 5)
      return `<rect x="${shifted}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="#FFF" opacity="${opacity}"/>`
    })
    .join('')
}

/** One picture of the looping clip behind the signed-out screens; `time` runs from 0 to 1. */
export function drawClip(time: number): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}">
  <defs><linearGradient id="trail" gradientUnits="userSpaceOnUse" x1="-330" x2="-14" y1="0" y2="0"><stop stop-color="#FFF" stop-opacity="0"/><stop offset="1" stop-color="#FFF" stop-opacity=".7"/></linearGradient></defs>
  <rect width="${size}" height="${size}" fill="${GROUND}"/>
  <g transform="translate(-8 -60) scale(1.2)">${drawScene('signedOut', { mood: 'dawn' })}</g>
  <rect y="${size * 0.9}" width="${size}" height="${size}" fill="${GROUND}"/>
  ${clouds(time)}
  ${aircraft(time)}
</svg>`
}
