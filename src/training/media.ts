import type { ImageRequireSource } from 'react-native'

/** The bundler's `require` has no type of its own. */
const typed = (source: ImageRequireSource) => source

/** Recordings for the headers of pages. */
export const recordings = {
  valdrenSong: typed(require('../../assets/awaitingTraining/valdrenSong.mp3')),
  leftFace: typed(require('../../assets/awaitingTraining/leftFace.mp3')),
  aboutFace: typed(require('../../assets/awaitingTraining/aboutFace.mp3')),
  rightFace: typed(require('../../assets/awaitingTraining/rightFace.mp3')),
  paradeRest: typed(require('../../assets/awaitingTraining/paradeRest.mp3')),
  attention: typed(require('../../assets/awaitingTraining/attention.mp3')),
  salute: typed(require('../../assets/awaitingTraining/salute.mp3')),
}

/** Square animations. */
export const drillPictures = {
  aboutFace: typed(require('../../assets/awaitingTraining/aboutFace.gif')),
  aboutFaceStep1: typed(require('../../assets/awaitingTraining/aboutFaceStep1.gif')),
  aboutFaceStep2: typed(require('../../assets/awaitingTraining/aboutFaceStep2.gif')),
  attention: typed(require('../../assets/awaitingTraining/attention.gif')),
  attentionArmsStraight: typed(require('../../assets/awaitingTraining/attentionArmsStraight.gif')),
  attentionHeadErect: typed(require('../../assets/awaitingTraining/attentionHeadErect.gif')),
  attentionHeelsTogether: typed(
    require('../../assets/awaitingTraining/attentionHeelsTogether.gif'),
  ),
  attentionLegsStraight: typed(require('../../assets/awaitingTraining/attentionLegsStraight.gif')),
  leftFace: typed(require('../../assets/awaitingTraining/leftFace.gif')),
  leftFaceStep1: typed(require('../../assets/awaitingTraining/leftFaceStep1.gif')),
  leftFaceStep2: typed(require('../../assets/awaitingTraining/leftFaceStep2.gif')),
  paradeRest: typed(require('../../assets/awaitingTraining/paradeRest.gif')),
  paradeRest12InchesApart: typed(
    require('../../assets/awaitingTraining/paradeRest12InchesApart.gif'),
  ),
  paradeRestLegsStraight: typed(
    require('../../assets/awaitingTraining/paradeRestLegsStraight.gif'),
  ),
  rightFace: typed(require('../../assets/awaitingTraining/rightFace.gif')),
  rightFaceStep1: typed(require('../../assets/awaitingTraining/rightFaceStep1.gif')),
  rightFaceStep2: typed(require('../../assets/awaitingTraining/rightFaceStep2.gif')),
  salute: typed(require('../../assets/awaitingTraining/salute.gif')),
  saluteCloseUp: typed(require('../../assets/awaitingTraining/saluteCloseUp.gif')),
}

/** The insignia of the ranks. */
export const insignia = {
  eagle: typed(require('../../assets/ranks/eagle.webp')),
  eightStripes: typed(require('../../assets/ranks/eightStripes.webp')),
  eightStripesDiamond: typed(require('../../assets/ranks/eightStripesDiamond.webp')),
  eightStripesSeal: typed(require('../../assets/ranks/eightStripesSeal.webp')),
  eightStripesStar: typed(require('../../assets/ranks/eightStripesStar.webp')),
  fiveStars: typed(require('../../assets/ranks/fiveStars.webp')),
  fiveStripes: typed(require('../../assets/ranks/fiveStripes.webp')),
  fourStars: typed(require('../../assets/ranks/fourStars.webp')),
  fourStripes: typed(require('../../assets/ranks/fourStripes.webp')),
  goldBar: typed(require('../../assets/ranks/goldBar.webp')),
  goldOakLeaf: typed(require('../../assets/ranks/goldOakLeaf.webp')),
  oneStar: typed(require('../../assets/ranks/oneStar.webp')),
  oneStripe: typed(require('../../assets/ranks/oneStripe.webp')),
  sevenStripes: typed(require('../../assets/ranks/sevenStripes.webp')),
  sevenStripesDiamond: typed(require('../../assets/ranks/sevenStripesDiamond.webp')),
  silverBar: typed(require('../../assets/ranks/silverBar.webp')),
  silverOakLeaf: typed(require('../../assets/ranks/silverOakLeaf.webp')),
  sixStripes: typed(require('../../assets/ranks/sixStripes.webp')),
  sixStripesDiamond: typed(require('../../assets/ranks/sixStripesDiamond.webp')),
  threeStars: typed(require('../../assets/ranks/threeStars.webp')),
  threeStripes: typed(require('../../assets/ranks/threeStripes.webp')),
  twoSilverBars: typed(require('../../assets/ranks/twoSilverBars.webp')),
  twoStars: typed(require('../../assets/ranks/twoStars.webp')),
  twoStripes: typed(require('../../assets/ranks/twoStripes.webp')),
}

/** Demonstrations of exercises, moving and square as well. */
export const exercisePictures = {
  pushUp: typed(require('../../assets/awaitingTraining/pushUp.gif')),
  run: typed(require('../../assets/awaitingTraining/running_square.gif')),
  sitUp: typed(require('../../assets/awaitingTraining/sitUp.gif')),
  stretch: typed(require('../../assets/awaitingTraining/stretch.gif')),
}
