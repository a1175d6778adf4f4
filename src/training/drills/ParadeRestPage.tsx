/*
 * Describes the parade rest position as data and leaves the drawing to DrillSteps. The header
 * carries the recording that belongs to it.
 */
import { DrillSteps } from '#/training/drills/DrillSteps'
import type { Drill } from '#/training/drills/records'
import { AudioPlayer } from '#/training/kit/AudioPlayer'
import { drillPictures, recordings } from '#/training/media'

/**
 * Every step needs its own image, since each gets a demonstration button.
 */
const PARADE_REST: Drill = {
  image: drillPictures.paradeRest,
  imageLabel: 'Parade Rest Image',
  steps: [
    {
      label: '12" APART',
      description:
        'On the command REST, lift your left foot just enough to clear the ground and set it down to the left, so that your heels stand 12 inches apart, measured from their insides. Your weight rests on both feet alike.',
      image: drillPictures.paradeRest12InchesApart,
    },
    {
      label: 'LEGS STRAIGHT',
      description:
        'Keep your legs straight but not stiff. As the foot moves, bring your arms behind your back and put the right hand into the palm of the left, so that they form an X. Extend your fingers and point them to the ground. Head and eyes stay to the front, and you stand silent and still.',
      image: drillPictures.paradeRestLegsStraight,
    },
  ],
}

/**
 * Not numbered, as this is a position: the first title is just the label, 12" APART, without "STEP
 * 1:" before it, and the descriptions use the larger text size.
 */
export const ParadeRestPage = () => <DrillSteps drill={PARADE_REST} />

ParadeRestPage.navigationOptions = {
  title: 'Parade Rest',
  headerRight: () => <AudioPlayer source={recordings.paradeRest} />,
}
