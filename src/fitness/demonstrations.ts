import type { ImageRequireSource } from 'react-native'

/** The bundler's `require` has no type of its own. */
const typed = (source: ImageRequireSource) => source

/** Square animations of exercises, on the ground of `DEPGifContainer`. */
export const demonstrations = {
  pushUp: typed(require('../../assets/awaitingTraining/pushUp.gif')),
  run: typed(require('../../assets/awaitingTraining/running_square.gif')),
  sitUp: typed(require('../../assets/awaitingTraining/sitUp.gif')),
  stretch: typed(require('../../assets/awaitingTraining/stretch.gif')),
}
