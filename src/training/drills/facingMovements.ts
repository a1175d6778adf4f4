/*
 * Holds the three facing movements as plain data for DrillSteps, which numbers their steps. Each
 * movement has two steps, one for each count, and the descriptions name the count they stand for.
 * A step's place in the array must therefore agree with its text.
 */
import type { Drill } from '#/training/drills/records'
import { drillPictures as p } from '#/training/media'

/**
 * The titles come out as STEP 1 for the pivot and STEP 2 for the foot that follows. The turn is on
 * the left heel and the ball of the right foot, so it is the right foot that closes up in the
 * second step.
 */
export const LEFT_FACE: Drill = {
  image: p.leftFace,
  imageLabel: 'Drill Image',
  steps: [
    {
      label: 'PIVOT 90&deg;',
      description:
        'On the command FACE, raise the right heel and the left toe a little and turn 90 degrees to the left on your left heel and the ball of your right foot. Press slightly on both feet, keep your body upright and your arms at your sides as at the position of attention. This is the first count of the movement.',
      image: p.leftFaceStep1,
    },
    {
      label: 'FOOT FORWARD',
      description:
        'Bring the right foot forward smartly and set it down beside the left one, so that your heels touch and your feet form an angle of 45 degrees. You stand at attention again, facing left. This completes the second and last count of the movement.',
      image: p.leftFaceStep2,
    },
  ],
}

/**
 * Here the foot is placed first and the turn is the second count, the reverse of the two 90 degree
 * movements. Swapping the steps to match those would contradict both descriptions.
 */
export const ABOUT_FACE: Drill = {
  image: p.aboutFace,
  imageLabel: 'Drill Image',
  steps: [
    {
      label: 'RIGHT FOOT',
      description:
        'On the command FACE, lift your right foot from the hip just enough to clear the ground, and set its toe down half a shoe length behind your left heel and a little to its left. Your weight stays on the left heel, your right leg is slightly bent, and everything else stays at attention. This is the first count of the movement.',
      image: p.aboutFaceStep1,
    },
    {
      label: 'PIVOT 180&deg;',
      description:
        'Turn 180 degrees to the right on the ball of your right foot and the heel of your left. Your arms stay at your sides while you turn. Your heels come together by themselves, and you stand at attention, facing back. This completes the second and last count of the movement.',
      image: p.aboutFaceStep2,
    },
  ],
}

/**
 * The mirror image of the left face: the pivot is on the right heel and the ball of the left foot,
 * and the left foot closes up. The first label names the stance at the start, though its text
 * already covers the whole turn. A change to the wording of one movement usually has its
 * counterpart in the other.
 */
export const RIGHT_FACE: Drill = {
  image: p.rightFace,
  imageLabel: 'Drill Image',
  steps: [
    {
      label: 'HEELS TOGETHER',
      description:
        'Start with your heels together. On the command FACE, raise the left heel and the right toe a little and turn 90 degrees to the right on your right heel and the ball of your left foot. Keep your body upright and your arms at your sides. This is the first count of the movement.',
      image: p.rightFaceStep1,
    },
    {
      label: 'LEGS STRAIGHT',
      description:
        'Bring the left foot forward smartly beside the right one. Both legs are straight again, without locked knees, the heels touch, and you stand at attention, facing right. This completes the second and last count of the movement.',
      image: p.rightFaceStep2,
    },
  ],
}
