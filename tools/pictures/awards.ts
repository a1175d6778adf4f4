/*
 * Draws the achievement medals as SVG text while the module loads, so `awards` holds finished
 * pictures. `drawAward` stacks ribbon, wavy rim, coloured field and a white line drawing, in that
 * order, as later shapes cover earlier ones. The drawings come from `scenes` by way of
 * `subjectOf`, apart from the camera, whose path is kept here.
 */
import { scenes } from './scenes.ts'

/** Rim, ribbon and field of a medal. */
const metals = {
  bronze: ['#8A4F22', '#0A78B4', '#C9834A'],
  silver: ['#6B7683', '#0C6B4A', '#AEB9C4'],
  gold: ['#A87A08', '#B5412B', '#E8B923'],
} as const

const SIZE = 360
const CENTER = SIZE / 2

/** The edge of a seal, with this many waves. */
function seal(waves: number, radius: number, swing: number): string {
  // Twelve points for each wave: 18 waves give 216 short straight pieces.
  const steps = waves * 12
  const points = Array.from({ length: steps }, (_, at) => {
    const angle = (2 * Math.PI * at) / steps
    // With radius 132 and swing 7 this runs between 125 and 139, so the first point is `319.0
    // 150.0`.
    const reach = radius + swing * Math.cos(waves * angle)
    return `${(CENTER + reach * Math.cos(angle)).toFixed(1)} ${(150 + reach * Math.sin(angle)).toFixed(1)}`
  })
  return `M${points.join('L')}z`
}

/** A medal on a ribbon, with a line drawing on a grid of 24 by 24. */
function drawAward(metal: keyof typeof metals, subject = ''): string {
  const [rim, ribbon, field] = metals[metal]
  // The drawing is 24 * 5.5 = 132 wide, so starting at 114, 84 puts its middle at 180, 150, the
  // middle of the medal.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}">
  <path d="M112 220 76 346l52-20 34 36 28-112zM248 220l36 126-52-20-34 36-28-112z" fill="${ribbon}"/>
  <path d="${seal(18, 132, 7)}" fill="${rim}"/>
  <circle cx="${CENTER}" cy="150" r="112" fill="${field}"/>
  <circle cx="${CENTER}" cy="150" r="100" fill="none" stroke="#FFF" stroke-width="4" stroke-dasharray="2 10" stroke-linecap="round" opacity=".8"/>
  <g transform="translate(114 84) scale(5.5)" fill="none" stroke="#FFF" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round"><path d="${subject}"/></g>
</svg>`
}

const CAMERA =
  'M14.5 4h-5L7 7H4a2 2 0 0 0-2 2v9a2 2 0 0 0 2 2h16a2 2 0 0 0 2-2V9a2 2 0 0 0-2-2h-3zM9 13a3 3 0 1 0 6 0 3 3 0 1 0-6 0'

/**
 * An unknown scene gives undefined, so `drawAward` uses its empty default and the medal stays
 * blank.
 */
const subjectOf = (scene: string) => scenes[scene]?.subject

/** The pictures of the demo's achievements, by their names. */
export const awards: Readonly<Record<string, string>> = {
  login: drawAward('gold', subjectOf('couchToBMT6')),
  share_app: drawAward('silver', subjectOf('eventCommunity')),
  share_career: drawAward('bronze', subjectOf('careerGuide')),
  share_event: drawAward('bronze', subjectOf('eventJobFair')),
  share_photo: drawAward('silver', CAMERA),
  star_student: drawAward('gold', subjectOf('educationBenefits')),
  workout_beginner: drawAward('bronze', subjectOf('trainingSchedule')),
  workout_fanatic: drawAward('silver', subjectOf('running')),
  workout_master: drawAward('gold', subjectOf('eventSport')),
  career_aviation: drawAward('silver', subjectOf('eventAirShow')),
  career_technology: drawAward('silver', subjectOf('careersElectrical')),
  first_connection: drawAward('gold', subjectOf('connectRecruiter')),
}
