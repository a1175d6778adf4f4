/*
 * Describes the position of attention as data and leaves the drawing to DrillSteps. The header
 * carries the recording that belongs to it.
 */
import { DrillSteps } from '#/training/drills/DrillSteps'
import type { Drill } from '#/training/drills/records'
import { AudioPlayer } from '#/training/kit/AudioPlayer'
import { drillPictures, recordings } from '#/training/media'

/**
 * The order here is the order on screen, from the feet up to the head. The first step starts
 * expanded, so moving another to the front also changes which one is open. The labels are titles
 * and React keys at once: a fifth step must not repeat one of these four.
 */
const ATTENTION: Drill = {
  image: drillPictures.attention,
  imageLabel: 'Position Of Attention Image',
  steps: [
    {
      label: 'HEELS TOGETHER',
      description:
        'Bring your heels together smartly and on line. Turn your feet out equally, so that they form an angle of 45 degrees.',
      image: drillPictures.attentionHeelsTogether,
    },
    {
      label: 'LEGS STRAIGHT',
      description:
        'Keep your legs straight without locking your knees: locked knees make you faint. Your body is erect, hips level, chest lifted and shoulders square.',
      image: drillPictures.attentionLegsStraight,
    },
    {
      label: 'ARMS STRAIGHT',
      description:
        'Let your arms hang straight down without stiffness. Your thumbs lie along the seams of your trousers, and your hands are cupped as if they held a roll of coins, palms towards your legs.',
      image: drillPictures.attentionArmsStraight,
    },
    {
      label: 'HEAD ERECT',
      description:
        'Hold your head erect, with your chin slightly in and your eyes straight to the front. Your weight rests equally on the heels and the balls of both feet. You are silent and do not move.',
      image: drillPictures.attentionHeadErect,
    },
  ],
}

/**
 * Left unnumbered: the steps are parts of one stance, held together, not counts that follow each
 * other.
 */
export const PositionOfAttentionPage = () => <DrillSteps drill={ATTENTION} />

PositionOfAttentionPage.navigationOptions = {
  title: 'Position of Attention',
  headerRight: () => <AudioPlayer source={recordings.attention} />,
}
